/** What a browser page does to film the drawn views: `make.ts` runs it there. */

export interface Script {
  width: number;
  height: number;
  title: string;
  shots: {
    caption: string;
    /** What lies behind and before, as SVG texts. */
    layers: readonly string[];
    /** The colour of what falls: snow, leaves or petals. */
    falling?: string;
    /** How much higher than others the camera looks, in units of the view. */
    raised?: number;
  }[];
}

/** How the views are drawn: the pixels of a picture, in units of a thousandth of its width. */
export const DRAWN = { width: 1400, height: 1960, above: 780 };
const SHOT = 5;
export const FADE = 0.9;
export const lengthOf = (shots: number) => shots * (SHOT - FADE) + FADE;

/** The middle of what the camera sees and how wide it sees, at the start and at the end of a shot. */
const moves = [
  { from: [500, -190, 900], to: [500, 10, 900] },
  { from: [440, -70, 780], to: [560, -90, 800] },
  { from: [500, -40, 940], to: [500, -100, 760] },
  { from: [560, 130, 820], to: [480, -110, 900] },
] as const;
const uprightMoves = [
  { from: [400, -20, 690], to: [600, -20, 690] },
  { from: [500, -20, 690], to: [500, 60, 560] },
] as const;

type Layer = HTMLCanvasElement;

async function load(svg: string): Promise<Layer> {
  const image = new Image();
  image.src = URL.createObjectURL(new Blob([svg], { type: 'image/svg+xml' }));
  await image.decode();
  const layer = document.createElement('canvas');
  layer.width = DRAWN.width;
  layer.height = DRAWN.height;
  layer.getContext('2d')!.drawImage(image, 0, 0);
  return layer;
}

/** Answers a function that gives the picture of any second, as a JPEG's data address. */
export async function film({ width, height, title, shots }: Script) {
  const layers = await Promise.all(shots.map((shot) => Promise.all(shot.layers.map(load))));
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  const pen = canvas.getContext('2d')!;
  pen.imageSmoothingQuality = 'high';
  const plan = width > height ? moves : uprightMoves;
  const unit = Math.min(width, height) / 540;

  /** What lies nearer moves faster. */
  function drawLayer(layer: Layer, index: number, share: number, near: number) {
    const { from, to } = plan[index % plan.length]!;
    const [x, y, wide] = from.map((start, at) => {
      const middle = (start + to[at]!) / 2;
      const now = start + (to[at]! - start) * share;
      return middle + (now - middle) * (1 + near * 0.22);
    }) as [number, number, number];
    const scale = DRAWN.width / 1000;
    const seen = wide * (1 - near * 0.04);
    const tall = (seen * height) / width;
    pen.drawImage(
      layer,
      (x - seen / 2) * scale,
      (y - (shots[index]!.raised ?? 0) - tall / 2 + DRAWN.above) * scale,
      seen * scale,
      tall * scale,
      0,
      0,
      width,
      height,
    );
  }

  function drawFalling(colour: string, time: number) {
    pen.fillStyle = colour;
    for (let index = 0; index < 45; index++) {
      const size = (1.6 + (index % 5) * 0.7) * unit;
      const x = (index * 137.5 + time * (8 + (index % 7) * 4) + 14 * Math.sin(time + index)) * unit;
      const y = (index * 71.3 + time * (26 + (index % 5) * 13)) * unit;
      pen.beginPath();
      pen.ellipse(x % width, y % height, size, size * 0.7, time + index, 0, 7);
      pen.fill();
    }
  }

  function write(text: string, x: number, y: number, size: number, align: CanvasTextAlign) {
    pen.font = `700 ${size * unit}px 'Noto Sans CJK SC', sans-serif`;
    pen.letterSpacing = `${size * unit * 0.12}px`;
    pen.textAlign = align;
    pen.fillText(text, x, y);
  }

  function drawTexts(index: number, time: number, opacity: number) {
    const shown = Math.max(0, Math.min(1, (time - 0.7) * 1.6, (SHOT - FADE - time) * 2));
    pen.globalAlpha = opacity * shown;
    // White letters are lost on snow and sky.
    const shade = pen.createLinearGradient(0, height - 150 * unit, 0, height);
    shade.addColorStop(0, 'rgba(20,30,50,0)');
    shade.addColorStop(1, 'rgba(20,30,50,.5)');
    pen.fillStyle = shade;
    if (index > 0) pen.fillRect(0, height - 150 * unit, width, 150 * unit);
    pen.fillStyle = '#fff';
    pen.shadowColor = 'rgba(20,30,50,.8)';
    pen.shadowBlur = 14 * unit;
    if (index === 0) {
      write(title, width / 2, height * 0.47, 54, 'center');
      write('Velunor®国际机票网 · 培训学院', width / 2, height * 0.47 + 48 * unit, 19, 'center');
    } else {
      pen.fillRect(34 * unit, height - 60 * unit, 4 * unit, 26 * unit);
      write(shots[index]!.caption, 50 * unit, height - 38 * unit, 25, 'left');
    }
    pen.shadowBlur = 0;
  }

  return (second: number) => {
    const step = SHOT - FADE;
    pen.globalAlpha = 1;
    pen.fillStyle = '#000';
    pen.fillRect(0, 0, width, height);
    for (const [index, { falling }] of shots.entries()) {
      const time = second - index * step;
      if (time < 0 || time > SHOT) continue;
      const opacity = index === 0 ? 1 : Math.min(1, time / FADE);
      const isLast = index === shots.length - 1;
      pen.globalAlpha = isLast ? Math.min(opacity, Math.max(0, (SHOT - time) / FADE)) : opacity;
      const share = time / SHOT;
      for (const [near, layer] of layers[index]!.entries()) drawLayer(layer, index, share, near);
      if (falling) drawFalling(falling, second);
      drawTexts(index, time, opacity);
    }
    return canvas.toDataURL('image/jpeg', 0.94);
  };
}
