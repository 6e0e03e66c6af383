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
/** The ground needs no more points: it shall look soft. */
const GROUND = { width: 27, height: 48 };

/** H.264 has no odd sizes. */
const even = (length: number) => 2 * Math.round(length / 2);

/** In the browser: draws a film under a picture, and answers the new film with the old one's sound. */
export async function composeVideo({ film, overlay, place, seconds }: Composition): Promise<Blob> {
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
function drawing(overlay: Composition['overlay'], { left, top, width, height }: Place) {
  const scale = Math.min(1, MOST_WIDTH / overlay.width);
  const { canvas, pen } = canvasOf(even(overlay.width * scale), even(overlay.height * scale));
  const ground = canvasOf(GROUND.width, GROUND.height);
  ground.pen.fillStyle = 'rgba(0,0,0,0.35)';
  const withFilm = (sample: VideoSample) => {
    const { displayWidth, displayHeight } = sample;
    const fit = Math.min(width / displayWidth, height / displayHeight) * scale;
    const size = [displayWidth * fit, displayHeight * fit] as const;
    // Around it, the film itself shows again: large, dim and without detail.
    sample.drawWithFit(ground.pen, { fit: 'cover' });
    ground.pen.fillRect(0, 0, GROUND.width, GROUND.height);
    pen.drawImage(ground.canvas, 0, 0, canvas.width, canvas.height);
    sample.draw(
      pen,
      (left + width / 2) * scale - size[0] / 2,
      (top + height / 2) * scale - size[1] / 2,
      ...size,
    );
    pen.drawImage(overlay, 0, 0, canvas.width, canvas.height);
    return canvas;
  };
  return { width: canvas.width, height: canvas.height, with: withFilm };
}
