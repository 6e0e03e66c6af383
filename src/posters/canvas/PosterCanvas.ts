import dayjs from 'dayjs';
import { makeAutoObservable, observable, when } from 'mobx';
import { createContext, createRef } from 'react';
import type { View } from 'react-native';
import { LIMIT_SECONDS } from '@/net/answers';
import { saveToAlbum } from '@/platform/album';
import { captureView, type Capture } from '@/platform/capture';
import { whenDrawn } from '@/platform/whenDrawn';

/** A picture on a poster, which may have to be asked for again. */
export class CanvasPicture {
  status: 'loading' | 'ready' | 'failed' = 'loading';
  /** Counts how often it was asked for. */
  attempt = 0;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  ready() {
    this.status = 'ready';
  }

  fail() {
    this.status = 'failed';
  }

  retry() {
    if (this.status !== 'failed') return;
    this.status = 'loading';
    this.attempt++;
  }
}

/** A poster as it stands on the screen: it becomes a picture once everything on it is drawn. */
export class PosterCanvas {
  readonly view = createRef<View>();
  private readonly pictures = observable.set<CanvasPicture>([], { deep: false });

  constructor() {
    makeAutoObservable<this, 'pictures'>(
      this,
      { view: false, pictures: false },
      { autoBind: true },
    );
  }

  /** What its pictures are doing, all together. */
  get status(): CanvasPicture['status'] {
    const all = [...this.pictures].map(({ status }) => status);
    return (['loading', 'failed'] as const).find((status) => all.includes(status)) ?? 'ready';
  }

  /** Answers how to take it away again. */
  add(picture: CanvasPicture) {
    this.pictures.add(picture);
    return () => this.remove(picture);
  }

  private remove(picture: CanvasPicture) {
    this.pictures.delete(picture);
  }

  /** Asks again for the pictures that did not come. */
  retry() {
    this.pictures.forEach((picture) => picture.retry());
  }

  /** Makes a picture of the poster. Fails when one of those on it does not come. */
  async capture(): Promise<Capture> {
    // The screen may just be changing into the one that is wanted.
    await whenDrawn();
    await whenDrawn();
    this.retry();
    await when(() => this.status !== 'loading', { timeout: LIMIT_SECONDS.read * 1000 });
    if (this.status === 'failed') throw new Error('A picture is missing');
    await whenDrawn();
    if (!this.view.current) throw new Error('The poster is gone');
    return captureView(this.view.current);
  }

  /** Puts the poster into the album. Fails when there is no picture of it, or the album refuses. */
  async save(): Promise<Capture & { albumAddress: string }> {
    const picture = await this.capture();
    const name = `海报${dayjs().format('YYYYMMDDHHmmss')}.png`;
    return { ...picture, albumAddress: await saveToAlbum(picture.uri, name) };
  }
}

export const CanvasContext = createContext<PosterCanvas | undefined>(undefined);
