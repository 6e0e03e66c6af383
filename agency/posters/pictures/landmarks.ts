/*
 * Draws well-known buildings as strings of SVG, made of simple shapes. Most are built about their
 * own origin, with the foot near y 0 and the height going into negative y, and the caller moves
 * and scales them into place. Colours pass through the scene or through `flood`, so one drawing
 * serves several hours, and many parts switch to fixed, lit colours when `isNight` is set.
 * Gradients and clips are registered on the scene during the call, so a returned string needs the
 * `defs` of that same scene. Strings are joined from back to front, and many seams are hidden by a
 * later part.
 */
import { LAMP, block, dome, flood, halo, windows } from './buildings';
import { mix } from './colours';
import { type Point, type Scene, mountains, path, points, rows, shape, times } from './scene';

/**
 * Keeps path data short with one decimal. The result is a string, so finish all sums before
 * calling it: a `+` afterwards would join texts.
 */
const round = (value: number) => value.toFixed(1);

/** A tower of iron that stands on four curved legs. */
export function ironTower(s: Scene, colours: string[]) {
  // One closed line: up the left side, over the tip at -440, down the right, then back through the
  // arch between the legs, which is 128 wide and 64 high. It serves both as the fill and as the
  // clip.
  const outline =
    'M-100 0C-62-92-36-196-13-408L0-440 13-408C36-196 62-92 100 0H64C54-44 30-64 0-64S-54-44-64 0z';
  // Lets the bands and the lattice be drawn as plain full-width shapes, which are then cut to the
  // tower's outline.
  const clip = s.define((id) => `<clipPath ${id}><path d="${outline}"/></clipPath>`);
  const main = flood(s, colours[0]!);
  // `mix` reads hex digits, so at night this relies on `flood` giving back a plain hex colour. By
  // day the mixing is done on the raw colour, before `tone`.
  const dark = s.light.isNight
    ? mix(main, '#7a4a20', 0.45)
    : s.tone(mix(colours[0]!, s.light.shade, 0.45));
  // Each row is a pair of crossing diagonals that climb 90 over a width of 200. Rows are 15 apart,
  // so the last starts at -435, just below the tip at -440.
  const lattice = times(
    30,
    (row) => `M-100 ${-row * 15}L100 ${-row * 15 - 90}M100 ${-row * 15}L-100 ${-row * 15 - 90}`,
  );
  // A second colour adds four painted bands, 36 high and 78 apart, with their tops at -150, -228,
  // -306 and -384. With a single colour there are none.
  const bands = colours[1]
    ? times(
        4,
        (row) =>
          `<rect x="-60" y="${-150 - row * 78}" width="120" height="36" fill="${flood(s, colours[1]!)}"/>`,
      )
    : '';
  return `${halo(s, 0, -200, 330, '#ffc76a', 0.45)}<path d="${outline}" fill="${main}"/><g clip-path="${clip}">${bands}<path d="${lattice}" stroke="${dark}" stroke-width="2.4" opacity=".75"/><path d="M10-440L100 0H30z" fill="${dark}" opacity=".35"/></g>
    <g fill="${dark}"><path d="M-66-92H66v13H-66zM-34-186H34v10H-34zM-12-404H12v-9H-12z"/></g><path d="M0-430v-44" stroke="${main}" stroke-width="4"/>`;
}

/** A slim tower on a hill, with its platform high up. */
export const lookout = (s: Scene) =>
  `${halo(s, 0, -190, 150, '#9fd8ff', 0.8)}${block(s, -8, 0, 16, 190, '#e8ecf2')}<path d="M-30-190h60l-9 22h-42zM-34-214h68v24h-68zM-22-232h44v18h-44z" fill="${flood(s, '#dfe6ee')}"/><path d="M-34-206h68v8h-68z" fill="${s.light.isNight ? '#bfe6ff' : s.tone('#5f7f9c')}"/><path d="M-5-232L0-360 5-232z" fill="${flood(s, '#d8574a')}"/>`;

/**
 * Gives path data, not an element, so several can share one `path`. `low` is the y of the foot:
 * (-35, -336, 8, 34) runs from x -39 to -31 and peaks at -370.
 */
const pinnacle = (x: number, low: number, width: number, height: number) =>
  `M${x - width / 2} ${low}L${x} ${low - height}L${x + width / 2} ${low}z`;

/**
 * The origin is the axis of the tower, not the middle of the building: the hall reaches right to x
 * 484 while the left side ends at -38. Leave room for that when placing it.
 */
export function clockTower(s: Scene) {
  const stone = flood(s, '#d9b883');
  const dark = s.light.isNight ? '#9a6a35' : s.tone('#8f7350');
  const slate = s.tone('#5b6673');
  // The remainder of `index % 5` is 0 for every fifth pinnacle, which makes it 56 high among
  // others of 26. The last one stands at 54 + 19 * 22 = 472, still on the hall that ends at 484.
  const hall = `<rect x="44" y="-104" width="440" height="104" fill="${stone}"/><path d="${times(20, (index) => pinnacle(54 + index * 22, -104, 9, index % 5 ? 26 : 56))}" fill="${stone}"/><path d="${times(38, (index) => `M${50 + index * 11.4}-10v-72h5v72z`)}" fill="${dark}" opacity=".6"/><path d="M44-104h440v-10H44z" fill="${slate}"/>`;
  const ribs = times(5, (index) => `M${-24 + index * 11}-14v-236h4v236z`);
  return `${halo(s, 0, -250, 260, LAMP, 0.5)}${hall}<rect x="-32" y="-330" width="64" height="330" fill="${stone}"/><path d="${ribs}" fill="${dark}" opacity=".5"/><path d="M-38-336h76v74h-76z" fill="${stone}"/><circle cy="-299" r="29" fill="${s.light.isNight ? '#fff6d8' : s.tone('#f8f3e4')}" stroke="${dark}" stroke-width="4"/><path d="M0-299v-21M0-299l13 8" stroke="#3b3330" stroke-width="4" stroke-linecap="round"/>
    <path d="M-38-336L-24-366h48l14 30zM-22-366v-26h44v26zM-24-392L0-462l24 70z" fill="${slate}"/><path d="M-18-368v-20h6v20zM-3-368v-20h6v20zM12-368v-20h6v20z" fill="${s.light.isNight ? LAMP : stone}"/>${`<path d="${pinnacle(-35, -336, 8, 34)}${pinnacle(35, -336, 8, 34)}" fill="${stone}"/>`}`;
}

export function towerBridge(s: Scene) {
  const stone = flood(s, '#d8cdb8');
  const dark = s.tone('#8a8272');
  const steel = s.tone('#5b9cc0');
  // Draws a tower about its own axis. The nine windows start at x -24, -6 and 12 and are 12 wide,
  // so they lie evenly between -24 and 24. The pier goes on to y 30, below the foot line.
  const one = (x: number) =>
    `<g transform="translate(${x} 0)"><rect x="-34" y="-250" width="68" height="250" fill="${stone}"/><path d="M4-250h30V0H4z" fill="${dark}" opacity=".3"/><path d="${times(3, (row) => times(3, (column) => `M${-24 + column * 18}${-90 - row * 48}v-26q6-9 12 0v26z`))}" fill="${dark}"/><path d="M-16 0v-46q16-22 32 0V0z" fill="${s.tone('#4c5560')}"/><path d="M-30-250L0-322l30 72z" fill="${s.tone('#66788a')}"/><path d="${pinnacle(-32, -244, 16, 50)}${pinnacle(32, -244, 16, 50)}" fill="${stone}"/><path d="M-50 30V0H50v30z" fill="${stone}"/></g>`;
  // Cables, deck and walkways come first, as they run to or through the axes of the towers at -130
  // and 130. The towers are painted last and hide those ends.
  return `<path d="M-130-200Q-220-60-400-44M130-200Q220-60 400-44" fill="none" stroke="${steel}" stroke-width="9"/><path d="M-500-40H500v13H-500z" fill="${steel}"/><path d="M-500-28H500v6H-500z" fill="${s.tone('#f4f1e8')}"/><path d="M-130-178H130v-17H-130zM-130-200H130v-6H-130z" fill="${steel}"/>${one(-130)}${one(130)}`;
}

export function colosseum(s: Scene) {
  const stone = flood(s, '#e0b98a');
  const dark = s.light.isNight ? '#8a4f22' : s.tone('#7d5640');
  // Spreads arches over half a turn, as on a round wall seen from the front: they crowd and narrow
  // towards the sides and sag in the middle. Index 0 gives x -291.3, with the half width held at
  // 3; index 10 gives x -20.8 and a half width of 14. An arch outside `from` to `to` adds nothing,
  // which is how the top ring stops at x 60, where the wall breaks off.
  const ring = (row: number, from: number, to: number) =>
    `<path d="${times(22, (index) => {
      const share = (index + 0.5) / 22;
      const angle = Math.PI * share;
      const x = -Math.cos(angle) * 292;
      if (x < from || x > to) return '';
      const y = -12 - row * 62 + Math.sin(angle) * 12;
      const half = Math.max(3, Math.sin(angle) * 14);
      return `M${round(x - half)} ${round(y)}v-28q${round(half)} -17 ${round(half * 2)} 0v28z`;
    })}" fill="${dark}"/>`;
  return `${halo(s, 0, -90, 420, '#ffb45c', 0.4)}<path d="M-300 0V-240Q-190-262-40-258L-10-232 30-236 60-196 120-190 150-150Q250-146 300-130V0Q0 44-300 0z" fill="${s.fade(-260, 30, stone, flood(s, '#c68d60'))}"/>
    <path d="M120 12Q230 16 300 0V-130Q250-146 150-150L120-190z" fill="${s.tone(s.light.shade)}" opacity=".28"/>
    ${ring(0, -300, 300)}${ring(1, -300, 300)}${ring(2, -300, 60)}
    <path d="M-300-62Q0-26 300-62M-300-124Q0-92 300-124M-300-188Q-150-168 70-172" fill="none" stroke="${s.tone('#f3d8b4')}" stroke-width="6" opacity=".8"/><path d="${times(12, (index) => `M${-280 + index * 24}${-206 + Math.sin(index / 4) * 7}h7v11h-7z`)}" fill="${dark}"/>`;
}

export function mosque(s: Scene) {
  const [wall, blue] = ['#e9dfd0', '#8fa3b5'];
  // The balconies and the cone follow the height: for 340 the balconies sit at -204 and about
  // -279, and the tip is at -402.
  const minaret = (x: number, high: number) =>
    `<g transform="translate(${x} 0)">${block(s, -7, 0, 14, high, s.light.isNight ? '#d8b888' : wall)}<path d="M-11 ${-high * 0.6}h22v7h-22zM-11 ${-high * 0.82}h22v7h-22z" fill="${flood(s, wall)}"/><path d="M-8 ${-high}L0 ${-high - 62}L8 ${-high}z" fill="${s.tone('#61748a')}"/></g>`;
  const put = (x: number, y: number, radius: number) =>
    `<g transform="translate(${x} ${y})">${dome(s, radius, blue, wall)}</g>`;
  // Minarets go behind the domes, and the large dome behind the smaller ones. The front block, 96
  // high, comes after them and covers the feet of the domes set at -74 and -92, so they seem to
  // rise from behind it.
  return `${halo(s, 0, -120, 360, '#ffc27a', 0.45)}${minaret(-250, 300)}${minaret(250, 300)}${minaret(-150, 340)}${minaret(150, 340)}
    ${put(0, -150, 92)}${put(-92, -104, 52)}${put(92, -104, 52)}${put(-150, -74, 36)}${put(150, -74, 36)}${put(-52, -92, 40)}${put(52, -92, 40)}
    ${block(s, -210, 0, 420, 96, s.light.isNight ? '#caa777' : wall)}<path d="${times(15, (index) => `M${-196 + index * 27}-16v-36q7-12 14 0v36z`)}" fill="${s.light.isNight ? '#fff0c4' : s.tone('#7b8796')}" opacity=".75"/>`;
}

/**
 * `x` is the middle of the foot and is compared with the sun's x, so both must use the same units.
 * A pyramid drawn at 0 and moved by a transform would be lit as if it stood at 0.
 */
export function pyramid(s: Scene, x: number, half: number, distance = 0) {
  const high = half * 1.24;
  // The ridge shifts away from the sun, which makes the bright face the wide one. With the sun at
  // 180, x 500 and half 100, the ridge meets the ground at 530: the bright left face spans 130 and
  // the dark one 70.
  const edge = x + half * (s.light.sun.x < x ? 0.3 : -0.3);
  const [left, right] = s.light.sun.x < x ? ['#eec88e', '#a9774e'] : ['#a9774e', '#eec88e'];
  const courses = times(Math.round(high / 9), (row) => {
    const y = -row * 9;
    const wide = half * (1 + y / high);
    return `M${round(x - wide)} ${y}H${round(x + wide)}`;
  });
  return `${shape(
    [
      [x - half, 3],
      [x, -high],
      [edge, 3],
    ],
    s.fade(-high, 0, s.tone(left!, distance), s.tone(left!, distance + 0.15)),
  )}${shape(
    [
      [edge, 3],
      [x, -high],
      [x + half, 3],
    ],
    s.fade(-high, 0, s.tone(right!, distance), s.tone(right!, distance + 0.2)),
  )}<path d="${courses}" stroke="${s.tone('#6d4a35', distance)}" stroke-width="1.6" opacity=".22"/>`;
}

/** Three towers that carry a ship of gardens. */
export function skyPark(s: Scene) {
  // The tower stops flat at -250. That edge is left bare because the deck, painted later, reaches
  // down to -246 and covers it.
  const one = (x: number) =>
    `<g transform="translate(${x} 0)">${shape(
      [
        [-34, 0],
        [-18, -250],
        [22, -250],
        [40, 0],
      ],
      s.fade(-250, 0, flood(s, '#b8cbd8'), s.tone('#8199ad')),
    )}<path d="M8-250L14 0h26L22-250z" fill="${s.tone('#46607c')}" opacity=".4"/>${windows(s, -20, -4, 46, 240, 9, 0.7)}</g>`;
  return `${halo(s, 0, -230, 300, '#ffd08a', 0.4)}${one(-130)}${one(0)}${one(130)}<path d="M-214-268Q-30-296 236-276 222-248 170-246H-150Q-196-248-214-268z" fill="${flood(s, '#e4e9ec')}"/><path d="M-150-246H170l-8 7H-140z" fill="${s.light.isNight ? '#8fe0ff' : s.tone('#6f8698')}"/><path d="${times(22, (index) => `M${-160 + index * 16}-278q4-12 8 0z`)}" fill="${s.tone('#4c8a5a')}"/>`;
}

/** A steel tree whose crown shines at night. */
export function superTree(s: Scene, x: number, height: number, colour = '#b46ad0') {
  // `lean` runs from -1 to 1, with the eighth rib upright at 0. The ribs stay close along the
  // trunk and spread near the top: at height 200 an outer rib starts 9 from the axis and ends 72
  // from it at y -190, while the middle one reaches -200.
  const ribs = times(15, (index) => {
    const lean = (index - 7) / 7;
    return `M${round(lean * height * 0.045)} 0C${round(lean * height * 0.03)} ${round(-height * 0.6)} ${round(lean * height * 0.08)} ${round(-height * 0.8)} ${round(lean * height * 0.36)} ${round(-height * (1 - Math.abs(lean) * 0.05))}`;
  });
  // The given colour reaches the ribs and the ring at night only; by day they take a fixed purple.
  const crown = s.light.isNight ? colour : s.tone('#8a5f86');
  return `<g transform="translate(${x} 0)">${halo(s, 0, -height * 0.86, height * 0.55, colour, 0.7)}<path d="M${-height * 0.05} 0Q${-height * 0.02} ${-height * 0.5} ${-height * 0.05} ${-height * 0.78}h${height * 0.1}Q${height * 0.02} ${-height * 0.5} ${height * 0.05} 0z" fill="${s.tone('#4c7d54')}"/><path d="${ribs}" fill="none" stroke="${crown}" stroke-width="${round(height * 0.011)}"/><ellipse cy="${-height * 0.97}" rx="${height * 0.36}" ry="${height * 0.035}" fill="none" stroke="${crown}" stroke-width="${round(height * 0.012)}"/></g>`;
}

export function twinTowers(s: Scene) {
  const [steel, dark] = [flood(s, '#cfdbe4'), s.light.isNight ? '#7f8fa8' : s.tone('#7f93a8')];
  // Half width, foot and height of each step. A step begins where the one before ends (0 + 230,
  // 230 + 60, 290 + 44 and so on), and the last ends at 394, where the spire starts. Changing one
  // height means moving all that stands above it.
  const steps = rows('32 0 230, 28 230 60, 23 290 44, 17 334 34, 10 368 26');
  // Floor lines are 8 apart and start 4 above the foot of the step. Rounding the count down keeps
  // them inside: a step of 230 gets 28 lines, the highest 220 up.
  const one = (x: number) =>
    `<g transform="translate(${x} 0)">${steps.map(([half, low, high]) => `<rect x="${-half}" y="${-low - high}" width="${half * 2}" height="${high}" fill="${steel}"/><rect x="${half * 0.3}" y="${-low - high}" width="${half * 0.7}" height="${high}" fill="${dark}" opacity=".6"/><path d="${times(Math.floor(high / 8), (row) => `M${-half} ${-low - row * 8 - 4}h${half * 2}`)}" stroke="${s.light.isNight ? '#fff2c8' : dark}" stroke-width="2.4" opacity=".8"/>`).join('')}<path d="M-7-394L0-470 7-394z" fill="${steel}"/></g>`;
  // The bridge between the towers is painted before them. It reaches x 50 while a tower's inner
  // side is at 74 - 32 = 42, so its ends vanish behind the walls.
  return `${halo(s, 0, -260, 360, '#d8ecff', 0.5)}<path d="M-50-176H50v14H-50zM-6-162L-46-112h7L0-160l39 48h7L6-162z" fill="${steel}"/>${one(-74)}${one(74)}`;
}

/** A needle that climbs in points. */
export function needle(s: Scene) {
  // Hides the imported `points` within this function. Blocks are 53 high but only 46 apart, so
  // they overlap and no gap shows. Their shift goes -3, 0, 3 in turn, which gives the ragged edge.
  // The half width falls from 46 to 5, just that of the spire above.
  const points = times(11, (index) => {
    const [low, half] = [index * 46, 46 - index * 4.1];
    const shift = (index % 3) - 1;
    return `<rect x="${round(-half + shift * 3)}" y="${-low - 52}" width="${round(half * 2)}" height="53" fill="${flood(s, '#c4d3de')}"/><rect x="${round(half * 0.15 + shift * 3)}" y="${-low - 52}" width="${round(half * 0.85)}" height="53" fill="${s.tone('#64809a')}" opacity=".55"/>`;
  });
  return `${halo(s, 0, -300, 330, '#cfe6ff', 0.45)}${points}<path d="M-5-505L0-640 5-505z" fill="${flood(s, '#d8e4ec')}"/>${windows(s, -40, -4, 80, 230, 8, 0.5)}`;
}

export function sailHotel(s: Scene) {
  // The floor lines have no clip; their length, 108 less 0.38 times the row squared, follows the
  // bulging side instead. It goes from 108 at the lowest to 22.5 at the highest, so a new curve
  // needs a new formula.
  return `<path d="M-10 0V-300C70-250 108-120 100 0z" fill="${s.fade(-300, 0, flood(s, '#f4f7f8'), flood(s, '#c3d4de'))}"/><path d="${times(16, (row) => `M-10 ${-14 - row * 16}h${round(108 - row * row * 0.38)}`)}" stroke="${s.tone('#6d8aa0')}" stroke-width="2" opacity=".5"/><path d="M-16 0V-352h7V0z" fill="${flood(s, '#e4ebef')}"/><path d="M-12-262h-34v7h34z" fill="${flood(s, '#e4ebef')}"/>`;
}

/** The shells of the opera house on their terrace. */
export function opera(s: Scene) {
  // A flip of -1 mirrors the shell across its own x, so it then extends left from there instead of
  // right. The height is not flipped, and the foot stays on the terrace at -34.
  const shell = (x: number, size: number, flip = 1) =>
    `<g transform="translate(${x} -34) scale(${size * flip} ${size})"><path d="M0 0C6-62 34-112 84-140 92-92 88-40 70 0z" fill="${s.fade(-140, 0, flood(s, '#ffffff'), flood(s, '#e6e2d8'))}"/><path d="M84-140C92-92 88-40 70 0H52C74-44 84-92 84-140z" fill="${s.tone('#8d93a4')}"/><path d="M14 0Q30-76 76-126M32 0Q46-60 80-106" fill="none" stroke="${s.tone('#b9b8b4')}" stroke-width="1.6"/></g>`;
  return `<path d="M-230 0V-34H190L214 0z" fill="${s.tone('#b98f72')}"/><path d="M-230-34H190v-8H-230z" fill="${s.tone('#dcb898')}"/>${shell(-204, 0.78)}${shell(-140, 1.06)}${shell(-64, 1.32)}${shell(178, 0.84, -1)}${shell(60, 0.74)}`;
}

export function harbourBridge(s: Scene) {
  const steel = s.tone('#66788c', 0.2);
  // The parabola matches the lower arch exactly: a curve from -40 with its control point at -320
  // peaks at -180, which is what the formula gives for x 0. Each hanger then slants 22 up into the
  // space between the arches. Change the arch and the formula together.
  const hangers = times(25, (index) => {
    const x = -288 + index * 24;
    const y = -40 - 140 * (1 - (x / 300) ** 2);
    return `M${x}-40V${round(y)}L${x + 12} ${round(y - 22)}`;
  });
  // The stone pylons come last, as they cover the ends of the arches at -300 and 300.
  return `<path d="M-300-40Q0-320 300-40M-300-66Q0-370 300-66" fill="none" stroke="${steel}" stroke-width="8"/><path d="${hangers}" stroke="${steel}" stroke-width="3" fill="none"/><path d="M-520-40H520v-10H-520z" fill="${steel}"/>${[-322, 296].map((x) => block(s, x, 4, 28, 104, '#cbb699', 0.15)).join('')}`;
}

/** A palace that climbs a hill in white and red. */
export function hillPalace(s: Scene) {
  // Fills a grid from its lower left corner, columns 17 apart and rows 24 apart. `rows` is a count
  // here and hides the imported function of that name.
  const panes = (x: number, low: number, columns: number, rows: number) =>
    `<path d="${times(rows, (row) => times(columns, (column) => `M${x + column * 17} ${low - row * 24}v-12h8v12z`))}" fill="${s.tone('#4a2f2c')}"/>`;
  // Every wall uses the same range of heights for its gradient, from -330 to 0, whatever its own
  // height, so the shading agrees from one wall to the next.
  const wall = (points: Point[], colour: string) =>
    shape(points, s.fade(-330, 0, s.tone(colour), s.tone(mix(colour, s.light.shade, 0.16))));
  const gold = s.tone('#e8b04a');
  // Both wings come first, then the white middle, then the red part in front of it. The slope with
  // its path is painted last and buries the uneven feet of the walls.
  return `${wall(
    [
      [-330, 0],
      [-312, -150],
      [-110, -165],
      [-100, 0],
    ],
    '#f7f2e8',
  )}${wall(
    [
      [100, 0],
      [110, -180],
      [300, -160],
      [322, 0],
    ],
    '#f4eee2',
  )}
    ${wall(
      [
        [-150, 0],
        [-128, -232],
        [128, -232],
        [150, 0],
      ],
      '#fbf7ee',
    )}${wall(
      [
        [-96, -150],
        [-88, -318],
        [88, -318],
        [96, -150],
      ],
      '#9e3b2f',
    )}
    <path d="M-92-318H92v-12H-92zM-132-232h38v-9h-38zM94-232h38v-9H94zM-314-150l204-15v-9l-206 14zM110-180l192 20v-9l-192-20z" fill="${s.tone('#7a2b28')}"/>
    <path d="M-64-330l16-20h28l16 20zM8-330l14-18h26l14 18zM-150-172l12-14h26l10 14z" fill="${gold}"/>
    ${panes(-74, -176, 9, 6)}${panes(-120, -60, 14, 3)}${panes(-296, -54, 10, 4)}${panes(124, -54, 10, 4)}
    <path d="M-420 26L-100-40 60-8 330-52 420 26z" fill="${s.tone('#efe7d8')}"/><path d="M-400 22L-100-32 60 0 330-44" fill="none" stroke="${s.tone('#a8987f')}" stroke-width="5"/>`;
}

/** White houses with blue domes that climb a cliff. */
export function whiteVillage(s: Scene) {
  const white = '#fdfaf4';
  // `x` and `y` are the lower left corner. Door and window are shares of the house: at 100 by 80
  // the door takes x 30 to 50 and is 33.6 high before its arch, and the window takes 66 to 80.
  const house = ([x, y, width, height]: readonly [number, number, number, number]) => {
    const door = `M${x + width * 0.3} ${y}v${-height * 0.42}q${width * 0.1} ${-width * 0.14} ${width * 0.2} 0v${height * 0.42}z`;
    return `${block(s, x, y, width, height, s.light.isNight ? '#c9c3d0' : white)}<rect x="${x - 3}" y="${y - height - 4}" width="${width + 6}" height="8" fill="${s.tone('#ffffff')}"/><path d="${door}" fill="${s.tone('#3f77b0')}"/><rect x="${x + width * 0.66}" y="${y - height * 0.68}" width="${width * 0.14}" height="${height * 0.2}" fill="${s.tone('#5a7fa6')}"/>`;
  };
  const blue = (x: number, y: number, radius: number) =>
    `<g transform="translate(${x} ${y})">${dome(s, radius, '#2f74bd', white, '#ffffff')}</g>`;
  // The step is worked out after the house has been added, so the count is already 1 the first
  // time: steps go 110, 128, 92 and repeat. Widths vary from 96, so some houses overlap and others
  // leave a gap. The last one may reach beyond `to`, as only its left side is tested.
  const row = (y: number, from: number, to: number, high: number) => {
    const houses: string[] = [];
    for (let x = from; x < to; x += 92 + (houses.length % 3) * 18)
      houses.push(house([x, y + s.random(-8, 8), 96 + s.random(0, 34), high * s.random(0.8, 1.1)]));
    return houses.join('');
  };
  const cliff =
    '-700 330, -480 150, -330 -10, -210 -120, -60 -230, 60 -262, 190 -238, 330 -150, 470 -10, 620 170, 760 330';
  // Goes down the cliff from the top, so a lower row covers the feet of what stands behind it. A
  // dome follows the row that carries it: the one at -172 sits on the houses at -96, whose roofs
  // lie around -176.
  return `${mountains(s, cliff, '#b3927a', { base: 620, rough: 0.08 })}
    ${row(-226, -40, 150, 62)}${blue(76, -284, 42)}${row(-166, -140, 270, 72)}${blue(-92, -214, 34)}${row(-96, -230, 340, 80)}${blue(250, -172, 52)}
    ${row(-20, -300, 400, 84)}${blue(-170, -96, 44)}${row(66, -390, 450, 88)}${blue(110, -14, 56)}${row(154, -460, 520, 92)}${blue(-250, 70, 48)}`;
}

/** A tower with green onion domes and brick walls. */
export function brickCathedral(s: Scene) {
  const brick = s.light.isNight ? '#c06a48' : '#b1543e';
  // Drawn with its foot at 0 and its tip at -122, then scaled; the cross reaches -152 before
  // scaling.
  const onion = (x: number, y: number, size: number) =>
    `<g transform="translate(${x} ${y}) scale(${size})"><path d="M-40 0C-66-44-34-74 0-122 34-74 66-44 40 0z" fill="${s.fade(-122, 0, flood(s, '#5fae8a'), flood(s, '#2f7560'))}"/><path d="M0-118v-34M-9-140H9" stroke="${s.tone('#e8c35c')}" stroke-width="5"/><path d="M6-2C26-40 16-70 2-112 34-74 64-44 40 0z" fill="${s.tone('#1f4f48')}" opacity=".4"/></g>`;
  const arch = (x: number, y: number, width: number, high: number) =>
    `M${x} ${y}v${-high}q${width / 2} ${-width * 0.6} ${width} 0v${high}z`;
  // The storeys overlap a little: the second starts at -120 though the first ends at -128, the
  // third at -190 though the second ends at -200. The pale bands at the end cover these seams, so
  // they must move with the blocks.
  return `${block(s, -140, 0, 280, 128, brick)}${block(s, -80, -120, 160, 80, brick)}${block(s, -46, -190, 92, 64, brick)}${onion(0, -250, 1.25)}
    ${[-112, 112].map((x) => block(s, x - 24, -120, 48, 56, brick) + `<path d="M${x - 30}-174L${x}-246l30 72z" fill="${flood(s, '#3f8a6c')}"/>`).join('')}
    <path d="${[-116, -66, 38, 88].map((x) => arch(x, -20, 28, 56)).join('')}${arch(-22, 0, 44, 66)}${[-62, -15, 32].map((x) => arch(x, -134, 30, 36)).join('')}${[-34, 10].map((x) => arch(x, -200, 24, 28)).join('')}" fill="${s.light.isNight ? '#ffe2a0' : s.tone('#4f2d2c')}"/>
    <path d="M-146-122h292v-8h-292zM-86-194H86v-7H-86zM-50-248h100v-7H-50z" fill="${s.tone('#f3e6d2')}"/>`;
}

/** Castles of ice, lit from within. */
export function iceCastle(s: Scene) {
  const hues = ['#7fe3ff', '#b69bff', '#ff9fd0', '#8ff0d0', '#ffd890'];
  const tower = (x: number, half: number, high: number, index: number) => {
    const hue = hues[index % hues.length]!;
    // One upright joint per course, at the middle or a quarter of the width in turn, gives the
    // look of a brick bond. The count is rounded down, so the joints stop at or below the top: a
    // height of 150 has ten courses, the last reaching just -150.
    const bricks = times(
      Math.floor(high / 15),
      (row) =>
        `M${x - half} ${-row * 15}h${half * 2}M${x - half + (row % 2 ? half * 0.5 : half)} ${-row * 15}v-15`,
    );
    return `${halo(s, x, -high * 0.6, high * 0.75, hue, 0.6)}<path d="M${x - half} 0V${-high}h${half * 0.5}v${half * 0.4}h${half * 0.5}v${-half * 0.4}h${half * 0.5}v${half * 0.4}h${half * 0.5}V0z" fill="${s.fade(-high, 0, '#f2fcff', hue)}" opacity=".94"/><path d="${bricks}" stroke="#fff" stroke-width="1.3" opacity=".55"/><path d="M${x - half * 0.7} ${-high - 2}L${x} ${-high - half * 2.2}L${x + half * 0.7} ${-high - 2}z" fill="${mix(hue, '#ffffff', 0.5)}"/><path d="M${x - half * 0.3} 0v${-half * 1.2}q${half * 0.3} ${-half * 0.4} ${half * 0.6} 0V0z" fill="${mix(hue, '#3b4a9c', 0.35)}"/>`;
  };
  // Each triple is middle, half width and height. The order is that of painting, so the tallest
  // tower stands in front as the last. It also picks the hue: with five hues for seven towers, the
  // last two share those of the first two.
  return rows('-270 34 150, -190 40 230, 250 36 170, 172 42 250, -96 46 290, 86 46 310, 0 62 380')
    .map(([x, half, high], index) => tower(x!, half!, high!, index))
    .join('');
}

/** A wall that follows a ridge, with its watchtowers. */
export function longWall(s: Scene, along: string, size: number) {
  const line = points(along);
  const stone = '#cdb592';
  const upper = line.map(([x, y]): Point => [x, y - size]);
  // `slice(1)` shifts the list by one, so `upper[index]` is the point before `to`. At size 20 a
  // stretch of 84 holds 84 / 8.4 = 10 teeth. The far end gets none, as the next stretch begins
  // there. A stretch shorter than half the spacing rounds to no teeth, and then nothing is divided
  // by zero. Each tooth drops further than it rises, which roots it in a sloping wall.
  const teeth = upper.slice(1).flatMap((to, index) => {
    const from = upper[index]!;
    const count = Math.round(Math.hypot(to[0] - from[0], to[1] - from[1]) / (size * 0.42));
    return Array.from({ length: count }, (_, tooth) => {
      const share = tooth / count;
      return `M${round(from[0] + (to[0] - from[0]) * share)} ${round(from[1] + (to[1] - from[1]) * share)}v${round(-size * 0.3)}h${round(size * 0.22)}v${round(size * 0.4)}z`;
    });
  });
  // Measures are multiples of `size`, taken from a point on the lower line. The body starts 0.2
  // below it, so no gap opens on a slope, and ends 2.1 above, well over the wall's own height of
  // 1.
  const tower = ([x, y]: Point) =>
    `${block(s, x - size * 0.9, y + size * 0.2, size * 1.8, size * 2.3, stone)}<path d="${times(5, (index) => `M${round(x - size * 0.98 + index * size * 0.44)} ${round(y - size * 2.05)}v${round(-size * 0.36)}h${round(size * 0.26)}v${round(size * 0.36)}z`)}M${round(x - size)} ${round(y - size * 1.95)}h${round(size * 2)}v${round(-size * 0.2)}h${round(-size * 2)}z" fill="${s.tone(stone)}"/><path d="M${round(x - size * 0.5)} ${round(y - size * 0.9)}v${round(-size * 0.5)}q${round(size * 0.14)} ${round(-size * 0.2)} ${round(size * 0.28)} 0v${round(size * 0.5)}zM${round(x + size * 0.2)} ${round(y - size * 0.9)}v${round(-size * 0.5)}q${round(size * 0.14)} ${round(-size * 0.2)} ${round(size * 0.28)} 0v${round(size * 0.5)}z" fill="${s.tone('#54423a')}"/>`;
  // The wall is one closed shape: along the lower line and back along the upper one. `reverse`
  // changes its array in place, hence the copy. Towers stand on the second, fourth and further
  // even points, so the first point of `along` has none.
  return `<path d="${path([...line, ...[...upper].reverse()])}z" fill="${s.tone(stone)}"/><path d="${teeth.join('')}" fill="${s.tone(stone)}"/><path d="${path(line)}" fill="none" stroke="${s.tone('#7b6350')}" stroke-width="${size * 0.18}"/>${line
    .filter((_, index) => index % 2)
    .map(tower)
    .join('')}`;
}
