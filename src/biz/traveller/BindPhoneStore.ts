import { Change } from '@/components/load/Change';
import { GuardedCall } from '@/components/load/GuardedCall';
import { BaseComponent } from '@/i18n/BaseComponent';
import type { Page } from '@/navigation';
import { AccountInfo } from '@/net/AccountInfo';
import { answerOf } from '@/net/answers';
import type { WeChatUserInfo } from '@/net/records';
import { PhoneCodeStore } from './PhoneCodeStore';
import { isTraveller } from './record';
import * as requests from './requests';
import { findWeChatAccount, TravellerLoginStore } from './TravellerLoginStore';
import { withSpinner } from './withSpinner';

const locale = BaseComponent.getLocale();

/** Long enough to read that it worked. */
const SUCCESS_MS = 2000;

/** Ties a mobile number to the traveller's WeChat identity. */
export class BindPhoneStore extends PhoneCodeStore {
  private readonly bind: GuardedCall;
  private readonly change = new Change();
  private bound?: { cellPhoneNum: string; UserCode: string };

  constructor(page?: Page | null) {
    super(page);
    this.bind = new GuardedCall(page);
  }

  isMember(signal?: AbortSignal) {
    return this.getVerification(true, signal);
  }

  getVerification(IsMember: boolean, signal?: AbortSignal) {
    return requests.sendCode({ LoginModeID: 3, LoginName: this.cellPhoneNum, IsMember }, signal);
  }

  /**
   * Binds the number and signs its account in; answers whether both are done. Once the number is
   * bound, its code is used up, and another try goes on with the account.
   */
  async bindPhoneNumber() {
    const { cellPhoneNum } = this;
    if (this.bound?.cellPhoneNum !== cellPhoneNum) {
      const bound = await this.bind.run(() => this.externalLoginBind(), {
        change: '绑定手机号',
        loading: '绑定中...',
        failure: '绑定失败，请重试',
      });
      if (!bound) {
        this.code.end();
        return false;
      }
      this.bound = { cellPhoneNum, ...bound };
      if (this.page?.closed) return false;
    }
    const { UserCode } = this.bound;
    return withSpinner('绑定成功，正在跳转...', async () => {
      await new Promise((resolve) => setTimeout(resolve, SUCCESS_MS));
      const user = await new TravellerLoginStore(this.page).getAccountInfo(UserCode);
      if (user) this.setPhoneNumber(cellPhoneNum);
      return !!user;
    });
  }

  /** The server may not have written the number into the account yet. */
  setPhoneNumber(Phone: string) {
    const user = AccountInfo.getUserInfo();
    if (isTraveller(user)) AccountInfo.setUserInfo({ ...user, Phone }, 'traveller');
  }

  private async externalLoginBind() {
    const profile = await AccountInfo.getWXUserInfo();
    const { openid, nickname, unionid } = profile;
    const request = {
      PhoneNumber: this.cellPhoneNum,
      AreaCode: this.countryAreaCode,
      Provider: 2,
      ProviderName: locale.wechat,
      ProviderUserId: openid,
      ProviderNickName: nickname,
      ProviderUnionId: unionid,
      SecurityCode: this.verificationCode,
    };
    const account = await this.change.run(
      () => AccountInfo.externalLoginBind(request),
      () => this.findBound(profile),
    );
    return account?.UserCode ? { UserCode: account.UserCode } : null;
  }

  /** The account that WeChat signs in to, if the number is already its own. */
  private async findBound(profile: WeChatUserInfo) {
    const account = await answerOf(() => findWeChatAccount(profile));
    const { PerAccounts = [] } = await answerOf(() =>
      requests.personAccountByPhone({ Phone: this.cellPhoneNum }),
    );
    return PerAccounts.some(({ UserCode }) => UserCode === account.UserCode) ? account : undefined;
  }
}
