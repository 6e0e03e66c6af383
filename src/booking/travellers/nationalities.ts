import type { NationalityItem } from '@/net/services/NationalityInfo';

/** Those that a word names: by their code, or by their name in Chinese or English. */
export function findNationalities(list: readonly NationalityItem[], word: string) {
  if (!word.trim()) return list;
  const upper = word.toUpperCase();
  return list.filter(
    ({ Code, CName, EName }) =>
      Code.includes(upper) || CName.includes(word) || EName.toUpperCase().includes(upper),
  );
}
