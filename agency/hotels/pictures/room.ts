import { LAMP } from '../../posters/pictures/buildings';
import { type Light, lights, mix } from '../../posters/pictures/colours';
import { type Point, Scene, shape, times } from '../../posters/pictures/scene';

export type Hour = keyof typeof lights;

/** Where a thing is in a room, in metres: from its middle, above the floor, away from who looks. */
export type Spot = readonly [x: number, y: number, z: number];

const REACH = 860;
const EYE = 1.6;
const HORIZON = 264;

export const scaleAt = (z: number) => REACH / z;

export const seen = ([x, y, z]: Spot): Point => [
  500 + x * scaleAt(z),
  HORIZON + (EYE - y) * scaleAt(z),
];

export const face = (spots: readonly Spot[], fill: string, more = '') =>
  shape(spots.map(seen), fill, more);

/** Something drawn in centimetres around its foot, set upon the floor or as high as given. */
export function stand([x, y, z]: Spot, content: string) {
  const [left, top] = seen([x, y, z]);
  return `<g transform="translate(${left.toFixed(1)} ${top.toFixed(1)}) scale(${(scaleAt(z) / 100).toFixed(4)})">${content}</g>`;
}

/** The light in a room: that of the day, or that of its lamps. */
export function inside(hour: Hour, name: string) {
  const { isNight }: Light = lights[hour];
  const isEvening = isNight ?? (hour === 'dusk' || hour === 'gold');
  const lamp = isNight ? '#f2d3ae' : isEvening ? '#ffe9d0' : '#fffdf8';
  const light: Light = {
    ...lights[hour],
    lamp,
    shade: isNight ? '#2a1d2c' : '#5d4a55',
    haze: isNight ? '#e8b887' : '#fff3e2',
    isNight: isEvening,
  };
  return new Scene(light, name);
}

/** Tosses a coin for how a room is furnished: rooms whose names differ by a letter differ too. */
export function coin(s: Scene) {
  s.random(); // the first number after such names is nearly the same
  return () => s.random() < 0.5;
}

/** Colours from left to right. */
export const across = (s: Scene, from: number, to: number, ...colours: string[]) =>
  s.define(
    (id) =>
      `<linearGradient ${id} gradientUnits="userSpaceOnUse" x1="${from}" x2="${to}" y1="0" y2="0">${colours
        .map((colour, at) => {
          const [paint, opacity = '1'] = colour.split('/');
          return `<stop offset="${at / (colours.length - 1)}" stop-color="${paint}" stop-opacity="${opacity}"/>`;
        })
        .join('')}</linearGradient>`,
  );

/** Light that spreads from a lamp over what is drawn already. */
export const shine = (s: Scene, x: number, y: number, radius: number, strength = 0.75) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${s.glow('#ffd08a', strength * (s.light.isNight ? 1 : 0.45))}" style="mix-blend-mode:screen"/>`;

export const dark = (s: Scene, colour: string, share = 0.4) => mix(colour, s.light.shade, share);

export interface Shell {
  half: number;
  high: number;
  back: number;
  wall: string;
  side: string;
  floor: string;
  ceiling?: string;
  /** Boards run away from who looks; tiles run across too. */
  tiles?: number;
}

const NEAR = 1.1;

/** Walls, ceiling and floor. */
export function shell(s: Scene, room: Shell) {
  const { half, high, back, wall, side, floor, ceiling = '#fbf7f1', tiles } = room;
  const [left, top] = seen([-half, high, back]);
  const [right, low] = seen([half, 0, back]);
  const box = (x: number, y: number, z: number): Spot => [x * half, y * high, z];
  const joints = times(Math.round((half * 2) / (tiles ?? 0.32)) + 1, (at) => {
    const x = -half + at * (tiles ?? 0.32);
    return `M${seen([x, 0, back]).join(' ')}L${seen([x, 0, NEAR]).join(' ')}`;
  });
  const rows = tiles
    ? times(Math.round((back - NEAR) / tiles), (at) => {
        const z = back - at * tiles;
        return `M${seen([-half, 0, z]).join(' ')}L${seen([half, 0, z]).join(' ')}`;
      })
    : '';
  const sides = across(s, 0, left, s.tone(dark(s, side, 0.42)), s.tone(dark(s, side, 0.08)));
  const other = across(s, right, 1000, s.tone(dark(s, side, 0.16)), s.tone(dark(s, side, 0.5)));
  return `${face([box(-1, 1, back), box(1, 1, back), box(1, 1, NEAR), box(-1, 1, NEAR)], s.fade(0, top, s.tone(dark(s, ceiling, 0.3)), s.tone(ceiling)))}
    ${face([box(-1, 0, back), box(1, 0, back), box(1, 0, NEAR), box(-1, 0, NEAR)], s.fade(low, 720, s.tone(floor), s.tone(dark(s, floor, 0.34))))}
    <path d="${joints}${rows}" stroke="${s.tone(dark(s, floor, 0.5))}" stroke-width="1.4" opacity=".32"/>
    ${face([box(-1, 0, back), box(-1, 1, back), box(-1, 1, NEAR), box(-1, 0, NEAR)], sides)}
    ${face([box(1, 0, back), box(1, 1, back), box(1, 1, NEAR), box(1, 0, NEAR)], other)}
    <rect x="${left}" y="${top}" width="${right - left}" height="${low - top}" fill="${s.fade(top, low, s.tone(wall), s.tone(dark(s, wall, 0.14)))}"/>`;
}

/** Hidden light along the wall at the back, and around a raised part of the ceiling. */
export function cove(s: Scene, { half, high, back }: Shell) {
  const [left, top] = seen([-half, high, back]);
  const [right] = seen([half, high, back]);
  const glow = s.fade(top, top + 90, '#ffdca2/.85', '#ffdca2/0');
  const raised: Spot[] = [
    [-half * 0.72, high, back - 0.7],
    [half * 0.72, high, back - 0.7],
    [half * 0.72, high, NEAR],
    [-half * 0.72, high, NEAR],
  ];
  const strength = s.light.isNight ? 0.9 : 0.4;
  return `${face(raised, s.tone('#fffaf2'), `stroke="#ffe2b0" stroke-width="7" stroke-opacity="${strength}"`)}
    <rect x="${left}" y="${top}" width="${right - left}" height="90" fill="${glow}" opacity="${strength}"/>`;
}

/** Wood set upright, side by side. */
export function slats(
  s: Scene,
  back: number,
  from: number,
  to: number,
  high: number,
  colour: string,
) {
  const [left, top] = seen([from, high, back]);
  const [right, low] = seen([to, 0, back]);
  const count = Math.round((right - left) / 9);
  const lines = times(count, (at) => `M${(left + at * 9).toFixed(1)} ${top}V${low}`);
  return `<rect x="${left}" y="${top}" width="${right - left}" height="${low - top}" fill="${s.fade(top, low, s.tone(colour), s.tone(dark(s, colour, 0.25)))}"/><path d="${lines}" stroke="${s.tone(dark(s, colour, 0.6))}" stroke-width="2.2" opacity=".55"/>`;
}

export const bulb = (s: Scene) => (s.light.isNight ? '#fff1cf' : mix(LAMP, '#ffffff', 0.55));
