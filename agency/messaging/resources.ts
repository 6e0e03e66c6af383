import { demoSettings } from '../settings';

/** The address that clients know a file of the resource host by. */
export const resource = (path: string) => `${demoSettings().imResUrl}${path}`;

const pack = (name: string, count: number) => ({
  ImgPath: `/emoji/${name}/1.png`,
  Emojis: Array.from({ length: count }, (_, index) => ({
    ImgPath: `/emoji/${name}/${index + 1}.png`,
  })),
});

export const emojiPacks = [pack('travel', 12), pack('cat', 8)];
