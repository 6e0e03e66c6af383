/*
 * Loads the telephone codes of countries and lays them out as rows of known position.
 * `getDistrictAreaCode` fetches the sections and replaces `areaList`; `rows` is derived from that
 * through `rowsOf`, which flattens titles and entries into one list. `status` follows the load.
 */
import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { GuardedCall } from '../../components/GuardedCall';
import type { Page } from '../../navigation';
import { joinAddress } from '../../net/address';
import { settings } from '../../settings';

export interface AreaCodeItem {
  Name: string;
  /** The telephone code; "0086" for China. */
  AreaCode: string;
}

/** Countries and regions by the title of their section. */
type AreaList = Record<string, AreaCodeItem[]>;

export const HEADER_HEIGHT = 29;
export const ROW_HEIGHT = 45;

/** A line of the list: a section's title, or one of its entries. */
export interface AreaRow {
  /**
   * Set on a title's row, as `item` is on an entry's; never both.
   */
  title?: string;
  item?: AreaCodeItem;
  offset: number;
  height: number;
}

export function rowsOf(areaList: AreaList): AreaRow[] {
  let offset = 0;
  // Hands out the next free stretch, so calls must come in the order of the rows. With two entries
  // under the first title, the offsets are 0, 29 and 74, and the next title starts at 119.
  const place = (height: number) => {
    offset += height;
    return { offset: offset - height, height };
  };
  return Object.entries(areaList).flatMap(([title, items]) => [
    { title, ...place(HEADER_HEIGHT) },
    ...items.map((item) => ({ item, ...place(ROW_HEIGHT) })),
  ]);
}

/** Countries and regions with their telephone codes. */
export class AreaCodeStore {
  areaList: AreaList = {};
  status: 'loading' | 'ready' | 'failed' = 'loading';
  private readonly call: GuardedCall;

  constructor(page?: Page | null) {
    this.call = new GuardedCall(page);
    // The list is tracked by reference only: replace it, don't change it in place.
    makeAutoObservable<this, 'call'>(
      this,
      { areaList: observableRef, call: false },
      { autoBind: true },
    );
  }

  get rows() {
    return rowsOf(this.areaList);
  }

  async getDistrictAreaCode() {
    this.status = 'loading';
    const answer = await this.call.run(fetchAreaCodes, { failure: '', limitSeconds: 30 });
    // Code after an `await` needs its own action. Both fields change in one, so no observer sees
    // "ready" with the old list; a failure empties it.
    runInAction(() => {
      this.status = answer ? 'ready' : 'failed';
      this.areaList = answer?.areaList ?? {};
    });
  }
}

async function fetchAreaCodes() {
  const response = await fetch(joinAddress(settings.areaUrl, '/Scripts/getAreaCodes.json'));
  // `JSON.parse` fails on a byte order mark.
  const text = (await response.text()).replaceAll('\uFEFF', '');
  const areaList = JSON.parse(text, (name, value: unknown) =>
    name === 'AreaCode' && value === '86' ? '0086' : value,
  ) as AreaList;
  return response.ok ? { areaList } : null;
}
