/*
 * Binds the facade call that sends a text to one receiver.
 */
import { serviceCall } from '@/net/facade';

export const smsSend = serviceCall<object, { Body: string; To: string }>('BaseComm.SmsSend');
