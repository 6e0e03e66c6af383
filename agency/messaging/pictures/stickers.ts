/**
 * Builds two packs of pictures as SVG texts, once, when the module loads. Each row of a table
 * names a mood, an extra, a caption and a colour; sticker turns a figure into a function from such
 * a row to a finished picture, and packs maps both tables through it. The parts are plain
 * fragments joined as text, so they fit only because they share one canvas of 240 by 240 and
 * figures and faces are centred on x = 120.
 */
const stroke =
  'fill="none" stroke="#3b2f3a" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"';
/**
 * Open eyes, 20 to either side of x = 120. A mood that changes an eye, such as wink, draws its own
 * instead.
 */
const dots =
  '<g fill="#3b2f3a"><circle cx="100" cy="104" r="6"/><circle cx="140" cy="104" r="6"/></g>';
/**
 * Runs from x = 108 to 132, so it too is centred on 120; the control point lies 12 lower, which
 * puts the lowest point of the curve at y = 124.
 */
const smile = `<path d="M108 118q12 12 24 0" ${stroke}/>`;

/** Faces, drawn around the middle of the figure's face. */
const moods = {
  happy: dots + smile,
  laugh: `<path d="M92 106q8-10 16 0M132 106q8-10 16 0" ${stroke}/><path d="M106 116q14 22 28 0z" fill="#e2574c" stroke="#3b2f3a" stroke-width="4" stroke-linejoin="round"/>`,
  wink: `<circle cx="100" cy="104" r="6" fill="#3b2f3a"/><path d="M132 104q8-8 16 0" ${stroke}/>${smile}`,
  cry: `${dots}<path d="M108 126q12-12 24 0" ${stroke}/><path d="M96 114q-6 12 0 16 8-4 0-16M144 114q-6 12 0 16 8-4 0-16" fill="#6cc3ef"/>`,
  sleepy: `<path d="M92 104h16M132 104h16" ${stroke}/><circle cx="120" cy="121" r="6" fill="#3b2f3a"/>`,
  love: `<g fill="#e2574c"><path id="heart" d="M100 112c-16-10-10-20-4-20 3 0 4 3 4 4 0-1 1-4 4-4 6 0 12 10-4 20z"/><path d="M140 112c-16-10-10-20-4-20 3 0 4 3 4 4 0-1 1-4 4-4 6 0 12 10-4 20z"/></g>${smile}`,
  surprised: `<g fill="#3b2f3a"><circle cx="100" cy="102" r="7"/><circle cx="140" cy="102" r="7"/><ellipse cx="120" cy="122" rx="7" ry="9"/></g>`,
  angry: `<path d="M90 94l16 8M150 94l-16 8" ${stroke}/>${dots}<path d="M108 124q12-8 24 0" ${stroke}/>`,
};
/**
 * Taken from the table's keys, so a row with a mood that has no drawing fails to compile.
 */
type Mood = keyof typeof moods;

/**
 * Half transparent, so that the figure's colour shines through; sticker must therefore put them
 * after the figure.
 */
const cheeks =
  '<g fill="#ff8f8a" opacity=".5"><circle cx="88" cy="116" r="7"/><circle cx="152" cy="116" r="7"/></g>';

/**
 * Later shapes cover earlier ones. The body starts at y = 54 and ends at 162, so it hides the ends
 * of the handle, which reach down to 58, and the upper part of the wheels, which span 155 to 173.
 */
const suitcase = (colour: string) => `
  <path d="M98 58V34q0-8 8-8h28q8 0 8 8v24" fill="none" stroke="#7b8794" stroke-width="8"/>
  <g fill="#3b4754"><circle cx="88" cy="164" r="9"/><circle cx="152" cy="164" r="9"/></g>
  <rect x="64" y="54" width="112" height="108" rx="22" fill="${colour}"/>
  <path d="M64 76q0-22 22-22h68q22 0 22 22" fill="#fff" opacity=".22"/>
  <path d="M76 144h88" stroke="#000" stroke-opacity=".14" stroke-width="5" stroke-linecap="round"/>`;

/**
 * The tail and ears come before the body, which covers their inner ends. The same colour fills all
 * three; the belly and whiskers lie on top.
 */
const cat = (colour: string) => `
  <path d="M170 158c26 4 34-26 18-36" fill="none" stroke="${colour}" stroke-width="13" stroke-linecap="round"/>
  <path d="M72 88l-6-44 32 20zM168 88l6-44-32 20z" fill="${colour}"/>
  <path d="M76 74l-3-18 14 9zM164 74l3-18-14 9z" fill="#ffb3ad"/>
  <path d="M66 108c0-32 22-50 54-50s54 18 54 50c0 38-14 60-54 60s-54-22-54-60z" fill="${colour}"/>
  <ellipse cx="120" cy="150" rx="28" ry="17" fill="#fff" opacity=".75"/>
  <path d="M70 112l-22-5M70 120l-22 4M170 112l22-5M170 120l22 4" stroke="#3b2f3a" stroke-width="3" stroke-linecap="round"/>`;

/**
 * Extras keep mainly to the upper right corner, clear of the face and of the caption at the
 * bottom.
 */
const around = {
  plane:
    '<path d="M176 40l34-14c7-2 9 5 3 8l-30 16 4 14-6 2-10-12-14 6-4-4 8-12-9-10 6-4z" fill="#42a6da"/>',
  sun: '<circle cx="196" cy="44" r="16" fill="#ffc53d"/><path d="M196 16v7M196 65v7M168 44h7M217 44h7M176 24l5 5M211 59l5 5M216 24l-5 5M181 59l-5 5" stroke="#ffc53d" stroke-width="5" stroke-linecap="round"/>',
  hearts:
    '<g fill="#f2637e"><path d="M198 56c-20-13-13-25-5-25 4 0 5 4 5 5 0-1 1-5 5-5 8 0 15 12-5 25z"/><path d="M44 74c-14-9-9-18-4-18 3 0 4 3 4 4 0-1 1-4 4-4 5 0 10 9-4 18z"/></g>',
  zzz: '<text x="180" y="62" font-size="34" font-weight="800" fill="#7b8fd0">Z</text><text x="204" y="38" font-size="22" font-weight="800" fill="#7b8fd0">z</text>',
  ok: '<circle cx="198" cy="48" r="21" fill="#3fb27f"/><path d="M188 48l7 8 13-15" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"/>',
  question: '<text x="184" y="72" font-size="54" font-weight="800" fill="#f0883a">?</text>',
  money:
    '<circle cx="198" cy="48" r="21" fill="#ffc53d"/><text x="198" y="58" font-size="28" font-weight="800" text-anchor="middle" fill="#a86400">¥</text>',
  none: '',
};
type Extra = keyof typeof around;

/**
 * The order of rows is the order within the pack. The tuple type is needed: without it the first
 * two entries would widen to string and could not index moods and around.
 */
const suitcases: [Mood, Extra, string, string][] = [
  ['happy', 'plane', '出发啦', '#ffb84d'],
  ['laugh', 'sun', '假期愉快', '#ff8a73'],
  ['wink', 'ok', '安排好了', '#5cc3a1'],
  ['happy', 'none', '您好', '#6db3f2'],
  ['love', 'hearts', '爱了爱了', '#f7a1b5'],
  ['surprised', 'question', '航班几点', '#b79cf0'],
  ['cry', 'none', '不想上班', '#8fb7d9'],
  ['sleepy', 'zzz', '时差没倒', '#93a4c9'],
  ['laugh', 'money', '真划算', '#ffcf5a'],
  ['happy', 'ok', '收到', '#7ccf7f'],
  ['wink', 'hearts', '谢谢您', '#ff9eb0'],
  ['angry', 'none', '又延误', '#f27c6b'],
];
const cats: [Mood, Extra, string, string][] = [
  ['happy', 'none', '在吗', '#f3a64b'],
  ['laugh', 'none', '哈哈哈', '#f3a64b'],
  ['love', 'hearts', '喜欢', '#a9b2c3'],
  ['cry', 'none', '呜呜', '#a9b2c3'],
  ['sleepy', 'zzz', '晚安', '#8f8b9e'],
  ['surprised', 'none', '真的吗', '#f3a64b'],
  ['wink', 'ok', '没问题', '#d8b08c'],
  ['angry', 'question', '怎么回事', '#d8b08c'],
];

/**
 * Takes the figure first, so that the function it returns can go straight to map. The order of
 * painting is figure, cheeks, mood, extra, caption; a face placed before its figure would vanish
 * under it. The caption's white outline is painted before its fill, so about 4 of its 8 units show
 * outside the letters. Texts go in unescaped, so a caption must not contain an ampersand or an
 * opening angle bracket.
 */
const sticker =
  (figure: (colour: string) => string) =>
  ([mood, extra, caption, colour]: [Mood, Extra, string, string]) =>
    `<svg xmlns="http://www.w3.org/2000/svg" width="240" height="240" viewBox="0 0 240 240" font-family="'Noto Sans CJK SC', sans-serif">
    ${figure(colour)}${cheeks}${moods[mood]}${around[extra]}
    <text x="120" y="220" font-size="36" font-weight="800" text-anchor="middle" fill="#3b2f3a" stroke="#fff" stroke-width="8" stroke-linejoin="round" paint-order="stroke">${caption}</text>
  </svg>`;

/** The two packs of pictures that people send in place of words, in the order of the panel. */
export const packs = { travel: suitcases.map(sticker(suitcase)), cat: cats.map(sticker(cat)) };
