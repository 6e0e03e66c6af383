/*
 * Draws a picture with a name below it as the heading; the name is white and so needs a dark
 * ground.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, type ImageSourcePropType } from 'react-native';
import { Picture } from '@/platform/Picture';
import { Text } from '@/platform/Text';

interface Props {
  picture: ImageSourcePropType;
  name: string;
  /**
   * Goes to the name, not to the picture, so that a caller can reach the heading.
   */
  ref?: ComponentProps<typeof Text>['ref'];
}

/** Where somebody signs in, over the form. */
export const AppSign = ({ picture, name, ref }: Props) => (
  <>
    <Picture own={picture} style={styles.picture} />
    <Text ref={ref} role="heading" style={styles.name}>
      {name}
    </Text>
  </>
);

const styles = StyleSheet.create({
  picture: { width: 70, height: 70, alignSelf: 'center' },
  name: {
    marginTop: 10,
    marginBottom: 22,
    fontSize: 22,
    lineHeight: 30,
    fontWeight: 'bold',
    color: '#fff',
    textAlign: 'center',
  },
});
