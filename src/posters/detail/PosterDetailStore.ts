import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { StaffInfo } from '@/net/records';
import { loadStaffInfo } from '@/net/staffInfo';
import { adviserQRCode } from '../adviserQRCode';
import { PosterCanvas } from '../canvas/PosterCanvas';

/** A poster, and who stands on it. */
export class PosterDetailStore {
  readonly canvas = new PosterCanvas();
  /** Empty when there is no record; nothing until that is known. */
  staff?: StaffInfo = undefined;
  /** The address of its picture. */
  QRCode?: string = undefined;
  private asked?: Promise<unknown> = undefined;

  constructor(
    private readonly showsAdviser: boolean,
    private readonly userCode?: string,
  ) {
    makeAutoObservable<this, 'showsAdviser' | 'userCode' | 'asked'>(
      this,
      { canvas: false, staff: observableRef, showsAdviser: false, userCode: false, asked: false },
      { autoBind: true },
    );
  }

  /** Asks for what is not known yet of the adviser. */
  load() {
    if (!this.showsAdviser) return Promise.resolve();
    this.asked ??= Promise.all([this.loadStaff(), this.loadQRCode()]).finally(() => {
      this.asked = undefined;
    });
    return this.asked;
  }

  /** Puts the poster into the album, without what cannot be had of the adviser. */
  async save() {
    await this.load();
    return this.canvas.save();
  }

  private async loadStaff() {
    if (this.staff?.UserCode) return;
    const staff = await loadStaffInfo();
    runInAction(() => (this.staff = staff));
  }

  private async loadQRCode() {
    if (this.QRCode) return;
    const address = await adviserQRCode(this.userCode);
    runInAction(() => (this.QRCode = address));
  }
}
