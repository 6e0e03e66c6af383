/*
 * Shows a centred spinner with an optional caption below it. With a caption the spinner is hidden
 * from screen readers, so that the text alone speaks for the status.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/components/theme';
import { Spinner } from '@/platform/Spinner';
import { Text } from '@/platform/Text';
import { pageFramework } from '../../pageFramework';
import { resolveClassStyles, scaled, type ClassList } from '../kitStyles';

interface Props {
  /** The caption below. */
  content?: string;
  /** Design lengths. */
  size?: number;
  /**
   * Space above the spinner; 0 counts as not given and becomes 20.
   */
  top?: number;
  /** Further entries of `activityIndicatorStyles`. */
  className?: ClassList;
}

/**
 * Taken from the object once, at load: it is called without `pageFramework` as `this`, and a
 * function assigned there later would not be used here.
 */
const { pxTransform } = pageFramework;

/** Something is under way: a spinner in the middle of the line. */
export const AtActivityIndicator = ({ content, size = 40, top = 0, className }: Props) => (
  <View
    role="status"
    style={[
      resolveClassStyles(['at-activity-indicator', className], activityIndicatorStyles),
      { paddingTop: pxTransform(top || 20) },
    ]}
  >
    <Spinner aria-hidden={!!content} size={pxTransform(size)} color={COLORS.primary} />
    {!!content && (
      <Text style={activityIndicatorStyles['at-activity-indicator__content']}>{content}</Text>
    )}
  </View>
);

/**
 * May stand below the component, since it is read only when that renders.
 */
const activityIndicatorStyles = StyleSheet.create({
  'at-activity-indicator': { alignItems: 'center', justifyContent: 'center' },
  'at-activity-indicator__content': {
    marginTop: 6,
    fontSize: scaled(14),
    lineHeight: scaled(20),
    color: COLORS.textSecondary,
  },
});
