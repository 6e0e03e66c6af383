import { makeAutoObservable, runInAction, when } from 'mobx';
import { Toast } from '@/components/Toast';
import { locale } from '@/i18n/locale';
import { reasonOf, Unwanted } from '@/net/answers';
import { releasePicture, type ReadPicture } from '@/platform/pictures';

/** The user's photo of one side of a certificate. Only the page's memory holds it. */
export class CertificatePhoto {
  /** The file in Base64: shown from here, it stays in no cache. */
  content = '';
  isLoading = false;
  /** What the recognition is given. */
  private source = '';
  /** The newest photo has not arrived. */
  private hasFailed = false;
  /** Counts the photos: only the newest one matters. */
  private turn = 0;

  constructor(private readonly sourceOf: (content: string) => string | Promise<string>) {
    makeAutoObservable<this, 'source' | 'hasFailed' | 'turn' | 'sourceOf'>(
      this,
      { source: false, hasFailed: false, turn: false, sourceOf: false },
      { autoBind: true },
    );
  }

  get isChosen() {
    return this.isLoading || !!this.content;
  }

  /** Takes the place of an earlier photo, but only once it has arrived. */
  async take(read: ReadPicture) {
    const turn = ++this.turn;
    this.isLoading = true;
    this.hasFailed = false;
    const end = (change: () => void) =>
      turn === this.turn &&
      runInAction(() => {
        this.isLoading = false;
        change();
      });
    try {
      const picture = await read();
      releasePicture(picture);
      if (turn !== this.turn) return;
      const source = await this.sourceOf(picture.base64);
      end(() => {
        this.content = picture.base64;
        this.source = source;
      });
    } catch (error) {
      end(() => {
        this.hasFailed = true;
        Toast.info(reasonOf(error) || locale.passengers_photoFailed);
      });
    }
  }

  /** Waits for a photo that is on its way. Should it fail, nobody wants the earlier one to be read. */
  async whenReady() {
    const { isLoading } = this;
    await when(() => !this.isLoading);
    if (isLoading && this.hasFailed) throw new Unwanted();
    return this.source;
  }

  /** The page is closed: nobody waits for what still comes. */
  stop() {
    this.turn = NaN; // equals none
  }
}
