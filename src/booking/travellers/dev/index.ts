/*
 * Gathers the examples under gallery headings and the sample props by page name; on a repeated
 * name the later entry wins.
 */
import type { AreaExamples } from '@/components/dev/Examples';
import { addOnPages, addOns } from './addOns';
import { editorPages, editors } from './editors';
import { entries } from './entries';
import { passengerPages, passengers } from './passengers';

export const examples: AreaExamples = {
  gallery: { 旅客: passengers, 编辑旅客: editors, 保险签证现金券: addOns, 地址抬头分享: entries },
  properties: {
    ...addOnPages,
    ...passengerPages,
    ...editorPages,
    CertIssueCountryPicker: { info: {} },
  },
};
