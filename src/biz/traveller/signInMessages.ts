/** No account has this name. */
export const UNKNOWN_NAME = 9;

/** Why "CRM.ChkSignIn" let nobody in, by its `ReturnValue`; 0 is success. */
const messages: Record<number, string> = {
  1: '验证码不正确',
  2: '账号已失效',
  3: '人员资料已禁用',
  4: '密码不正确',
  5: '登录失败次数超过3次（1小时内）',
  6: '未绑定邮箱地址',
  7: '未绑定手机号码',
  8: '会员卡号不正确',
  9: '登录名不正确',
  10: '账号代码不正确',
  11: '账号号码不正确',
  12: '无效登录',
};

export const SIGN_IN_FAILED = '登录失败，请稍后再试!';

export const signInMessage = ({ ReturnValue, Msg }: { ReturnValue?: number; Msg?: string }) =>
  messages[ReturnValue ?? 0] ?? (Msg || SIGN_IN_FAILED);
