/*
 * Hands a message to the sandbox's `send`, recipient first, then body.
 */
import { text } from '../fields';
import { service, type Methods } from '../method';

export const BaseComm: Methods = {
  SmsSend: service({ Body: text, To: text }, ({ Body, To }, sandbox) => sandbox.send(To, Body)),
};
