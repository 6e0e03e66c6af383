import { hostedList } from '../../net/facade';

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
  title?: string;
  item?: AreaCodeItem;
  offset: number;
  height: number;
}

export function rowsOf(areaList: AreaList): AreaRow[] {
  let offset = 0;
  const place = (height: number) => {
    offset += height;
    return { offset: offset - height, height };
  };
  return Object.entries(areaList).flatMap(([title, items]) => [
    { title, ...place(HEADER_HEIGHT) },
    ...items.map((item) => ({ item, ...place(ROW_HEIGHT) })),
  ]);
}

const asUsed = (item: AreaCodeItem) =>
  item.AreaCode === '86' ? { ...item, AreaCode: '0086' } : item;

/** The lines of the list, or nothing when the host does not have it. */
export async function loadAreaRows() {
  const { ok, list } = await hostedList<AreaList>('/Scripts/getAreaCodes.json');
  if (!ok) return null;
  const sections = Object.entries(list).map(([title, items]) => [title, items.map(asUsed)]);
  return rowsOf(Object.fromEntries(sections) as AreaList);
}
