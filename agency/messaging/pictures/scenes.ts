/**
 * Composes the demo's scenes, badges and film frames as SVG text, with one unit of a drawing equal
 * to one pixel. Parts are painted in the order in which they stand, so the background comes first
 * and whatever is nearest comes last. The still drawings are built once on loading; a film frame
 * is worked out for each call from its second alone, so frames can be made in any order. Gradients
 * are named a and b again and again, so two drawings should not share one page.
 */
const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" font-family="'Noto Sans CJK SC', sans-serif">${content}</svg>`;

/**
 * Spreads the colours evenly from top to bottom: four of them stand at 0, 1/3, 2/3 and 1. It takes
 * at least two, since a single one would divide zero by zero. The id is what a fill refers to and
 * must be unique within its drawing.
 */
const sky = (id: string, ...colours: string[]) =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1">${colours
    .map((colour, at) => `<stop offset="${at / (colours.length - 1)}" stop-color="${colour}"/>`)
    .join('')}</linearGradient>`;

/**
 * The point given is the foot of the trunk, which rises about 200 units times the size. Moving
 * comes before scaling, so the size does not shift the foot. The leaves are a single shape turned
 * about the top of the trunk.
 */
const palm = (x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size})" fill="#1f3b3d">
    <path d="M-6 0q14-110-10-200l12-3q26 96 14 203z"/>
    ${[-150, -115, -70, -30, 0, 25].map((turn) => `<path transform="translate(-10 -200) rotate(${turn})" d="M0 0q50-34 110 4-62-14-110-4z"/>`).join('')}
  </g>`;

/**
 * The sea starts at 360 and is painted over the sun, which reaches down to 404 and so seems to
 * sink into it. The streaks of light shrink from 120 to 55 on their way down, and every second one
 * is moved 26 to the left.
 */
const beach = svg(
  900,
  600,
  `<defs>${sky('a', '#3b4a8c', '#b1618c', '#f79d65', '#ffd98a')}${sky('b', '#d98a6a', '#4b6c9a', '#274668')}</defs>
  <rect width="900" height="380" fill="url(#a)"/><circle cx="560" cy="340" r="64" fill="#fff1c4"/>
  <rect y="360" width="900" height="240" fill="url(#b)"/>
  <g fill="#ffe9b8" opacity=".65">${[0, 1, 2, 3, 4, 5].map((row) => `<rect x="${500 + row * 8 - (row % 2) * 26}" y="${374 + row * 22}" width="${120 - row * 13}" height="5" rx="2.5"/>`).join('')}</g>
  <path d="M0 520q220-70 460-20t440 30v70H0z" fill="#e9c79b"/><path d="M0 552q240-50 480-14t420 20v42H0z" fill="#d6ab7c"/>
  ${palm(130, 560, 1.5)}${palm(230, 575, 1.05)}`,
);

/**
 * The snow repeats the curve of the summit and starts at 318, 200, practically on the slope of the
 * mountain. If one of the two paths moves, the other has to follow.
 */
const mountain = svg(
  900,
  600,
  `<defs>${sky('a', '#8ec5ee', '#dff1fb')}${sky('b', '#7fb2cf', '#3f7a99')}</defs>
  <rect width="900" height="600" fill="url(#a)"/>
  <path d="M110 400L410 110q40-34 80 0l300 290z" fill="#5f7d9c"/>
  <path d="M318 200l92-90q40-34 80 0l92 90-36 26-34-22-40 34-42-30-40 26-34-24z" fill="#fff"/>
  <path d="M0 400q140-70 290-24t300-10 310 30v60H0z" fill="#4f8a68"/>
  <rect y="440" width="900" height="160" fill="url(#b)"/>
  <g fill="#fff" opacity=".35"><rect x="120" y="478" width="200" height="4"/><rect x="420" y="510" width="280" height="4"/><rect x="230" y="548" width="160" height="4"/></g>
  <g fill="#f5b7c5">${[30, 88, 150, 205, 700, 762, 820, 880].map((x, at) => `<circle cx="${x}" cy="${40 + (at % 3) * 22}" r="${34 - (at % 2) * 8}"/>`).join('')}</g>
  <path d="M0 70q120-30 240-46M900 60q-110-20-220-40" stroke="#6a4a41" stroke-width="9" fill="none"/>`,
);

/**
 * The remainders scatter the leaves without chance, so the picture stays the same: leaf 4 lands at
 * 72, 168. The gates stand one behind another at sizes 1, 0.76, 0.52 and 0.28, each 82 higher up,
 * and are reversed so that the farthest is painted first. There is no room for more at this step:
 * a fifth would have a size of 0.04.
 */
const gate = svg(
  600,
  900,
  `<defs>${sky('a', '#fbe3c4', '#f6b98d')}</defs><rect width="600" height="900" fill="url(#a)"/>
  <g opacity=".9">${[0, 1, 2, 3, 4, 5, 6, 7, 8, 9].map((leaf) => `<circle cx="${(leaf * 173) % 620}" cy="${40 + ((leaf * 97) % 260)}" r="${62 + (leaf % 3) * 18}" fill="${['#d9502e', '#e8762f', '#c63d2a'][leaf % 3]}"/>`).join('')}</g>
  <path d="M210 900l60-300h60l60 300z" fill="#cdb79c"/><path d="M0 640q150-50 275-30l-70 290H0zM600 640q-150-50-275-30l70 290h205z" fill="#7d8b4f"/>
  ${[0, 1, 2, 3]
    .map((depth) => {
      const size = 1 - depth * 0.24;
      return `<g transform="translate(300 ${860 - depth * 82}) scale(${size})"><g fill="${depth % 2 ? '#c8402c' : '#d84a30'}"><rect x="-196" y="-470" width="34" height="470"/><rect x="162" y="-470" width="34" height="470"/><rect x="-214" y="-400" width="428" height="26"/><path d="M-262-500q262 40 524 0l-12 46q-250 26-500 0z"/></g><path d="M-262-512q262 40 524 0v16q-262 40-524 0z" fill="#37302f"/></g>`;
    })
    .reverse()
    .join('')}`,
);

/**
 * The water in the window ends exactly at the window's edges, 60, 390 and 360, so nothing has to
 * be clipped. Whoever resizes the window must change that path and the frame as well.
 */
const room = svg(
  900,
  600,
  `<defs>${sky('a', '#9fd3ee', '#e8f6fb')}</defs><rect width="900" height="600" fill="#efe6da"/><rect y="470" width="900" height="130" fill="#b98f68"/>
  <rect x="60" y="60" width="330" height="300" fill="url(#a)"/><path d="M60 290q90-40 170-10t160-16v96H60z" fill="#4f97b5"/><path d="M225 60v300M60 210h330" stroke="#fff" stroke-width="9"/><rect x="60" y="60" width="330" height="300" fill="none" stroke="#fff" stroke-width="14"/>
  <path d="M36 44h70q10 180-26 340H36zM414 44h-70q-10 180 26 340h44z" fill="#d9a9a0"/>
  <rect x="470" y="230" width="390" height="170" rx="14" fill="#7b5a45"/><rect x="484" y="330" width="362" height="170" rx="16" fill="#fff"/><path d="M484 410h362v74q0 16-16 16H500q-16 0-16-16z" fill="#6a9fb0"/>
  <rect x="510" y="300" width="140" height="56" rx="18" fill="#f7f3ee"/><rect x="680" y="300" width="140" height="56" rx="18" fill="#f7f3ee"/>
  <rect x="560" y="90" width="210" height="100" rx="4" fill="#fff"/><path d="M572 178l52-52 34 30 36-44 64 66z" fill="#e0a15c"/>
  <rect x="410" y="370" width="56" height="110" fill="#7b5a45"/><path d="M420 300h36l12 44h-60z" fill="#ffd98a"/><rect x="434" y="344" width="8" height="26" fill="#55433a"/>`,
);

/** A screenshot of a plan, as customers send them: tall and full of text. */
const plan = svg(
  600,
  1300,
  `<rect width="600" height="1300" fill="#f4f6f8"/><rect width="600" height="200" fill="#159e7d"/>
  <text x="36" y="92" font-size="38" font-weight="700" fill="#fff">关西六日行程</text><text x="36" y="144" font-size="24" fill="#dff5ee">2 位成人 · 广州往返</text>
  ${[
    '广州 → 大阪，入住心斋桥',
    '大阪城、黑门市场、道顿堀',
    '环球影城全天',
    '京都：清水寺、祇园散步',
    '岚山竹林与温泉酒店',
    '奈良看鹿，晚班机返程',
  ]
    .map(
      (text, at) =>
        `<g transform="translate(0 ${230 + at * 172})"><rect x="24" width="552" height="150" rx="16" fill="#fff"/><rect x="48" y="30" width="86" height="40" rx="20" fill="#e2f5ef"/><text x="91" y="58" font-size="22" text-anchor="middle" fill="#159e7d">第${at + 1}天</text><text x="48" y="112" font-size="27" fill="#333">${text}</text></g>`,
    )
    .join('')}`,
);

/** The flight over the sea of the short film, some seconds after its start. */
export function film(second: number) {
  // Here x is a place on a round track of 840 units, not in the picture: a cloud given 120 starts
  // at 20. The speed is in units per second towards the left.
  const cloud = (x: number, y: number, size: number, speed: number) => {
    // The remainder is taken twice because % keeps the minus sign. For x 120 and speed 60, second
    // 3 gives -60, then 780, and the cloud stands at 680, beyond the right edge of 640, ready to
    // come in again.
    const at = ((((x - second * speed) % 840) + 840) % 840) - 100;
    return `<g transform="translate(${at} ${y}) scale(${size})" fill="#fff" opacity=".9"><circle r="26"/><circle cx="30" cy="-10" r="32"/><circle cx="64" r="24"/><rect x="-4" y="0" width="70" height="25"/></g>`;
  };
  // Sways by 9 units either way, about once in four seconds. A positive value lowers the
  // aeroplane, as y grows downwards.
  const rise = Math.sin(second * 1.6) * 9;
  // The third cloud is painted after the aeroplane and is the fastest, so it passes in front and
  // seems nearest. The waves go round like the clouds, on a track of 700, and the sun climbs 4
  // units a second. The words change at second 4, half way through the 8 seconds that make.ts asks
  // for, so the still taken at second 1 shows the first line.
  return svg(
    640,
    360,
    `<defs>${sky('a', '#4aa3df', '#bfe6f7')}</defs><rect width="640" height="360" fill="url(#a)"/><circle cx="520" cy="${96 - second * 4}" r="34" fill="#fff0b3"/>
    <path d="M0 270h640v90H0z" fill="#2c7fa8"/>${[0, 1, 2, 3, 4, 5, 6, 7].map((wave) => `<rect x="${((((wave * 97 - second * 40) % 700) + 700) % 700) - 60}" y="${286 + (wave % 4) * 18}" width="52" height="3" rx="1.5" fill="#fff" opacity=".5"/>`).join('')}
    ${cloud(120, 90, 1, 60)}${cloud(480, 150, 0.7, 42)}
    <g transform="translate(300 ${170 + rise}) rotate(-6)"><path d="M-120 0q0-16 30-18h150q46 0 66 18-20 16-66 16H-90q-30 0-30-16z" fill="#fff"/><path d="M-112-4l-30-44h26l38 36z" fill="#159e7d"/><path d="M-10 6l-44 62h28l66-62z" fill="#cfd9e2"/><path d="M-4-18l-24-40h18l46 40z" fill="#e3eaf0"/><g fill="#42a6da">${[0, 1, 2, 3, 4, 5].map((pane) => `<circle cx="${-62 + pane * 24}" cy="-5" r="5"/>`).join('')}<path d="M90-12q18 2 28 10H88z"/></g></g>
    ${cloud(700, 230, 1.2, 110)}
    <text x="32" y="336" font-size="26" font-weight="700" fill="#fff">${second < 4 ? '马尔代夫，等您来' : '顾问陪您出发'}</text>`,
  );
}

/**
 * The square fills the picture to its edges, so these come out opaque although draw leaves out the
 * page's background for PNG files. The drawing is plain SVG markup in the same 160 by 160 units
 * and lies on top.
 */
const badge = (colour: string, drawing: string) =>
  svg(160, 160, `<rect width="160" height="160" fill="${colour}"/>${drawing}`);

/** Faces of the accounts that no person stands behind. */
export const badges = {
  '100': badge(
    '#f0883a',
    '<path d="M50 34h60q6 0 6 6v86l-12-8-12 8-12-8-12 8-12-8-12 8V40q0-6 6-6z" fill="#fff"/><path d="M62 60h36M62 78h36M62 96h22" stroke="#f0883a" stroke-width="7" stroke-linecap="round"/>',
  ),
  '101': badge(
    '#42a6da',
    '<circle cx="80" cy="80" r="40" fill="#fff"/><path d="M100 60L88 90 60 100l12-30z" fill="#fa5e5b"/><circle cx="80" cy="80" r="6" fill="#fff"/>',
  ),
  someone: badge(
    '#c3cad1',
    '<g fill="#fff"><circle cx="80" cy="62" r="28"/><path d="M26 160v-10a54 54 0 0 1 108 0v10z"/></g>',
  ),
};

/** The sign of the agency, beside pages that are shared. */
const share = badge(
  '#159e7d',
  '<path d="M28 92l104-46q12-4 8 8l-40 78-20-34z" fill="#fff"/><path d="M80 98l34-38-52 32z" fill="#bfe8dc"/>',
);

/** Photographs of a sort, by the names that conversations use. */
export const scenes = { beach, mountain, gate, room, plan, share };
