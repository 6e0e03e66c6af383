import { locale } from '@/i18n/locale';

/** 2成人; with a word before it that English does without: 共1间 */
export const counted = (count: number, unit: string, word = '') =>
  locale.lang === 'EN' ? `${count} ${unit}` : `${word}${count}${unit}`;
