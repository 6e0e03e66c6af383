import type { Light } from '../../posters/pictures/colours';
import { firs, FOLIAGE } from '../../posters/pictures/nature';
import { hedge } from '../../posters/pictures/parts';
import { at, clouds, hills, mountains, Scene, water } from '../../posters/pictures/scene';
import { cloudSea, train, wing } from '../../posters/pictures/things';
import { buildings } from './buildings';

const [WIDTH, HEIGHT] = [390, 156];
const TALL = (HEIGHT / WIDTH) * 1000;
/** From the bar down to the horizon, in thousandths of the width. */
const ABOVE = 296;
const LOW = TALL - ABOVE;

/** A morning that begins in the green of the app's bars. */
const morning: Light = {
  sky: ['#159e7d', '#5fbf9d', '#c9e3bd', '#fbe3b4'],
  haze: '#f6e6c4',
  lamp: '#fff8ea',
  shade: '#5f9c94',
  cloud: '#fff6e2',
  water: ['#f3e2b6', '#3fa88e'],
  sun: { x: 800, y: -96, size: 34, colour: '#fffbe6' },
};

const { x, y, size, colour } = morning.sun;

/** Ends in the colour of the page below. */
const mist = (s: Scene) =>
  `<rect y="${LOW - 76}" width="1000" height="80" fill="${s.fade(LOW - 76, LOW, '#f5f5f5/0', '#f5f5f5')}"/>`;

/** The whole sky within the height of a header; its upper edge is the bar's. */
const sky = (s: Scene) =>
  `<rect x="-20" y="${-ABOVE}" width="1040" height="600" fill="${s.fade(-ABOVE + 20, 0, ...morning.sky)}"/>
  <circle cx="${x}" cy="${y}" r="240" fill="${s.glow('#fff6d0', 0.8)}"/><circle cx="${x}" cy="${y}" r="${size}" fill="${colour}"/>${clouds(s, 'some', -ABOVE + 20, -20)}
  <rect x="-20" y="${-ABOVE}" width="1040" height="130" fill="${s.fade(-ABOVE + 10, -ABOVE + 130, morning.sky[0], `${morning.sky[0]}/0`)}"/>`;

const scenes = {
  hotels: (s) =>
    water(
      s,
      sky(s) +
        hills(s, '-20 -60, 150 -120, 330 -70, 560 -130, 800 -50, 1020 -110', '#5fa58c', 0.25) +
        hedge(s, -6, 22, FOLIAGE.green, 0.1) +
        at(470, 0, 0.66, buildings.grand(s, { hour: 'dawn', wall: '#fbf1de', accent: '#e0604c' })),
      { mirror: 0.72 },
    ),
  flights: (s) => sky(s) + cloudSea(s) + at(0, -104, 1, wing(s)),
  trains: (s) =>
    water(
      s,
      sky(s) +
        mountains(
          s,
          '-20 -90, 130 -170, 260 -110, 430 -226, 580 -120, 700 -190, 860 -60, 1020 -110',
          '#5f9a94',
          { distance: 0.2, snow: 0.5 },
        ) +
        firs(s, '-20 0, 400 -12, 1020 -4', 50, '#2f7a66', 0.12) +
        train(s, [-60, -8], [1060, -8], 0.7, 13),
      { mirror: 0.75 },
    ),
} satisfies Record<string, (s: Scene) => string>;

/** What stands over the search forms, by kind: one family, one light, a calm upper edge for the title. */
export const searchHeaders = Object.entries(scenes).map(([name, draw]) => {
  const s = new Scene(morning, `header-${name}`);
  const content = draw(s) + mist(s);
  return {
    name,
    svg: `<svg width="${WIDTH}" height="${HEIGHT}" viewBox="0 ${-ABOVE} 1000 ${TALL}">${s.defs}${content}</svg>`,
  };
});
