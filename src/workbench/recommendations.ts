import { observable, runInAction } from 'mobx';
import { storage } from '@/globals';
import { workItems } from './items';

/** For the whole run: a Workbench that is built afresh begins as the last one ended. */
const wanted = observable({ openPush: true });

/** The adviser may have said otherwise meanwhile, on the tab "我的". */
export async function toShowPushInfo() {
  const openPush = await storage.load<boolean>({ key: 'OPENPUSH' }).catch(() => wanted.openPush);
  runInAction(() => (wanted.openPush = openPush));
}

export const shownWorkItems = () =>
  workItems.filter(({ isRecommendation }) => wanted.openPush || !isRecommendation);
