export { EmptyScreen } from './EmptyScreen';
export { Navigator } from './Navigator';
export { Page, usePage } from './Page';
export { kindOf, WEB_VIEW, type NavRoute, type ScreenComponent } from './routes';
export { Scenes } from './Scenes';
export {
  registeredScreens,
  registerScreens,
  screen,
  type ScreenEntry,
  type ScreenName,
} from './screens';
