import type { Hotel } from './catalogue';
import { FULL_HOUSE, HOUSE_WITH_TROUBLE } from './houses';

/** What happens to a room when somebody wants it. */
type Fate = 'dearer' | 'gone' | 'lost';

export interface Room {
  /** Part of the code of its rates. */
  code: string;
  name: string;
  /** The kind of its picture. */
  picture: string;
  /** Square metres, and the beds that stand in it. */
  size: number;
  beds: string;
  sleeps: number;
  /** What it costs, compared with the cheapest one. */
  share: number;
  fate?: Fate;
}

/** By the hotel's stars. Two-star hotels have four kinds of room, others five or six. */
const table = {
  simple: `
K 标准大床房 king 18 一张1.5米大床 2 1
T 标准双床房 twin 20 两张1.2米单人床 2 1.06
D 三人房 family 24 一张大床和一张单人床 3 1.3
F 家庭房 family 30 两张大床 4 1.55`,
  usual: `
K 高级大床房 king 24 一张1.8米大床 2 1
T 高级双床房 twin 26 两张1.2米单人床 2 1.03
KD 豪华大床房 king 32 一张2米大床 2 1.22
F 家庭房 family 38 一张大床和一张小床 4 1.48
S 双卧套房 suite 62 两张大床和一张沙发床 6 2.15`,
  grand: `
K 高级大床房 king 30 一张1.8米大床 2 1
T 高级双床房 twin 32 两张1.35米单人床 2 1.03
KD 豪华大床房 king 38 一张2米大床 2 1.24
TD 豪华双床房 twin 40 两张1.35米单人床 2 1.28
F 家庭房 family 46 一张大床和一张小床 4 1.52
S 双卧套房 suite 78 两张大床和一张沙发床 6 2.2`,
};

const read = (lines: string) =>
  lines
    .trim()
    .split('\n')
    .map((line): Room => {
      const [code = '', name = '', picture = '', size, beds = '', sleeps, share] = line.split(' ');
      return {
        code,
        name,
        picture,
        size: Number(size),
        beds,
        sleeps: Number(sleeps),
        share: Number(share),
      };
    });
const rooms = { simple: read(table.simple), usual: read(table.usual), grand: read(table.grand) };

const fates: Record<string, Fate> = { KD: 'dearer', TD: 'gone', F: 'lost' };

/** So that people can see how it looks: in one house of every city some rooms are always in trouble. */
const withTrouble = rooms.grand.map((room) => ({ ...room, fate: fates[room.code] }));

export function roomsOf({ Star, house }: Hotel) {
  if (house.index === HOUSE_WITH_TROUBLE) return withTrouble;
  return rooms[Star > 3 ? 'grand' : Star > 2 ? 'usual' : 'simple'];
}

export const isFull = ({ house }: Hotel) => house.index === FULL_HOUSE;
