import { makeAutoObservable, runInAction } from 'mobx';
import { Toast } from '@/components/Toast';
import { storage } from '@/globals';
import { AccountInfo } from '@/net/AccountInfo';

/** The settings on the adviser's own page, and what it shows over itself. */
export class MinePageStore {
  /** His face fills the window. */
  bigImg = false;
  openPush = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  async load() {
    void AccountInfo.restoreLoginUserInfo();
    const stored = await storage.load<boolean>({ key: 'OPENPUSH' }).catch(() => false);
    runInAction(() => (this.openPush = stored));
  }

  showFace(bigImg: boolean) {
    this.bigImg = bigImg;
  }

  openOrClosePush(openPush: boolean) {
    this.openPush = openPush;
    void storage.save({ key: 'OPENPUSH', data: openPush });
    Toast.info(openPush ? '已为您打开个性化推荐' : '已为您关闭个性化推荐');
  }
}
