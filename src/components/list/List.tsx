/*
 * Stacks a header, a body of rows and a footer, and leaves out whichever is empty. Header and
 * footer both go through drawEdge, and isEmpty decides for all three.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '@/platform/Text';
import { ListItem } from './ListItem';
import { listStyles, type ListStyles } from './styles';

type Edge = ReactNode | (() => ReactNode);

export interface ListProps {
  renderHeader?: Edge;
  renderHeaderStyle?: StyleProp<TextStyle>;
  renderFooter?: Edge;
  bottomLine?: boolean;
  style?: StyleProp<ViewStyle>;
  styles?: ListStyles;
  children?: ReactNode;
}

/**
 * Looks into nested arrays, so [undefined, [false]] is empty, and so is []. 0 and '' count as
 * empty too; an element counts as a row even if it draws nothing.
 */
const isEmpty = (rows: ReactNode): boolean => (Array.isArray(rows) ? rows.every(isEmpty) : !rows);

function drawEdge(edge: Edge, style: StyleProp<TextStyle>) {
  // A function is called during each render, so what it returns may follow the caller's state.
  const content = typeof edge === 'function' ? edge() : edge;
  if (isEmpty(content)) return null;
  // Only a bare string gets the text style; other content brings its own.
  return (
    <View>{typeof content === 'string' ? <Text style={style}>{content}</Text> : content}</View>
  );
}

/** Rows on white between hairlines, with a text above and below. */
export function List({ styles = listStyles, bottomLine = true, children, ...props }: ListProps) {
  return (
    <View style={props.style}>
      {drawEdge(props.renderHeader, [styles.header, props.renderHeaderStyle])}
      {!isEmpty(children) && (
        <View style={styles.body}>
          {children}
          {bottomLine && <View style={styles.bottomLine} />}
        </View>
      )}
      {drawEdge(props.renderFooter, styles.footer)}
    </View>
  );
}

List.Item = ListItem;
