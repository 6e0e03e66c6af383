/*
 * Wraps rows in a view styled by class name. `className` is resolved last, so its entries of
 * `listStyles` win over those of 'at-list'.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { resolveClassStyles, type ClassList } from '../kitStyles';
import { listStyles } from './listStyles';

interface Props {
  hasBorder?: boolean;
  className?: ClassList;
  children?: ReactNode;
}

/** Holds rows together. */
export const ImKitList = ({ hasBorder = true, className, children }: Props) => (
  <View
    style={resolveClassStyles(
      ['at-list', !hasBorder && 'at-list--no-border', className],
      listStyles,
    )}
  >
    {children}
  </View>
);
