import { observer } from 'mobx-react-lite';
import { StyleSheet, View, type TextStyle } from 'react-native';
import { Press } from '../../components/Press';
import { Text } from '../../platform/Text';
import { useEditor } from './EditorContext';
import { WIDTH, type Template } from './templates';
import { TextPlace } from './TextPlace';
import { columnsOf } from './texts';

const UNIT = WIDTH / 301;

const TitleText = observer(() => {
  const { tp1CityText } = useEditor().store.texts;
  if (!tp1CityText) return null;
  return <TextPlace name="tp1CityText" lines={1} style={styles.title} textStyle={texts.title} />;
});

/** Reads from right to left. */
const Description = observer(() => {
  const { store, edit } = useEditor();
  return (
    <Press style={styles.columns} onPress={() => edit('tp2DescriptionText')}>
      {columnsOf(store.texts.tp2DescriptionText).map((column, place) => (
        <Text key={place} style={[texts.column, { color: store.selectSubtitleColor }]}>
          {column}
        </Text>
      ))}
    </Press>
  );
});

const ColumnTexts = observer(() => {
  const { store } = useEditor();
  const { tp2CityText, tp2PriceText } = store.texts;
  const height = store.backgroundHeight;
  return (
    <>
      <View style={[styles.box, { top: (79 / 404) * height }]}>
        {!!tp2CityText && (
          <TextPlace name="tp2CityText" style={styles.vertical} textStyle={texts.vertical} />
        )}
        <Description />
      </View>
      {!!tp2PriceText && (
        <View style={[styles.price, { top: (80 / 101) * height }]}>
          <TextPlace
            name="tp2PriceText"
            lines={1}
            style={styles.priceText}
            textStyle={texts.price}
          />
          <View>
            <Text style={texts.unit}>一人价</Text>
            <Text style={texts.unit}>RMB</Text>
          </View>
        </View>
      )}
    </>
  );
});

const OfferTexts = observer(() => {
  const { tp3CityText, tp3PriceText, tp3DescriptionText } = useEditor().store.texts;
  return (
    <View pointerEvents="box-none" style={styles.offer}>
      {!!tp3CityText && (
        <TextPlace
          name="tp3CityText"
          lines={1}
          style={styles.offerTitle}
          textStyle={texts.offerTitle}
        />
      )}
      {!!tp3PriceText && (
        <View pointerEvents="box-none" style={styles.offerPrice}>
          <View style={styles.offerBox}>
            <Text style={texts.currency}>¥</Text>
            <TextPlace name="tp3PriceText" lines={1} textStyle={texts.offerPrice} />
          </View>
          <Text style={texts.perPerson}>一人价</Text>
        </View>
      )}
      {!!tp3DescriptionText && (
        <TextPlace
          name="tp3DescriptionText"
          style={styles.offerDescription}
          textStyle={texts.offerDescription}
        />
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

const shadow = (color: string, offset: number): TextStyle => ({
  textShadowColor: color,
  textShadowOffset: { width: offset, height: offset },
  textShadowRadius: 1,
});
const RED = '#FC405F';
const MARGIN = 13 * UNIT;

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
  price: {
    position: 'absolute',
    left: 150 * UNIT,
    right: 0,
    flexDirection: 'row',
    alignItems: 'flex-end',
  },
  priceText: { flexShrink: 1, padding: 10, paddingLeft: 0, paddingBottom: 5 },
  offer: { position: 'absolute', left: 0, right: 0, bottom: 0, alignItems: 'flex-start' },
  // A long title may go up to the edge.
  offerTitle: {
    maxWidth: WIDTH - MARGIN,
    margin: MARGIN,
    marginRight: 0,
    padding: 5,
    paddingRight: 0,
  },
  offerPrice: { flexDirection: 'row', alignItems: 'center', margin: MARGIN, marginTop: 0 },
  offerBox: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'baseline',
    paddingHorizontal: 4,
    backgroundColor: 'rgb(206,67,250)',
    boxShadow: '3px 3px 0 red',
  },
  offerDescription: { margin: MARGIN },
});
