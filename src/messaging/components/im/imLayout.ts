import { startWindow } from '../../../platform/window';
import { pageFramework } from '../../pageFramework';

const NAV_BAR = 44;
const TAB_BAR = 50;

/** Sizes that the messaging views share. */
export const imLayout = {
  /** A length of a design that is 750 wide, in a window of any width. */
  ElementRealPx: (px: number) => Math.trunc((startWindow.width / 750) * px),
  getWindowHeight: (withTabBar = true) =>
    startWindow.height -
    pageFramework.systemInfo.statusBarHeight -
    NAV_BAR -
    (withTabBar ? TAB_BAR : 0),
};
