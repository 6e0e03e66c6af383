import { hostedList } from '@/net/facade';

export interface AreaCodeItem {
  Name: string;
  /** The telephone code; "0086" for China. */
  AreaCode: string;
}

/** Countries and regions by the title of their section. */
type AreaList = Record<string, AreaCodeItem[]>;

const asUsed = (item: AreaCodeItem) =>
  item.AreaCode === '86' ? { ...item, AreaCode: '0086' } : item;

/** The sections one after the other, each below its title; nothing when the host has no list. */
export async function loadAreaCodes() {
  const { ok, list } = await hostedList<AreaList>('/Scripts/getAreaCodes.json');
  if (!ok) return null;
  return Object.entries(list).flatMap(([title, items]) => [title, ...items.map(asUsed)]);
}
