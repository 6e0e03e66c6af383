import { makeAutoObservable } from 'mobx';
import { GuardedCall } from '../../components/GuardedCall';
import { Toast } from '../../components/Toast';
import { events } from '../../globals';
import { Chat } from '../../messaging';
import type { Page } from '../../navigation';
import { AccountInfo } from '../../net/AccountInfo';
import { LOGIN_TYPE, travellerRecord, type LoginType, type TravellerAccountRecord } from './record';

type Done = (user: TravellerAccountRecord) => void;

/** Signs travellers in. */
export class TravellerLoginStore {
  loginType: LoginType = LOGIN_TYPE.password;
  private readonly signIn: GuardedCall;

  /** Without a page the store serves callers that have no sign-in screen. */
  constructor(page?: Page | null) {
    this.signIn = new GuardedCall(page);
    makeAutoObservable<this, 'signIn'>(this, { signIn: false });
  }

  /** Fetches the account, keeps it as that of the signed-in user and starts messaging; never fails. */
  async getAccountInfo(userCode: string, avatarUrl?: string, done?: Done, emitLogin = true) {
    const answer = await this.signIn.run(() => fetchEntry(userCode), {
      failure: '用户信息获取失败',
    });
    if (!answer?.entry) return;
    const record = travellerRecord(answer.entry, this.loginType);
    AccountInfo.setUserInfo(record, 'traveller');
    if (emitLogin) events.emit('Login', '');
    await Chat.init(userCode);
    Toast.hide();
    done?.(record);
  }
}

async function fetchEntry(UserCodes: string) {
  const request = { UserCodes, PersonCode: '', IsMainAccount: null };
  const reply = await AccountInfo.getAccountInfoByUserCode(request);
  const entry = reply?.AccountInfos?.find(Boolean);
  return entry ? { entry } : reply?.Msg ? { Msg: reply.Msg } : null;
}
