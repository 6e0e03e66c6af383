import { GuardedCall } from '../../components/load/GuardedCall';
import { Toast } from '../../components/Toast';
import { BaseComponent } from '../../i18n/BaseComponent';
import type { Page } from '../../navigation';
import { AccountInfo } from '../../net/AccountInfo';
import { PhoneCodeStore } from './PhoneCodeStore';
import { isTraveller } from './record';
import * as requests from './requests';
import { TravellerLoginStore } from './TravellerLoginStore';

const locale = BaseComponent.getLocale();

/** Long enough to read that it worked. */
const SUCCESS_MS = 2000;

/** Ties a mobile number to the traveller's WeChat identity. */
export class BindPhoneStore extends PhoneCodeStore {
  private readonly bind: GuardedCall;

  constructor(page?: Page | null) {
    super(page);
    this.bind = new GuardedCall(page);
  }

  isMember() {
    return this.getVerification(true);
  }

  getVerification(IsMember: boolean) {
    return requests.sendCode({ LoginModeID: 3, LoginName: this.cellPhoneNum, IsMember });
  }

  /** Binds the number and signs its account in; answers whether it is bound. */
  async bindPhoneNumber() {
    const { cellPhoneNum } = this;
    const bound = await this.bind.run(() => this.externalLoginBind(), {
      loading: '绑定中...',
      failure: '绑定失败，请重试',
    });
    if (!bound) return false;
    const hide = Toast.progress('绑定成功，正在跳转...');
    await new Promise((resolve) => setTimeout(resolve, SUCCESS_MS));
    await new TravellerLoginStore(this.page).getAccountInfo(bound.UserCode);
    this.setPhoneNumber(cellPhoneNum);
    hide();
    return true;
  }

  /** The server may not have written the number into the account yet. */
  setPhoneNumber(Phone: string) {
    const user = AccountInfo.getUserInfo();
    if (isTraveller(user)) AccountInfo.setUserInfo({ ...user, Phone }, 'traveller');
  }

  private async externalLoginBind() {
    const { openid, nickname, unionid } = await AccountInfo.getWXUserInfo();
    const reply = await AccountInfo.externalLoginBind({
      PhoneNumber: this.cellPhoneNum,
      AreaCode: this.countryAreaCode,
      Provider: 2,
      ProviderName: locale.wechat,
      ProviderUserId: openid,
      ProviderNickName: nickname,
      ProviderUnionId: unionid,
      SecurityCode: this.verificationCode,
    });
    return reply?.UserCode ? { UserCode: reply.UserCode } : null;
  }
}
