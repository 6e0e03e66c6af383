/*
 * Takes text messages and mails, refuses addresses of the wrong shape and hands the rest to the
 * sandbox, along with the verification code read from the body.
 */
import { text } from '../fields';
import { rest, type Methods } from '../method';
import { refuse } from '../refusal';

/**
 * The colon may be full-width or plain, with spaces after it: "验证码: 4821" gives "4821". A body
 * without a code gives undefined and is sent all the same.
 */
const codeIn = (message: string) => /验证码[：:]\s*(\d+)/.exec(message)?.[1];

export const Messaging: Methods = {
  SmsSend: rest({ To: text, Body: text }, ({ To, Body }, sandbox) => {
    if (!/^\d{5,11}$/.test(To)) refuse('手机号码格式不正确');
    sandbox.send(To, Body, codeIn(Body));
  }),

  FocusMailSend: rest(
    { Recipients: text, Subject: text, Body: text },
    ({ Recipients, Subject, Body }, sandbox) => {
      if (!/^\S+@\S+$/.test(Recipients)) refuse('邮箱地址格式不正确');
      sandbox.send(Recipients, `${Subject}：${Body}`, codeIn(Body));
    },
  ),
};
