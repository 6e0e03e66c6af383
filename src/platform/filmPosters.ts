/*
 * Composes a film with an overlay picture and puts the result into the album. Both exported
 * functions only prepare the parts: the film's file, the overlay, the film's place in the
 * overlay's pixels and the seconds. One shared wrapper runs that preparation, composes, saves, and
 * turns a failure at any of these steps into code -1, so that callers get an answer instead of a
 * rejection.
 */
import dayjs from 'dayjs';
import { saveToAlbum } from './album';
import { composeFilm, type Composition } from './composeFilm';
import { fileOf } from './filmSource.web';
import { log } from './log';
import type { VideoComposeOptions, VideoTemplateRequest } from './nativeTypes';

/** In the browser: an adviser's film in the frame that was captured from the screen. */
export const synthesisVideo = (options: VideoComposeOptions, video: string, overlay: string) =>
  saved(async () => {
    const frame = await load(overlay);
    // The options count in units of imageWidth, the frame in its own pixels: a frame 1080 wide
    // with an imageWidth of 360 gives 3, and a left of 10 becomes 30.
    const scale = frame.width / options.imageWidth;
    const place = {
      left: options.left * scale,
      top: options.top * scale,
      width: options.width * scale,
      height: options.height * scale,
    };
    return { film: filmAt(video), overlay: frame, place, seconds: Number(options.duration) };
  });

/** The same without a captured frame: texts and code lie on the film, which fills the picture. */
export const composeTemplate = (template: VideoTemplateRequest) =>
  saved(async () => {
    const overlay = await drawTemplate(template);
    const place = { left: 0, top: 0, width: overlay.width, height: overlay.height };
    return { film: filmAt(template.videoPath), overlay, place, seconds: TEMPLATE_SECONDS };
  });

const TEMPLATE_SECONDS = 30;

/** Composes the film and puts it into the album. */
async function saved(prepare: () => Promise<Composition>) {
  try {
    const address = URL.createObjectURL(await composeFilm(await prepare()));
    const name = `海报视频${dayjs().format('YYYYMMDDHHmmss')}.mp4`;
    // The address has to live until the saving has ended, well or badly; a failure still reaches
    // the catch below.
    await saveToAlbum(address, name).finally(() => URL.revokeObjectURL(address));
    return { code: 0 };
  } catch (error) {
    log.debug('The film is not composed', error);
    return { code: -1 };
  }
}

function filmAt(path: string) {
  // Finds only what takeFilm has registered and releaseFilm has not yet dropped.
  const film = fileOf(path);
  if (!film) throw new Error('The film is gone');
  return film;
}

async function load(address: string) {
  const image = new Image();
  // A canvas with pictures of other hosts would give nothing away.
  image.crossOrigin = 'anonymous';
  image.src = address;
  await image.decode();
  return image;
}

async function drawTemplate(template: VideoTemplateRequest) {
  const { Name, CustomerService } = template.userInfo.User;
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width: 1080, height: 1920 });
  const pen = canvas.getContext('2d')!;
  const write = (text: string, bottom: number, size: number, color: string) => {
    pen.font = `bold ${size}px sans-serif`;
    pen.fillStyle = color;
    // Longer texts are squeezed into 700 pixels, so they end at 748 at the latest, left of the
    // code at 780.
    pen.fillText(text, 48, bottom, 700);
  };
  Object.assign(pen, { shadowColor: 'rgba(0,0,0,0.6)', shadowBlur: 12 });
  write(template.title, 1380, 96, template.titleColor);
  write(template.subTitle, 1500, 56, template.subtitleColor);
  write(Name, 1760, 48, '#fff');
  write(CustomerService.WorkPhone, 1840, 48, '#fff');
  if (template.qrCode) pen.drawImage(await load(template.qrCode), 780, 1600, 252, 252);
  return canvas;
}
