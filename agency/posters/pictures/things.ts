/*
 * Draws single things to set into a landscape, such as boats, animals, vehicles and plants, and
 * also a whole sea of clouds. Most are composed around an origin of their own, near the point
 * where they stand or float, and then placed and scaled through at; the train, flags, wing and
 * cloud sea work in picture coordinates or make their own transform. Colours mostly pass through
 * the scene's tone, so that things share the light of their surroundings. Several functions also
 * take chance or add definitions, so they must run before the scene's definitions are read, and
 * their order affects later drawing.
 */
import { mix } from './colours';
import { type Point, type Scene, at, fog, points, smooth, times } from './scene';

/**
 * Answers a string; where at needs a number it has to be converted back.
 */
const round = (value: number) => value.toFixed(1);

/** The broken image of something that stands in the water. */
const trail = (s: Scene, half: number, colour: string) =>
  `<g fill="${s.tone(colour)}" opacity=".35">${times(7, (row) => `<ellipse cx="${round(s.random(-0.2, 0.2) * half)}" cy="${6 + row * 7}" rx="${round(half * (0.95 - row * 0.1) * s.random(0.7, 1))}" ry="2.2"/>`)}</g>`;

/**
 * The origin lies on the waterline, with the hull from -12 to 8 and the mast up to -144. The trail
 * comes first so that the hull covers its upper rows. It takes 14 chance numbers, two for each of
 * its seven rows, so one boat more shifts the chance of what follows. The second sail is mixed
 * with the shade of the light, which sets it apart from the first.
 */
export const sailingBoat = (
  s: Scene,
  x: number,
  y: number,
  size: number,
  sail = '#ffffff',
  hull = '#b5563c',
) =>
  at(
    x,
    y,
    size,
    `${trail(s, 44, sail)}<path d="M2-12C44-40 40-96 4-138z" fill="${s.tone(sail)}"/><path d="M-4-12C-34-34-30-74-4-112z" fill="${s.tone(mix(sail, s.light.shade, 0.22))}"/><path d="M0-6v-138" stroke="${s.tone('#6b5040')}" stroke-width="3"/><path d="M-52-12H54Q44 8 28 8H-30Q-46 6-52-12z" fill="${s.tone(hull)}"/>`,
  );

/** A boat of the Nile: one tall, leaning sail. */
export const felucca = (s: Scene, x: number, y: number, size: number) =>
  at(
    x,
    y,
    size,
    `${trail(s, 56, '#fff6e6')}<path d="M-30-18Q30-70 64-206 70-90 52-20z" fill="${s.fade(-206, -18, s.tone('#fffaf0'), s.tone('#ecd9bd'))}"/><path d="M-34-16L66-212M-6-10V-96" stroke="${s.tone('#7a5540')}" stroke-width="4"/><path d="M-72-20Q0 4 74-20 62 12 34 12H-36Q-62 8-72-20z" fill="${s.tone('#efe4d2')}"/><path d="M-70-14Q0 8 72-14" fill="none" stroke="${s.tone('#3f86a8')}" stroke-width="5"/>`,
  );

/** A wooden boat with a high bow and ribbons. */
export const longTail = (s: Scene, x: number, y: number, size: number) =>
  at(
    x,
    y,
    size,
    `${trail(s, 90, '#7a4a30')}<path d="M-128-58Q-100-18-40-16H70Q104-18 122-38 104 10 56 12H-46Q-100 8-128-58z" fill="${s.fade(-50, 12, s.tone('#b8723f'), s.tone('#6b3d28'))}"/><path d="M-122-46Q-96-12-40-9H74Q98-11 114-26" fill="none" stroke="${s.tone('#f0c45a')}" stroke-width="4"/><path d="M-30-16v-42M50-16v-42" stroke="${s.tone('#7a5540')}" stroke-width="4"/><path d="M-46-56Q10-76 68-56v7H-46z" fill="${s.tone('#3f8f8a')}"/><path d="M-124-52q4 18-6 34M-120-48q10 16 4 36" stroke="${s.tone('#f06a8a')}" stroke-width="6" fill="none"/><path d="M-116-44q12 12 12 30" stroke="${s.tone('#ffd257')}" stroke-width="6" fill="none"/>`,
  );

/** A flat raft of bamboo with its ferryman. */
export const raft = (s: Scene, x: number, y: number, size: number) =>
  at(
    x,
    y,
    size,
    `${trail(s, 96, '#5c5140')}<path d="M-112-8Q-60 2 0 2T112-12l-4 10Q60 12 0 12T-110 0z" fill="${s.tone('#8f7a4e')}"/><path d="M26-4l4-44h14l4 44z" fill="${s.tone('#39475a')}"/><path d="M20-84q17-8 34 0l2 38q-19 6-38 0z" fill="${s.tone('#4f6b80')}"/><path d="M8-88Q37-122 66-88 37-80 8-88z" fill="${s.tone('#d8b26a')}"/><path d="M72-118L34 26" stroke="${s.tone('#6b5a3c')}" stroke-width="3.5"/><path d="M-66-2q-2-22 8-30l4 6q8 8 4 24zM-58-30l12-4-10-4z" fill="${s.tone('#26303a')}"/><path d="M-24-2v-22h26v22z" fill="${s.tone('#a8824e')}"/>`,
  );

/**
 * Both rows of windows are built as one path, squares of 9 at steps of 15: twelve from -90 in the
 * lower row, nine from -70 in the upper. At night they take a fixed lamp colour that bypasses
 * tone, since the light of the scene would otherwise tint the lit windows too.
 */
export const ferry = (s: Scene, x: number, y: number, size: number) =>
  at(
    x,
    y,
    size,
    `${trail(s, 100, '#ffffff')}<path d="M-110-22H118L96 10H-92z" fill="${s.tone('#2f4f6b')}"/><path d="M-98-22v-22H100v22zM-78-46v-20H74v20z" fill="${s.tone('#ffffff')}"/><path d="${times(12, (index) => `M${-90 + index * 15}-28v-9h9v9z`)}${times(9, (index) => `M${-70 + index * 15}-51v-9h9v9z`)}" fill="${s.light.isNight ? '#ffd98a' : s.tone('#5b7f9c')}"/><path d="M-6-66v-34h24v34z" fill="${s.tone('#e0a03c')}"/><path d="M-6-92h24v-8H-6z" fill="${s.tone('#33414f')}"/>`,
  );

/**
 * The feet are at 0 and the head is on the right, so a caravan moves to the right. Caravan repeats
 * this outline at each of its points; robe and cloth alternate between two colours by index, the
 * first camel taking the second colour of each pair. Later camels cover earlier ones where they
 * overlap.
 */
const camel =
  'M-46 0l5-40q-14-10-10-34 4-18 18-22 8-22 20-22t20 22q16-2 24 8 12 4 18-6l6-26q2-16 14-18l18 4-2 10-12 4-6 36q-6 26-26 32L44 0H36l-4-46q-24 10-52 2L-32 0h-8l8-42-8 4L-38 0z';

/** Camels on their way, one behind the other. */
export const caravan = (s: Scene, line: string, size: number, colour = '#6b4630') =>
  points(line)
    .map(([x, y], index) =>
      at(
        x,
        y,
        size,
        `<path d="${camel}" fill="${s.tone(colour)}"/><path d="M-14-104q14-14 28 0l4 26h-36z" fill="${s.tone(index % 2 ? '#3f7f92' : '#c8503c')}"/><path d="M-9-112q9-5 18 0l3 26h-24z" fill="${s.tone(index % 2 ? '#f0e2cc' : '#5b7a96')}"/><circle cy="-122" r="8" fill="${s.tone('#f3e6d2')}"/>`,
      ),
    )
    .join('');

export const balloon = (
  s: Scene,
  x: number,
  y: number,
  size: number,
  colours: [string, string],
) => {
  // A closed band that runs from the crown at -150 to the neck at 0, the same on both sides. Half
  // steers the handles of the curve and is not the exact width: 66 bulges to about 62 and leaves a
  // neck of 14.5 on either side.
  const stripe = (half: number, colour: string) =>
    `<path d="M0-150C${-half * 1.2}-150 ${-half * 1.25}-70 ${-half * 0.22} 0H${half * 0.22}C${half * 1.25}-70 ${half * 1.2}-150 0-150z" fill="${s.tone(colour)}"/>`;
  const [main, other] = colours;
  // The stripes go from wide to narrow, each covering the middle of the one before, so two colours
  // give five bands. The shadow on the right follows the curve of the widest stripe, so a change
  // of 66 must be carried over into its numbers. The basket hangs below the origin, from 20 to 33,
  // so y marks the neck and not the lowest point.
  return at(
    x,
    y,
    size,
    `${stripe(66, main)}${stripe(42, other)}${stripe(17, main)}<path d="M0-150C79-150 82-70 14 0H4C50-70 56-130 0-150z" fill="${s.tone(s.light.shade)}" opacity=".22"/><path d="M-13 0l5 20M13 0L8 20" stroke="${s.tone('#6b5040')}" stroke-width="1.5"/><path d="M-9 20H9v13H-9z" fill="${s.tone('#8a5a3a')}"/>`,
  );
};

/** A panda that sits and eats. */
export const panda = (s: Scene, x: number, y: number, size: number) => {
  const [white, black] = [s.tone('#fbf8f0'), s.tone('#2f2f38')];
  // One filter serves both groups of fur and is therefore defined once. It works in the panda's
  // own units, so the fraying grows and shrinks with size.
  const fur = s.fray(7, 0.12);
  // Body, ears and head are frayed, while eyes, nose and mouth stay outside the filter to remain
  // sharp. The paws follow the bamboo, so that they lie over the stalk and seem to hold it; drawn
  // earlier, they would vanish behind it. The panda sits at the origin and reaches up to about
  // -270.
  return at(
    x,
    y,
    size,
    `<ellipse cy="4" rx="120" ry="16" fill="${s.tone(s.light.shade)}" opacity=".35"/><g filter="${fur}"><path d="M-84 0C-118-60-92-150 0-150S118-60 84 0z" fill="${white}"/><path d="M-86-86C-60-140 60-140 86-86L70-64Q0-100-70-64z" fill="${black}"/>
    <path d="M-64-232q-30-6-28-34 22-22 44 2zM64-232q30-6 28-34-22-22-44 2z" fill="${black}"/><ellipse cy="-194" rx="86" ry="72" fill="${white}"/></g>
    <path d="M-58-206q4-26 26-22 18 8 6 34-20 22-32 2zM58-206q-4-26-26-22-18 8-6 34 20 22 32 2z" fill="${black}"/><circle cx="-36" cy="-206" r="6.5" fill="#fff"/><circle cx="36" cy="-206" r="6.5" fill="#fff"/><circle cx="-35" cy="-205" r="4" fill="#14141c"/><circle cx="35" cy="-205" r="4" fill="#14141c"/>
    <path d="M-14-182q14-10 28 0-4 14-14 15-10-1-14-15z" fill="${black}"/><path d="M0-168q-2 14-18 12M0-168q2 14 18 12" fill="none" stroke="${black}" stroke-width="4" stroke-linecap="round"/>
    <path d="M112-22L20-150" stroke="${s.tone('#7cab5c')}" stroke-width="9" stroke-linecap="round"/><path d="M84-64q40-22 64 0-32 14-64 0zM66-92q34-36 62-24-20 26-62 24z" fill="${s.tone('#8fc06a')}"/>
    <g filter="${fur}"><path d="M-90-84q-16 44 26 54 36 2 40-24-2-18-22-18-8-30-44-12zM90-84q22 30-6 54-38 14-46-12-2-20 18-22 6-30 34-20z" fill="${black}"/><path d="M-94 2q-20-46 18-52 40 2 38 52zM94 2q20-46-18-52-40 2-38 52z" fill="${black}"/></g>
    <ellipse cx="-68" cy="-18" rx="15" ry="18" fill="${s.tone('#8d7f80')}"/><ellipse cx="68" cy="-18" rx="15" ry="18" fill="${s.tone('#8d7f80')}"/>`,
  );
};

/** A red train on its line, which crosses the picture. */
export function train(s: Scene, from: Point, to: Point, size: number, cars: number) {
  // Degrees, as rotate expects them. Heights grow downwards, so a line that falls to the right has
  // a positive angle.
  const turn = (Math.atan2(to[1] - from[1], to[0] - from[0]) * 180) / Math.PI;
  // The track is drawn inside the scaled group, so its length is divided by size first: 600 in the
  // picture at size 0.5 is 1200 here.
  const long = Math.hypot(to[0] - from[0], to[1] - from[1]) / size;
  // Cars are 96 long and follow each other at 104, which leaves gaps of 8. The first begins 62
  // after the start. Their number is not compared with the length of the track, so the caller must
  // choose one that fits. The wheels' side ends at -6, just above the rail.
  const one = (index: number) =>
    `<g transform="translate(${60 + index * 104} 0)"><path d="M2-6v-34q0-6 6-6h84q6 0 6 6v34z" fill="${s.fade(-46, -6, s.tone('#e0453a'), s.tone('#b52f30'))}"/><path d="M8-34h84v15H8z" fill="${s.tone('#2f3f52')}"/><path d="M26-34v15M46-34v15M66-34v15" stroke="${s.tone('#e0453a')}" stroke-width="4"/><path d="M2-13h96v3H2z" fill="${s.tone('#ffffff')}"/></g>`;
  // Turning happens about from, since the shift is the outermost step. The bed reaches 60 units
  // past both ends, so the picture's edge can hide where it stops. The cars come last and stand
  // before the track.
  return `<g transform="translate(${from.join(' ')}) rotate(${round(turn)}) scale(${size})"><path d="M-60 0H${long + 60}v20H-60z" fill="${s.tone('#a39684')}"/><path d="M-60 0H${long + 60}v4H-60z" fill="${s.tone('#6d6a70')}"/>${times(cars, one)}</g>`;
}

/** An open car on its way. */
export const car = (s: Scene, x: number, y: number, size: number, colour: string) =>
  at(
    x,
    y,
    size,
    `<ellipse cy="2" rx="72" ry="6" fill="${s.tone(s.light.shade)}" opacity=".5"/><path d="M-70-10q-2-18 18-20l22-4 18-20H22l20 20q26 2 28 14v10z" fill="${s.fade(-54, -8, s.tone(mix(colour, '#ffffff', 0.25)), s.tone(colour))}"/><path d="M-24-34l13-15H-2v15zM4-34v-15h15l14 15z" fill="${s.tone('#bfe0ea')}"/><circle cx="-40" cy="-8" r="12" fill="${s.tone('#2c2f38')}"/><circle cx="42" cy="-8" r="12" fill="${s.tone('#2c2f38')}"/><circle cx="-40" cy="-8" r="5" fill="${s.tone('#c9ced6')}"/><circle cx="42" cy="-8" r="5" fill="${s.tone('#c9ced6')}"/>`,
  );

/** Small flags on a line that hangs between two points. */
export function flags(s: Scene, from: Point, to: Point, sag: number) {
  const hues = ['#3f7fc4', '#ffffff', '#d8453a', '#4fa05c', '#f2c13c'];
  // About one flag for each 30 units across: a line from 0 to 300 carries ten, the first at 9.
  // Each is 20 wide at the top, so gaps of about 10 remain. Below 15 units the count is 0, and the
  // division by count further down is then not reached.
  const count = Math.round(Math.abs(to[0] - from[0]) / 30);
  // A point on the hanging line, for a share from 0 to 1. The factor 4 * share * (1 - share) is 0
  // at both ends and 1 in the middle, so the line drops by exactly sag there and by three quarters
  // of it at a share of 0.25.
  const spot = (share: number): Point => [
    from[0] + (to[0] - from[0]) * share,
    from[1] + (to[1] - from[1]) * share + sag * 4 * share * (1 - share),
  ];
  // Nine points at equal shares are enough, because smooth rounds the line between them. The flags
  // ask spot directly and so hang on nearly the same curve.
  const line = Array.from({ length: 9 }, (_, index) => spot(index / 8));
  return `<path d="${smooth(line)}" fill="none" stroke="${s.tone('#6b6a70')}" stroke-width="2"/>${times(
    count,
    (index) => {
      const [x, y] = spot((index + 0.3) / count);
      return `<path d="M${round(x)} ${round(y)}h20l${round(s.random(-3, 5))} ${round(s.random(20, 27))}q-10 5-20 0z" fill="${s.tone(hues[index % hues.length]!)}" opacity=".95"/>`;
    },
  )}`;
}

/** Leaves and flowers of the lotus on the water. */
export function lotus(s: Scene, from: number, to: number, count: number, flowers = 0.2) {
  // Sorted from far to near, so that leaves in front cover those behind. The positions reach 20
  // beyond both sides, which lets the edge of the picture cut some leaves. The sizes assume
  // heights measured from the horizon at 0.
  const spots = Array.from(
    { length: count },
    () => [s.random(-20, 1020), s.random(from, to)] as const,
  ).sort((a, b) => a[1] - b[1]);
  return spots
    .map(([x, y]) => {
      // Grows with the nearness: 0.25 at the horizon, 0.875 at 300 and 1.5 at 600.
      const size = 0.25 + (y / 600) * 1.25;
      // This choice and the one for the flower are made in the sorted order, after the chance for
      // all the positions has been used.
      const green = s.pick(['#4f9068', '#6aa874', '#3f7d62']);
      // Every leaf adds a gradient of its own to the scene, so a large count also lengthens the
      // definitions.
      const leaf = `<ellipse rx="62" ry="20" fill="${s.fade(-20, 20, s.tone(mix(green, '#ffffff', 0.22)), s.tone(green))}"/><path d="M0 0L-50-8M0 0L-34 15M0 0L30 17M0 0L52-7M0 0L8-19" stroke="${s.tone('#bcd9a8')}" stroke-width="1.5" opacity=".6"/>`;
      // The petal points upwards from the origin and turns about its lower end, so several
      // together open like a fan.
      const petal = (turn: number, colour: string) =>
        `<path transform="rotate(${turn})" d="M0 0Q-19-30 0-60 19-30 0 0z" fill="${s.tone(colour)}"/>`;
      // The outer petals come first and the inner ones lie over them. The flower is composed for
      // each leaf, but takes no chance, so leaving it out does not disturb the sequence.
      const flower = `<path d="M6 0Q12-40 4-70" stroke="${s.tone('#5f9a62')}" stroke-width="5" fill="none"/><g transform="translate(4 -62)">${petal(-62, '#f5a3bd')}${petal(62, '#f5a3bd')}${petal(-34, '#f9bccd')}${petal(34, '#f9bccd')}${petal(0, '#ffdce4')}${petal(-16, '#ffe9ee')}${petal(18, '#fbc6d4')}</g>`;
      // The flower is added when a chance number falls below flowers, so 0.2 means about one leaf
      // in five, 0 none and 1 all of them.
      return at(
        Number(round(x)),
        Number(round(y)),
        Number(size.toFixed(2)),
        leaf + (s.random() < flowers ? flower : ''),
      );
    })
    .join('');
}

/** A wing over the clouds, as from a window seat. */
export const wing = (s: Scene) =>
  `<path d="M1010 330L520 96 322-70 300-150 322-150 372-84 640 26 1010 120z" fill="${s.fade(-150, 330, s.tone('#ffffff'), s.tone('#a9b8c9'))}"/><path d="M1010 330L520 96 322-70 300-150 326-66 530 70 1010 286z" fill="${s.tone('#7d90a8')}"/><path d="M1010 226L560 60M1010 172L600 34" stroke="${s.tone('#8da0b4')}" stroke-width="3" opacity=".7"/><path d="M300-150l22 0 50 66-32-6-18 18z" fill="${s.tone('#17a07f')}"/>`;

/** A sea of clouds seen from above: heaps of them, lit by the sun, finer towards the horizon. */
export function cloudSea(s: Scene) {
  const { cloud, haze, shade } = s.light;
  // Direction of the light on the clouds, in degrees. As heights grow downwards, 215 comes from
  // the upper left and 325 from the upper right, whichever side the sun is on.
  const turn = s.light.sun.x < 500 ? 215 : 325;
  // One layer of clouds between two heights. A smaller grain makes larger heaps, and depth sets
  // how strongly they stand out.
  const floor = (from: number, to: number, grain: number, depth: number, seed: number) => {
    // Noise becomes opacity, which the lighting step reads as height. The blur before it is 0.012
    // / grain, so 1 for the finest layer and 2 for the middle one; without it the heaps would look
    // gritty. The lit relief is blended with the fill, and the last step cuts it back to the
    // fill's own opacity.
    const bumps = s.filter(
      `<feTurbulence type="fractalNoise" baseFrequency="${grain} ${grain * 3.2}" numOctaves="4" seed="${seed}" result="noise"/><feColorMatrix values="0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 1.6 0 0 0 -.3"/><feGaussianBlur stdDeviation="${0.012 / grain}"/><feDiffuseLighting surfaceScale="${depth}" diffuseConstant="1.25" lighting-color="${mix(cloud, '#ffffff', 0.3)}"><feDistantLight azimuth="${turn}" elevation="48"/></feDiffuseLighting><feBlend in2="SourceGraphic" mode="soft-light"/><feComposite in2="SourceGraphic" operator="in"/>`,
      'x="0" y="0" width="1" height="1"',
    );
    // Clear at its upper edge and full 130 further down, so a layer merges into the one behind it
    // without a visible line.
    const fill = s.fade(from, from + 130, `${mix(cloud, haze, 0.4)}/0`, mix(cloud, shade, 0.08));
    return `<rect y="${from}" width="1000" height="${to - from}" fill="${fill}" filter="${bumps}"/>`;
  };
  // A plain ground below the layers, which shows through wherever they are still clear.
  const ground = s.fade(0, 700, haze, mix(cloud, shade, 0.12));
  // From far to near, each layer overlaps the one before: the second starts at 90 while the first
  // ends at 200, the third at 260 while the second ends at 420. This order must stay, as the
  // nearer heaps cover the finer ones. The fog goes last and softens the horizon from -46 to 46.
  return `<rect y="-6" width="1000" height="710" fill="${ground}"/>${floor(-4, 200, 0.012, 14, 3)}${floor(90, 420, 0.006, 30, 8)}${floor(260, 700, 0.0034, 52, 5)}${fog(s, 0, 46, 0.9)}`;
}

/** A gull with spread wings. */
export const gull = (s: Scene, x: number, y: number, size: number, turn = 0) =>
  at(
    x,
    y,
    size,
    `<path d="M0 0Q-30-44-92-40-50-28-30 6-14 16 0 14z" fill="${s.tone('#ffffff')}"/><path d="M0 0Q24-52 84-62 48-40 34-2 18 14 0 14z" fill="${s.tone('#e3eaf0')}"/><path d="M-92-40q18-2 26 3l-8 5zM84-62q-16 4-23 11l9 2z" fill="${s.tone('#3b4654')}"/><path d="M-34 16Q-8-8 30 2l18 6-16 6Q0 26-46 24z" fill="${s.tone('#ffffff')}"/><circle cx="34" cy="4" r="2.5" fill="#22262e"/><path d="M46 6l14 4-14 3z" fill="${s.tone('#e0502f')}"/>`,
    `rotate(${turn})`,
  );

/** A bicycle that leans by the way. */
export const bicycle = (s: Scene, x: number, y: number, size: number, colour = '#d8574a') =>
  at(
    x,
    y,
    size,
    `<g fill="none" stroke-linecap="round"><circle cx="-38" cy="-26" r="25" stroke="${s.tone('#39414f')}" stroke-width="4"/><circle cx="38" cy="-26" r="25" stroke="${s.tone('#39414f')}" stroke-width="4"/><path d="M-38-26l18-34h42L-4-26h-34M-4-26l-18-44M38-26L20-74h14" stroke="${s.tone(colour)}" stroke-width="5"/><path d="M-32-71h20" stroke="${s.tone('#39414f')}" stroke-width="7"/></g><path d="M16-74h32l-5-22H20z" fill="${s.tone('#c79a62')}"/><g fill="${s.tone('#f590a5')}"><circle cx="22" cy="-98" r="8"/><circle cx="33" cy="-103" r="9"/><circle cx="43" cy="-97" r="7"/></g>`,
  );
