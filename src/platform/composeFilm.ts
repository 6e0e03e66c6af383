import type { VideoSample } from 'mediabunny';

/** A place in a picture, in its pixels. */
interface Place {
  left: number;
  top: number;
  width: number;
  height: number;
}

export interface Composition {
  film: Blob;
  /** It is clear where the film shall show, and may cover parts of it. */
  overlay: HTMLImageElement | HTMLCanvasElement;
  /** Where the film shows, whole and as large as fits. */
  place: Place;
  /** The longest clip, in seconds. */
  seconds: number;
}

/** More than phones show, and than their encoders take. */
const MOST_WIDTH = 1080;
/** The ground needs no more points: it shall look soft. Beyond its edges a blur finds nothing. */
const GROUND = { width: 27, height: 48 };
const EDGE = 2;
const WHOLE_GROUND = [-EDGE, -EDGE, GROUND.width + 2 * EDGE, GROUND.height + 2 * EDGE] as const;

/** H.264 has no odd sizes. */
const even = (length: number) => 2 * Math.round(length / 2);

/** In the browser: draws a film under a picture, and answers the new film with the old one's sound. */
export async function composeFilm({ film, overlay, place, seconds }: Composition): Promise<Blob> {
  const { ALL_FORMATS, BlobSource, BufferTarget, Conversion, Input, Mp4OutputFormat, Output } =
    await import('mediabunny');
  const input = new Input({ source: new BlobSource(film), formats: ALL_FORMATS });
  try {
    const picture = drawing(overlay, place);
    const target = new BufferTarget();
    const conversion = await Conversion.init({
      input,
      output: new Output({ format: new Mp4OutputFormat(), target }),
      tracks: 'primary',
      trim: { start: 0, end: seconds },
      video: {
        codec: 'avc',
        process: picture.with,
        processedWidth: picture.width,
        processedHeight: picture.height,
      },
      showWarnings: false,
    });
    // What the browser cannot read or write is left out: a sound alone would still be valid.
    const hasFilm = conversion.utilizedTracks.some(({ type }) => type === 'video');
    if (!hasFilm || conversion.discardedTracks.length > 0)
      throw new Error('The browser cannot read this film');
    await conversion.execute();
    return new Blob([target.buffer!], { type: 'video/mp4' });
  } finally {
    input.dispose();
  }
}

function canvasOf(width: number, height: number) {
  const canvas = new OffscreenCanvas(width, height);
  return { canvas, pen: canvas.getContext('2d', { alpha: false })! };
}

/** Draws each picture of the film into its place. */
function drawing(overlay: Composition['overlay'], place: Place) {
  const scale = Math.min(1, MOST_WIDTH / overlay.width);
  const [width, height] = [even(overlay.width * scale), even(overlay.height * scale)];
  const { canvas, pen } = canvasOf(width, height);
  const ground = canvasOf(GROUND.width, GROUND.height);
  ground.pen.fillStyle = 'rgba(0,0,0,0.35)';
  ground.pen.filter = 'blur(1px)';
  // A picture would be scaled anew each time.
  const frame = new OffscreenCanvas(width, height);
  frame.getContext('2d')!.drawImage(overlay, 0, 0, width, height);

  /** Around the film it shows again: large, dim and without detail. */
  const drawGround = (film: Place) => {
    const part = Math.min(film.width / GROUND.width, film.height / GROUND.height);
    const [partWidth, partHeight] = [part * GROUND.width, part * GROUND.height];
    const left = film.left + (film.width - partWidth) / 2;
    const top = film.top + (film.height - partHeight) / 2;
    // Not from the film itself: to read that takes longest of all.
    ground.pen.drawImage(canvas, ...([left, top, partWidth, partHeight] as const), ...WHOLE_GROUND);
    ground.pen.fillRect(...WHOLE_GROUND);
    const around = new Path2D();
    around.rect(0, 0, width, height);
    around.rect(film.left, film.top, film.width, film.height);
    pen.save();
    pen.clip(around, 'evenodd');
    pen.drawImage(ground.canvas, 0, 0, width, height);
    pen.restore();
  };

  const withFilm = (sample: VideoSample) => {
    const film = fitted(sample, place, scale);
    sample.draw(pen, film.left, film.top, film.width, film.height);
    drawGround(film);
    pen.drawImage(frame, 0, 0);
    return canvas;
  };
  return { width, height, with: withFilm };
}

/** Where a film shows whole, in the middle of its place. */
function fitted({ displayWidth, displayHeight }: VideoSample, place: Place, scale: number): Place {
  const fit = Math.min(place.width / displayWidth, place.height / displayHeight) * scale;
  const [width, height] = [Math.round(displayWidth * fit), Math.round(displayHeight * fit)];
  const left = Math.round((place.left + place.width / 2) * scale - width / 2);
  const top = Math.round((place.top + place.height / 2) * scale - height / 2);
  return { left, top, width, height };
}
