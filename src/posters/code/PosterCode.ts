import { makeAutoObservable, runInAction } from 'mobx';
import { session } from '@/net/session';
import { adviserQRCode } from '../adviserQRCode';

export enum CodeType {
  ordinary = 1,
  /** Only Douyin can read it. */
  Douyin = 2,
}

/** The QR code of a poster. */
export class PosterCode {
  /** The picture of the code that leads to the adviser's own page; null until it is there. */
  QRCode: string | null = null;
  /** The picture of the code shown. */
  selectQRCode: string | null = null;
  codeType = CodeType.ordinary;
  showActionSheet = false;
  private asked?: Promise<string | undefined>;
  /** Counts the choices: a code that comes late replaces none that was chosen since. */
  private turn = 0;

  constructor() {
    makeAutoObservable<this, 'asked' | 'turn'>(
      this,
      { asked: false, turn: false },
      { autoBind: true },
    );
  }

  openSheet() {
    this.showActionSheet = true;
  }

  closeSheet() {
    this.showActionSheet = false;
  }

  choose(code: string, type = CodeType.ordinary) {
    this.turn++;
    this.selectQRCode = code;
    this.codeType = type;
  }

  /** Has the adviser's own code fetched, unless it is there. Answers whether it is. */
  async _fetchData(): Promise<boolean> {
    if (this.QRCode) return true;
    this.asked ??= adviserQRCode(session.userCode).finally(() => (this.asked = undefined));
    const code = await this.asked;
    if (code) runInAction(() => (this.QRCode = code));
    return !!code;
  }

  async chooseOwn(): Promise<boolean> {
    const turn = ++this.turn;
    const isThere = await this._fetchData();
    if (isThere && turn === this.turn) this.choose(this.QRCode!);
    return isThere;
  }

  /** A poster that is shown or saved carries the adviser's own code, unless he has chosen another. */
  async fill() {
    if (!this.selectQRCode) await this.chooseOwn();
  }
}
