import { locale } from '@/i18n/locale';

/** A cabin class of flights by its code. */
export interface CabinOption {
  value: string;
  label: string;
}

export class CabinInfo {
  /** A list of the caller's own, who may add to it. */
  static getCabinList = (): CabinOption[] => [
    { value: 'Y', label: locale.economyClass },
    { value: 'P', label: locale.highEeconomyClass },
    { value: 'C', label: locale.businessClass },
    { value: 'F', label: locale.firstClass },
  ];

  /** Airlines have more classes than these four: any other is a better economy class, unless told. */
  static getCabinName = (code?: string, other = locale.highEeconomyClass) =>
    CabinInfo.getCabinList().find(({ value }) => value === code)?.label ?? other;
}
