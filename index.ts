/*
 * Loads the screens for their side effects, then fonts, then starts Biz.
 */
import './src/app/screens';
import { Biz } from './src/app/Biz';
import { loadFonts } from './src/platform/fonts';
import { startApp } from './src/platform/start';

loadFonts();
startApp('Biz', Biz);
