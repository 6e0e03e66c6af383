/*
 * Lays the pages side by side in a scroll view that stops at each one. Every page can be skipped,
 * and the last one also has a start button; both buttons call onEnd, and the component keeps no
 * state of its own.
 */
import { ImageBackground, ScrollView, StyleSheet, type ImageSourcePropType } from 'react-native';
import { Press } from '@/components/Press';
import { COLORS, FLEXBOX } from '@/components/theme';
import { Text } from '@/platform/Text';

/**
 * ID serves as the React key and is compared with LAST.
 */
const pages = [
  { ID: 1, Background: require('@/images/welcome/1.png') as ImageSourcePropType },
  { ID: 2, Background: require('@/images/welcome/2.png') as ImageSourcePropType },
  { ID: 3, Background: require('@/images/welcome/3.png') as ImageSourcePropType },
];
/**
 * Has to equal the ID of the final page: with a fourth page and this still 3, the start button
 * would stay on the third.
 */
const LAST = 3;

/** Three pages that present the app; `onEnd` leads on to the sign-in. */
export const WelcomePager = ({ onEnd }: { onEnd: () => void }) => (
  <ScrollView horizontal pagingEnabled showsHorizontalScrollIndicator={false}>
    {pages.map(({ ID, Background }) => (
      <ImageBackground key={ID} source={Background} style={styles.page}>
        <Press style={styles.skip} onPress={onEnd}>
          <Text style={styles.skipText}>跳过</Text>
        </Press>
        {ID === LAST && (
          <Press style={styles.start} onPress={onEnd}>
            <Text style={styles.startText}>立即体验</Text>
          </Press>
        )}
      </ImageBackground>
    ))}
  </ScrollView>
);

/**
 * Paging stops at multiples of the scroll view's own width, so a page has to be just as wide. Each
 * button's radius is half its height, 24 of 48 and 23 of 46, which rounds the ends fully.
 */
const styles = StyleSheet.create({
  page: { width: FLEXBOX.width, height: '100%' },
  skip: {
    position: 'absolute',
    top: 44,
    right: 16,
    width: 48,
    height: 48,
    borderRadius: 24,
    backgroundColor: 'rgba(0,0,0,0.3)',
    alignItems: 'center',
    justifyContent: 'center',
  },
  skipText: { fontSize: 14, color: '#fff' },
  start: {
    position: 'absolute',
    bottom: 60,
    alignSelf: 'center',
    width: 180,
    height: 46,
    borderRadius: 23,
    backgroundColor: COLORS.primary,
    alignItems: 'center',
    justifyContent: 'center',
  },
  startText: { fontSize: 17, fontWeight: 'bold', color: '#fff' },
});
