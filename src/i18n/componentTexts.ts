import { observableTexts } from './observableTexts';
import { components } from './tables/components';

const current = observableTexts(components.zh_CN);

/** The part of `locale` that is there before all the other texts have come. */
export const componentTexts = current.texts;

/** For `setLocale` alone. */
export const setComponentTexts = current.merge;
