import type { ComponentType } from 'react';

/** What a screen may tell about itself; read before it is created. */
export interface ScreenMarkers {
  /** The screen's kind: "CustomWebView" handles the back key itself. */
  getType?: () => string;
  /** The colour behind the scene, seen outside the safe area. */
  unsafeAreaViewOptions?: { backgroundColor: string };
}

export type ScreenComponent<Props = any> = ComponentType<Props> & ScreenMarkers;

/** What a screen is pushed with. The record identifies the scene: hand the found one to `popToRoute`. */
export interface NavRoute {
  name?: string;
  component: ScreenComponent;
  passProps?: object;
  /** "Bottom" slides up from below; "noScroll" has no swipe-back gesture. */
  type?: 'Bottom' | 'noScroll';
  /** Takes over the back key while the route is on top. */
  goback?: () => void;
  title?: string;
}

/** What whoever opens a screen has to give it: the navigator comes by itself. */
export type Given<Props> = Omit<Props, 'navigator'>;

/** A route whose properties are those that its screen asks for. */
export type RouteTo<Props> = Omit<NavRoute, 'component' | 'passProps'> & {
  component: ScreenComponent<Props>;
} & (object extends Given<Props> ? { passProps?: Given<Props> } : { passProps: Given<Props> });

export const WEB_VIEW = 'CustomWebView';

/** The kind marker, held by the component or, in older screens, among its default properties. */
export function kindOf(component: ScreenComponent): string | undefined {
  const { defaultProps } = component as { defaultProps?: ScreenMarkers };
  return (defaultProps?.getType ?? component.getType)?.();
}

export const backgroundOf = (component: ScreenComponent) =>
  component.unsafeAreaViewOptions?.backgroundColor ?? '#fff';

export interface SceneMotion {
  from: 'bottom' | 'right';
  swipeBack: boolean;
}

export function motionOf({ type, component }: NavRoute): SceneMotion {
  if (type === 'Bottom') return { from: 'bottom', swipeBack: false };
  const still = type === 'noScroll' || kindOf(component) === WEB_VIEW;
  return { from: 'right', swipeBack: !still };
}
