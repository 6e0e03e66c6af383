/*
 * Gives example data for the area: the picker's gallery as it is, and the picker's screen
 * properties joined with those of a filled-in certificate form.
 */
import type { AreaExamples } from '@/components/dev/Examples';
import { picker } from './picker';

export const examples: AreaExamples = {
  gallery: picker.gallery,
  properties: {
    ...picker.properties,
    TravelerCertEditPage: {
      Type: 1,
      PassportInfo: {
        Type: 'PP',
        Name: '李静怡',
        FamilyName: 'LI',
        FirstName: 'JINGYI',
        Sex: 0,
        No: 'E00000001',
        Birth: '1990-05-17',
      },
      onSaving: () => undefined,
      Refresh: () => undefined,
    },
  },
};
