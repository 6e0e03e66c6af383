import type { RefObject } from 'react';
import type { View } from 'react-native';
import type { Point } from './zoom';

export type OnWheel = (delta: number, at: Point) => void;

/** A phone has no mouse wheel. */
export const useWheel = (_view: RefObject<View | null>, _onWheel: OnWheel) => undefined;
