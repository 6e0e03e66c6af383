/**
 * Puts a face together as SVG from short lists of colours and shapes. Nothing is left to chance:
 * the same sex and index give the same picture again. The lists are read in a circle, with steps
 * that differ so that they don't all repeat together. Adding, removing or moving an entry
 * therefore changes faces that people already have.
 */
const skins = ['#f7d3b5', '#f2c39f', '#fbdcc4', '#e8b48c'];
const hairColours = ['#2b2220', '#3a2a24', '#1f2430', '#5a3b28', '#4a4a50'];
const clothes = [
  '#2f7f8f',
  '#e0675c',
  '#4a5fa5',
  '#f0a63c',
  '#5b9a68',
  '#8a6fb5',
  '#33475b',
  '#d9829b',
];
const backgrounds = [
  '#cfe8ef',
  '#fde2cf',
  '#dfe3f7',
  '#fdf0cc',
  '#d8eedd',
  '#eadff5',
  '#e3e9ee',
  '#fbdde6',
];

/**
 * Spans 50 to 110 across and 31 to 108 down, centred on 80. Ears, eyes, mouths and hair are placed
 * by these numbers, so a new head shape means moving them too.
 */
const HEAD = 'M50 66c0-22 12-35 30-35s30 13 30 35c0 24-13 42-30 42S50 90 50 66z';

/** What lies behind the head, and what lies on it. */
type Hair = [behind: string, front: string];
const menHair: Hair[] = [
  ['', 'M47 66c-3-27 9-44 33-44 25 0 36 17 33 44-3-14-8-20-14-22-14 4-30 3-39-3-6 5-11 12-13 25z'],
  ['', 'M48 62c-2-24 10-38 32-38 23 0 34 14 32 38-4-10-8-14-10-22-20-2-32-2-44 0-3 8-6 12-10 22z'],
  [
    '',
    'M46 68c-6-30 12-50 38-48 24 1 34 20 29 46-4-8-7-14-9-22-12 2-22-4-26-10-6 12-20 14-24 18-4 4-6 9-8 16z',
  ],
  ['', 'M49 60c0-20 12-32 31-32s31 12 31 32c-5-8-9-17-31-17s-26 9-31 17z'],
];
/**
 * The first shape is painted before body and head and shows only where it reaches beyond them. The
 * knot of hair in the third stops 0.1 short of a full circle, because SVG draws no arc that ends
 * where it starts.
 */
const womenHair: Hair[] = [
  [
    'M42 64c0-28 16-44 38-44s38 16 38 44c0 26 2 44 6 56-14 6-74 6-88 0 4-12 6-30 6-56z',
    'M50 68c-2-22 8-38 30-38s32 16 30 38c-6-10-10-20-14-25-10 9-30 12-38 12-3 3-6 7-8 13z',
  ],
  [
    'M44 66c0-28 14-46 36-46s36 18 36 46c0 20-4 34-10 38H54c-6-4-10-18-10-38z',
    'M49 64c0-22 10-35 31-35s31 13 31 35c-6-6-9-13-10-18-14 2-30 2-42 0-1 5-4 12-10 18z',
  ],
  [
    'M80 6a15 15 0 1 1-.1 0z',
    'M48 66c-2-26 10-42 32-42s34 16 32 42c-5-12-14-22-32-24-18 2-27 12-32 24z',
  ],
  [
    'M104 30c24 4 30 30 22 60-4 12-14 14-14 2 0-20 2-40-8-62z',
    'M48 66c-3-27 10-43 33-43 24 0 34 17 31 43-4-12-12-20-20-25-12 8-30 10-38 12-3 3-5 7-6 13z',
  ],
];

const mouths = ['M70 89q10 8 20 0', 'M72 90q8 5 16 0', 'M69 88q11 12 22 0z'];
const glasses = `<g fill="none" stroke="#3b3b46" stroke-width="2.4"><circle cx="68" cy="71" r="9"/><circle cx="92" cy="71" r="9"/><path d="M77 70q3-2 6 0"/></g>`;
const collars = [
  '<path d="M66 118l14 16 14-16 8 6-22 30-22-30z" fill="#fff"/>',
  '<path d="M62 116q18 18 36 0l4 6q-22 22-44 0z" fill="#fff" opacity=".85"/>',
  '',
];

/**
 * Goes round the list: index 6 in a list of four gives entry 2. The index must be whole and not
 * negative, and the list not empty, or the result is undefined in spite of the type.
 */
const pick = <T>(list: readonly T[], index: number) => list[index % list.length]!;

/** Somebody who exists nowhere else: another one for each number. */
export function portrait(sex: 'man' | 'woman', index: number) {
  const [behind, hair] = pick(sex === 'man' ? menHair : womenHair, index);
  // Steps of two through five colours reach them all: 0, 2, 4, 1, 3 for men. Women start one
  // further on, so a man and a woman of the same index differ.
  const hairColour = pick(hairColours, index * 2 + (sex === 'man' ? 0 : 1));
  // Skins and hair shapes both number four and would always pair up the same way. The shift moves
  // the skin on by one after every four: index 0 has hair 0 and skin 0, index 4 has hair 0 and
  // skin 1.
  const skin = pick(skins, index + (index >> 2));
  const brows = sex === 'man' ? 3.2 : 2;
  // What comes later covers what came before, hence hair behind, clothes, neck, collar, head,
  // features, front hair and glasses. The view shows 13 to 155 down, and the group sits 8 lower
  // than its numbers say: the knot of hair, whose top is at 6, lands at 14 and just fits, while
  // the shoulders run out of the picture below.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="160" height="160" viewBox="9 13 142 142">
    <rect width="160" height="160" fill="${pick(backgrounds, index * 3 + (index >> 3))}"/>
    <g transform="translate(0 8)">
      <path d="${behind}" fill="${hairColour}"/>
      <path d="M22 160c2-28 20-42 58-42s56 14 58 42z" fill="${pick(clothes, index * 5 + (index >> 2) + (sex === 'man' ? 0 : 3))}"/>
      <path d="M68 98h24v22q-12 13-24 0z" fill="${skin}"/>
      <path d="M68 104q12 10 24 0v6q-12 10-24 0z" opacity=".12"/>
      ${pick(collars, index + (index >> 2))}
      <g fill="${skin}"><circle cx="50" cy="72" r="6.5"/><circle cx="110" cy="72" r="6.5"/><path d="${HEAD}"/></g>
      <g fill="#33272a"><circle cx="68" cy="71" r="3.1"/><circle cx="92" cy="71" r="3.1"/></g>
      <g fill="none" stroke="${hairColour}" stroke-width="${brows}" stroke-linecap="round"><path d="M62 62q6-4 11 0"/><path d="M87 62q6-4 11 0"/></g>
      <path d="M80 74q3 6-1 8" fill="none" stroke="#000" stroke-opacity=".18" stroke-width="2" stroke-linecap="round"/>
      <path d="${pick(mouths, index + (index >> 1))}" fill="${index % 3 === 2 ? '#fff' : 'none'}" stroke="#b5534b" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round"/>
      ${sex === 'woman' ? '<g fill="#f28d85" opacity=".35"><circle cx="60" cy="82" r="5"/><circle cx="100" cy="82" r="5"/></g>' : ''}
      <path d="${hair}" fill="${hairColour}"/>
      ${index % 5 === 3 ? glasses : ''}
    </g>
  </svg>`;
}
