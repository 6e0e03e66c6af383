/** The screens that load with the first of them. */
export { PosterEntrance } from './PosterEntrance';
export { DailyPosterListPage } from './DailyPosterListPage';
export { PosterDetailPage } from './PosterDetailPage';
export { PosterRecordPage } from './PosterRecordPage';
export { PosterSavedPage } from './PosterSavedPage';
export { PosterTemplatePage } from './PosterTemplatePage';
export { PosterEditPage } from './PosterEditPage';
export { MaterialPickerPage } from './MaterialPickerPage';
export { ArticleTripPickerPage } from './ArticleTripPickerPage';
export { PosterVideoPage } from './films/PosterVideoPage';
