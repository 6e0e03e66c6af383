import { locale } from '@/i18n/locale';
import type { SourceTexts } from '@/platform/askSource';

/** Asks for the camera or the album, on pages that speak English, too. */
export const pictureSources = (): SourceTexts => ({
  title: locale.select,
  camera: locale.photograph,
  album: locale.album,
  cancel: locale.cancel,
});
