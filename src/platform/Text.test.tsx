/*
 * Checks what reaches the system's text element when the system enlarges letters by 1.3. Line
 * heights are multiplied by that scale again before they are compared, as the toolkit does when it
 * draws.
 */
import { render, screen } from '@testing-library/react-native';
import { PixelRatio, StyleSheet } from 'react-native';
import { PictureTexts, Text } from './Text';

const propsOf = (text: string) =>
  screen.getByText(text).props as { allowFontScaling?: boolean; style: object };

/** The height of a text's lines in points: the toolkit makes what it is given larger. */
const lineOf = (text: string) =>
  StyleSheet.flatten<{ lineHeight?: number }>(propsOf(text).style).lineHeight! *
  PixelRatio.getFontScale();

test("lines stop growing with their letters, and a picture's texts never grow", () => {
  // Both the component and `lineOf` read this scale.
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(1.3);
  const style = { fontSize: 14, lineHeight: 20 };
  render(
    <>
      <Text style={style}>free</Text>
      <Text style={style} maxFontSizeMultiplier={1.1}>
        limited
      </Text>
      <Text style={style} maxFontSizeMultiplier={1.5}>
        within its limit
      </Text>
      <PictureTexts>
        <Text style={style}>on a poster</Text>
      </PictureTexts>
    </>,
  );
  expect(lineOf('free')).toBeCloseTo(26);
  // The limit of 1.1 lies below 1.3, so the style gets 20 * 1.1 / 1.3, about 16.9, which the scale
  // turns into 22. Under a limit of 1.5 the line stays 20 and grows to 26.
  expect(lineOf('limited')).toBeCloseTo(22);
  expect(lineOf('within its limit')).toBeCloseTo(26);
  expect(propsOf('on a poster').allowFontScaling).toBe(false);
  expect(propsOf('free').allowFontScaling).not.toBe(false);
});
