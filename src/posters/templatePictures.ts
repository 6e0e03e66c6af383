/*
 * Holds the chooser's pictures in two lists, where a template's position is its number. Gaps are
 * filled with null instead of being left out, so that the entries after them keep their numbers:
 * in Image, six pictures take indexes 0 to 5 and five nulls 6 to 10, which puts poster12.png at
 * 11.
 */
import type { ImageSourcePropType } from 'react-native';

/** What the chooser shows of a template: in the row, and large. */
export interface TemplatePicture {
  small: ImageSourcePropType;
  large: ImageSourcePropType;
}

/**
 * A single picture serves for both sizes. The cast means that the compiler does not check what
 * require returned.
 */
const both = (small: unknown, large = small) => ({ small, large }) as TemplatePicture;

/** By the templates' numbers; those without a picture are not offered. */
export const templatePictures: Record<'Image' | 'Video', readonly (TemplatePicture | null)[]> = {
  Image: [
    both(require('./images/poster1s.png'), require('./images/poster1.png')),
    both(require('./images/poster2s.png'), require('./images/poster2.png')),
    both(require('./images/poster3s.png'), require('./images/poster3.png')),
    both(require('./images/posterByDouYin1.png')),
    both(require('./images/posternew5s.png'), require('./images/posternew5.png')),
    both(require('./images/posternew6s.png'), require('./images/posternew6.png')),
    ...Array<null>(5).fill(null),
    both(require('./images/poster12s.png'), require('./images/poster12.png')),
    both(require('./images/poster13.png')),
    both(require('./images/poster14.png')),
    both(require('./images/poster15.png')),
    both(require('./images/poster16.png')),
    both(require('./images/poster17.png')),
    both(require('./images/poster18.png')),
  ],
  Video: [
    both(require('./images/NewYearBg1.png')),
    both(require('./images/NewYearBg2.png')),
    both(require('./images/NewYearBg3.png')),
    both(require('./images/NewYearBg4.png')),
    both(require('./images/NewYearBg5.png')),
    both(require('./images/NewYearBg6.png')),
  ],
};
