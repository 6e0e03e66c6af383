/*
 * Draws what is written on the background in one of three kinds: a single title, vertical columns
 * with a price, or an offer stacked at the lower edge. The texts come from the store, and an empty
 * one is left out together with its place, except for the description in columns, whose box stays.
 * A `TextPlace` and the `Written` inside it must name the same slot. Templates choose the kind by
 * the keys of `pictureTexts`.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View, type TextStyle } from 'react-native';
import { Text } from '@/platform/Text';
import { useEditor } from './EditorContext';
import { WIDTH, type Template } from './templates';
import { TextPlace, Written } from './TextPlace';
import { columnsOf } from './texts';

/**
 * One of 301 parts of the poster's width. Measures multiplied by it grow with WIDTH, while the
 * font sizes below are fixed points.
 */
const UNIT = WIDTH / 301;

const TitleText = observer(() => {
  if (!useEditor().store.texts.tp1CityText) return null;
  return (
    <TextPlace name="tp1CityText" style={styles.title}>
      <Written name="tp1CityText" lines={1} textStyle={texts.title} />
    </TextPlace>
  );
});

/** Reads from right to left. */
const Description = observer(() => {
  // `columnsOf` cuts the text into columns, each drawn as a `Text` of its own. The place's
  // `row-reverse` puts the first one at the right, and `flexWrap` moves columns that find no room
  // to a further line.
  const { tp2DescriptionText } = useEditor().store.texts;
  const { selectSubtitleColor: color } = useEditor().store;
  return (
    <TextPlace name="tp2DescriptionText" style={styles.columns}>
      {columnsOf(tp2DescriptionText).map((column, place) => (
        <Text key={place} style={[texts.column, { color }]}>
          {column}
        </Text>
      ))}
    </TextPlace>
  );
});

const ColumnTexts = observer(() => {
  // Both tops are shares of the background's height, so they move with it: at a height of 404 the
  // box begins at 79 and the price at 320. The box's own height depends on WIDTH alone.
  const { texts: written, backgroundHeight: height } = useEditor().store;
  return (
    <>
      <View style={[styles.box, { top: (79 / 404) * height }]}>
        {!!written.tp2CityText && (
          <TextPlace name="tp2CityText" style={styles.vertical}>
            <Written name="tp2CityText" textStyle={texts.vertical} />
          </TextPlace>
        )}
        <Description />
      </View>
      {!!written.tp2PriceText && (
        <TextPlace name="tp2PriceText" style={[styles.price, { top: (80 / 101) * height }]}>
          <View style={styles.priceText}>
            <Written name="tp2PriceText" lines={1} textStyle={texts.price} />
          </View>
          <View>
            <Text style={texts.unit}>一人价</Text>
            <Text style={texts.unit}>RMB</Text>
          </View>
        </TextPlace>
      )}
    </>
  );
});

/**
 * The container spans the whole width, and `box-none` keeps it from taking touches beside the
 * texts, which then reach the area that chooses the background. As it hangs on the lower edge, the
 * texts above a missing one move down.
 */
const OfferTexts = observer(() => {
  const { tp3CityText, tp3PriceText, tp3DescriptionText } = useEditor().store.texts;
  return (
    <View pointerEvents="box-none" style={styles.offer}>
      {!!tp3CityText && (
        <TextPlace name="tp3CityText" style={styles.offerTitle}>
          <Written name="tp3CityText" lines={1} textStyle={texts.offerTitle} />
        </TextPlace>
      )}
      {!!tp3PriceText && (
        <TextPlace name="tp3PriceText" style={styles.offerPrice}>
          <View style={styles.offerBox}>
            <Text style={texts.currency}>¥</Text>
            <Written name="tp3PriceText" lines={1} textStyle={texts.offerPrice} />
          </View>
          <Text style={texts.perPerson}>一人价</Text>
        </TextPlace>
      )}
      {!!tp3DescriptionText && (
        <TextPlace name="tp3DescriptionText" style={styles.offerDescription}>
          <Written name="tp3DescriptionText" textStyle={texts.offerDescription} />
        </TextPlace>
      )}
    </View>
  );
});

/** What the adviser writes on the background, by the kind that a template names. */
export const pictureTexts = {
  title: TitleText,
  columns: ColumnTexts,
  offer: OfferTexts,
} satisfies Record<NonNullable<Template['texts']>, unknown>;

/**
 * The offset goes equally to the right and down: `shadow('#000', 3)` lies 3 points beside and 3
 * below the letters.
 */
const shadow = (color: string, offset: number): TextStyle => ({
  textShadowColor: color,
  textShadowOffset: { width: offset, height: offset },
  textShadowRadius: 1,
});
const RED = '#FC405F';
/**
 * Distance of the column box from the right edge, and the padding around the texts of an offer.
 */
const MARGIN = 13 * UNIT;

/**
 * `column` has no color of its own, because `Description` adds the one chosen in the store.
 */
const texts = StyleSheet.create({
  title: { fontSize: 36, lineHeight: 46, fontWeight: 'bold', ...shadow('#000', 3) },
  vertical: { fontSize: 20, lineHeight: 24, fontWeight: 'bold', textAlign: 'center' },
  column: { fontSize: 14, lineHeight: 18, textAlign: 'center' },
  price: {
    fontSize: 24,
    lineHeight: 30,
    fontWeight: 'bold',
    fontStyle: 'italic',
    color: '#fff',
    ...shadow(RED, 2),
  },
  unit: { fontSize: 9, lineHeight: 11, color: '#fff', ...shadow(RED, 1) },
  offerTitle: { fontSize: 50, lineHeight: 60, fontWeight: 'bold', ...shadow('#fff', 2) },
  currency: { fontSize: 14, fontWeight: 'bold', color: '#fff' },
  offerPrice: { fontSize: 20, lineHeight: 26, fontWeight: 'bold', color: '#fff' },
  perPerson: { fontSize: 16, fontWeight: 'bold', color: '#fff', ...shadow('#000', 3) },
  offerDescription: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', ...shadow('#000', 3) },
});

/**
 * The price hangs on the right edge and is at least 151 of the 301 parts wide, so a short one
 * begins 150 parts from the left. A longer one grows leftwards up to WIDTH. `flexShrink` on
 * `priceText` and `offerBox` makes the figure give way before the label beside it is pushed out.
 */
const styles = StyleSheet.create({
  title: { position: 'absolute', left: 20, bottom: 20, maxWidth: WIDTH - 40, padding: 5 },
  box: {
    position: 'absolute',
    right: MARGIN,
    width: 128 * UNIT,
    height: 261 * UNIT,
    flexDirection: 'row-reverse',
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
  vertical: { padding: 11 * UNIT },
  columns: { flex: 1, padding: 10, flexDirection: 'row-reverse', flexWrap: 'wrap' },
  // A long price begins further to the left: cut, it would be another price.
  price: {
    position: 'absolute',
    right: 0,
    minWidth: WIDTH - 150 * UNIT,
    maxWidth: WIDTH,
    flexDirection: 'row',
    alignItems: 'flex-end',
  },
  priceText: { flexShrink: 1, padding: 10, paddingLeft: 0, paddingBottom: 5 },
  offer: { position: 'absolute', left: 0, right: 0, bottom: 0, alignItems: 'flex-start' },
  // Free room around the texts is theirs to touch. A long title may go up to the edge.
  offerTitle: {
    maxWidth: WIDTH,
    padding: MARGIN + 5,
    paddingRight: 0,
  },
  offerPrice: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: MARGIN,
    paddingTop: 0,
  },
  offerBox: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'baseline',
    paddingHorizontal: 4,
    backgroundColor: 'rgb(206,67,250)',
    boxShadow: '3px 3px 0 red',
  },
  offerDescription: { padding: MARGIN },
});
