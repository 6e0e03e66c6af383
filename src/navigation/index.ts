export { EmptyScreen } from './EmptyScreen';
export { Navigator } from './Navigator';
export { Page, usePage } from './Page';
export {
  kindOf,
  WEB_VIEW,
  type Given,
  type NavRoute,
  type RouteTo,
  type ScreenComponent,
} from './routes';
export { Scenes } from './Scenes';
export {
  areaScreens,
  prepareScreen,
  registeredScreens,
  registerScreens,
  screen,
  ScreenGuard,
  type ScreenEntry,
  type ScreenName,
  type ScreenProps,
} from './screens';
export { useHeading } from './useHeading';
export { useOpen } from './useOpen';
export { useReturn } from './useReturn';
