/*
 * Fetches the list of nationalities through a cache and picks which of an item's two names to
 * show. The current language decides both the name and the cache entry.
 */
import { locale } from '@/i18n/locale';
import { answerOf } from '../answers';
import { cachedCall, HOUR_MS } from '../cachedCall';
import { serviceCall } from '../facade';

export interface NationalityItem {
  /** Two letters. */
  Code: string;
  CName: string;
  EName: string;
}

/** In the language that the user reads. */
export const nationalityName = ({ CName, EName }: NationalityItem) =>
  locale.lang === 'EN' ? EName : CName;

const getNationality = serviceCall<{ NationalityList?: NationalityItem[] }>(
  'BaseDest.GetNationality',
);

export class NationalityInfo {
  /**
   * The key is built at each call, so after a change of language another entry is used, such as
   * `NationalityEN`.
   */
  static getList = (signal?: AbortSignal) =>
    cachedCall(() => getNationality({}, signal), {
      key: `Nationality${locale.lang}`,
      lifetimeMs: 8 * HOUR_MS,
      worthSaving: (reply) => reply?.NationalityList,
    });
}

/** For `Loading`: nothing when the server has none. */
export const loadNationalities = async (signal: AbortSignal) =>
  (await answerOf(() => NationalityInfo.getList(signal))).NationalityList ?? null;
