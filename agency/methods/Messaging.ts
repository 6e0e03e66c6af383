import { text } from '../fields';
import { rest, type Methods } from '../method';
import { refuse } from '../refusal';

export const Messaging: Methods = {
  SmsSend: rest({ To: text, Body: text }, ({ To, Body }, sandbox) => {
    if (!/^\d{5,11}$/.test(To)) refuse('手机号码格式不正确');
    sandbox.send(To, Body, /验证码：(\d+)/.exec(Body)?.[1]);
  }),
};
