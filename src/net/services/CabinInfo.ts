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

  /** Airlines have more classes than these four: one without a name goes by its code, if by nothing else. */
  static getCabinName = (code = '', other = code) =>
    CabinInfo.getCabinList().find(({ value }) => value === code)?.label ?? other;
}
