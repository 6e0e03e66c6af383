/*
 * Draws two outdoor views as SVG text: a pool in its deck, and a balcony with two chairs and a
 * table. Both start a Scene from the light of the hour and the name, pick one of three backgrounds
 * by kind, and join their pieces from far to near, because SVG paints later shapes over earlier
 * ones. The same Scene runs through the drawing helpers for colours, gradients and filters, and
 * goes to framed together with the finished text.
 */
import { halo, skyline } from '../../posters/pictures/buildings';
import { lights, mix } from '../../posters/pictures/colours';
import { FOLIAGE, firs, leaves, palm } from '../../posters/pictures/nature';
import { hedge } from '../../posters/pictures/parts';
import {
  type Point,
  Scene,
  at,
  hills,
  mountains,
  shape,
  sky,
  times,
  water,
} from '../../posters/pictures/scene';
import type { Outside } from './buildings';
import { framed, lamp, loungers } from './fronts';

/** A shape of clear water with its rim and the light on its floor. */
function basin(s: Scene, rim: readonly Point[], colours: readonly [string, string]) {
  // The upper and lower ends of the rim set the span of the colour fade, the box of the light net
  // and the middle of the glow. The pool's rim gives 78 and 330, so the glow sits at y 204.
  const [top, low] = [Math.min(...rim.map(([, y]) => y)), Math.max(...rim.map(([, y]) => y))];
  // Clipping uses just the outline, so the black fill does not show.
  const clip = s.define((id) => `<clipPath ${id}>${shape(rim, '#000')}</clipPath>`);
  // Noise becomes thin white lines: the matrix sets red, green and blue to 1 and alpha to 1.15 - 9
  // × red, so only noise below about 0.128 leaves a mark. The lower frequency across than down
  // stretches the net sideways, as water seen at a slant.
  const net = s.filter(
    `<feTurbulence type="turbulence" baseFrequency=".008 .034" numOctaves="2" seed="8"/><feColorMatrix values="0 0 0 0 1 0 0 0 0 1 0 0 0 0 1 -9 0 0 0 1.15"/><feComposite in2="SourceGraphic" operator="in"/>`,
    'x="0" y="0" width="1" height="1"',
  );
  const box = `x="-20" y="${top}" width="1040" height="${low - top}"`;
  // The rim's stroke is 22 wide and centred on the outline. The water painted next covers its
  // inner half, which leaves 11 units of edge around the pool.
  return `${shape(rim, s.tone('#f6efe2'), `stroke="${s.tone('#f6efe2')}" stroke-width="22" stroke-linejoin="round"`)}
    ${shape(rim, s.fade(top, low, ...colours))}<g clip-path="${clip}"><rect ${box} fill="#fff" filter="${net}" opacity="${s.light.isNight ? 0.22 : 0.5}"/>${halo(s, 500, (top + low) / 2, 420, '#8ff0ee', 0.6)}</g>`;
}

/** A pool whose far edge seems to end in what lies behind it. */
export function pool(name: string, { hour, accent }: Outside, kind: 'sea' | 'city' | 'garden') {
  const s = new Scene(lights[hour], name);
  // Each background is a function, so just the chosen one draws into the scene.
  const far = {
    sea: () =>
      water(s, sky(s, 'some') + hills(s, '-20 -60, 160 -120, 330 -70, 480 0', '#4f8a78', 0.3), {
        mirror: 0.35,
        waves: 12,
      }),
    city: () =>
      sky(s) +
      skyline(s, -20, 1020, 330, 0.45) +
      skyline(s, -20, 1020, 190, 0.2) +
      hedge(s, -8, 26, FOLIAGE.green),
    garden: () =>
      sky(s, 'some') +
      hills(s, '-20 -150, 250 -230, 520 -140, 800 -240, 1020 -150', '#5f9a80', 0.35) +
      hedge(s, -30, 50, FOLIAGE.green),
  }[kind]();
  // Joints between the planks move apart towards the viewer: row 1 lies at 62 + 2.1 + 6 = 70.1 and
  // row 5 at 62 + 52.5 + 30 = 144.5.
  const deck = `<path d="M-20 34H1020V320H-20z" fill="${s.fade(34, 300, s.tone('#e4cfae'), s.tone('#b8946c'))}"/><path d="${times(12, (row) => `M-20 ${62 + row * row * 2.1 + row * 6}h1040`)}" stroke="${s.tone('#8a6a4c')}" stroke-width="1.6" opacity=".35"/>`;
  const clear: [string, string] = s.light.isNight ? ['#3fa8b8', '#14607f'] : ['#8fe6e2', '#27a6bd'];
  // The basin's left and lower sides lie past the edges of the deck, so its far and right sides
  // are the ones that show against the planks. The farther loungers come before the larger, nearer
  // ones.
  return framed(
    s,
    far +
      deck +
      basin(
        s,
        [
          [-40, 78],
          [690, 78],
          [860, 330],
          [-40, 330],
        ],
        [s.tone(clear[0]), s.tone(clear[1])],
      ) +
      loungers(s, 726, 96, 0.86, accent) +
      loungers(s, 836, 186, 1.2, accent) +
      palm(s, 60, 66, 400, 0.1) +
      palm(s, 965, 110, 470, -0.16) +
      (s.light.isNight ? lamp(s, 640, 66, 0.8) : ''),
    440,
  );
}

/** What a guest sees from the balcony, with a table for two. */
export function balcony(
  name: string,
  { hour, wall, accent }: Outside,
  kind: 'sea' | 'city' | 'peaks',
) {
  const s = new Scene(lights[hour], name);
  const far = {
    sea: () =>
      water(s, sky(s, 'many') + hills(s, '520 0, 690 -80, 850 -130, 1020 -90', '#5d8a7c', 0.25), {
        mirror: 0.4,
        waves: 14,
      }),
    // Unlike the city behind the pool, this one stands over water that mirrors it.
    city: () =>
      water(s, sky(s) + skyline(s, -20, 1020, 300, 0.5) + skyline(s, -20, 1020, 170, 0.2), {
        mirror: 0.6,
      }),
    peaks: () =>
      water(
        s,
        sky(s) +
          mountains(
            s,
            '-20 -150, 160 -310, 290 -210, 470 -420, 600 -260, 760 -360, 1020 -200',
            '#64809a',
            { distance: 0.15, snow: 0.55 },
          ) +
          firs(s, '-20 0, 500 -14, 1020 0', 70, '#3f6a5c', 0.1),
        { mirror: 0.75 },
      ),
  }[kind]();
  const rail = s.tone('#5a4a44');
  // A turn of -1 flips the chair about its own foot, because the scaling sits inside the placed
  // group. Chairs at 270 and 730 with opposite turns therefore face each other evenly around the
  // table at 500.
  const chair = (x: number, turn: number) =>
    at(
      x,
      222,
      1.5,
      `<g transform="scale(${turn} 1)"><ellipse rx="54" ry="7" fill="#1f1a20" opacity=".3"/><path d="M-34 0l8-52M34 0l-6-52M-46-52l-10-62" stroke="${s.tone('#8a6548')}" stroke-width="6" stroke-linecap="round"/><path d="M-58-118q-6-9 4-10t16 8l14 60H-44z" fill="${s.tone(accent)}"/><path d="M-46-64h78q9 0 9 8t-9 8h-76q-9 0-9-8t7-8z" fill="${s.tone(mix(accent, '#ffffff', 0.2))}"/></g>`,
    );
  // Floor, glass and rail come first, then the chairs, then the table. The strip of wall at the
  // left follows so that it covers the end of the rail, and the leaves lie over that wall.
  return framed(
    s,
    `${far}<rect x="-20" y="176" width="1040" height="160" fill="${s.fade(176, 300, s.tone(wall), s.tone(mix(wall, s.light.shade, 0.4)))}"/>
    <rect x="-20" y="44" width="1040" height="136" fill="#fff" opacity=".13"/><path d="M-20 44h1040" stroke="${rail}" stroke-width="11"/><path d="M-20 178h1040M168 44v134M500 44v134M832 44v134" stroke="${rail}" stroke-width="5"/>
    ${chair(270, 1)}${chair(730, -1)}${at(500, 226, 1.5, `<ellipse rx="44" ry="6" fill="#1f1a20" opacity=".3"/><path d="M-3-70h6V0h-6zM-24-1h48" stroke="${rail}" stroke-width="3" fill="${rail}"/><ellipse cy="-70" rx="52" ry="9" fill="${s.tone('#fffaf2')}"/><path d="M-28-84h17q0 12-8 12t-9-12z" fill="${s.tone('#ffffff')}" stroke="${s.tone('#d8cabb')}" stroke-width="1"/><path d="M14-74v-10q-8-3-8-15h20q0 12-8 15v10z" fill="${s.tone('#f7c98a')}" opacity=".9"/><path d="M-4-72q-4-10 0-18h6q5 8 0 18z" fill="${s.tone('#7fa8a0')}"/><circle cx="-4" cy="-100" r="6" fill="${s.tone('#ef8f8a')}"/><circle cx="6" cy="-104" r="6" fill="${s.tone('#f7c9bd')}"/>`)}
    <path d="M-20-480H70V320H-20z" fill="${s.fade(-480, 300, s.tone(mix(wall, '#ffffff', 0.2)), s.tone(mix(wall, s.light.shade, 0.25)))}"/>${leaves(
      s,
      [
        [20, 176, 56],
        [78, 206, 46],
        [-6, 232, 60],
      ],
      FOLIAGE.fresh,
    )}`,
    430,
  );
}
