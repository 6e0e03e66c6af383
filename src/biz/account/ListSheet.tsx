/*
 * Offers rows to choose from in a bottom sheet. It keeps no choice itself: presses go to the
 * caller, who passes back the marked row and the visibility. With onTake the rows act as radio
 * buttons and the header gets an ok; without it they are plain buttons.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { PlainRow } from '@/components/PlainRow';
import { Sheet } from '@/components/sheet/Sheet';
import { SheetHeader } from '@/components/sheet/SheetHeader';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { LongList } from '@/platform/LongList';
import { Text } from '@/platform/Text';

export interface SheetRow {
  /**
   * Must be unique within the list: it identifies the row there and decides which one is marked.
   */
  key: string;
  text: string;
}

interface Props<Row extends SheetRow> {
  visible: boolean;
  title: string;
  /**
   * Undefined means not there yet and shows the children; an empty array counts as there.
   */
  rows?: readonly Row[];
  /** Stands there until there are rows. */
  children?: ReactNode;
  onPress: (row: Row) => void;
  onClose: () => void;
  /** Takes the marked row; without it a row is taken when it is pressed. */
  onTake?: () => void;
  /**
   * Only its key is compared, so it need not be the same object as the row in the list.
   */
  marked?: SheetRow;
}

/** One of many, in a sheet. */
export const ListSheet = <Row extends SheetRow>(props: Props<Row>) => {
  const { visible, title, rows, children, onClose, onTake } = props;
  return (
    <Sheet visible={visible} title={title} onClose={onClose}>
      <SheetHeader
        title={title}
        closeText={locale.cancel}
        onClose={onClose}
        action={onTake && locale.ok}
        onAction={onTake}
      />
      <View style={{ height: Math.min((rows?.length ?? Infinity) * ROW_HEIGHT, MOST_HEIGHT) }}>
        {rows ? <Rows {...props} rows={rows} /> : children}
      </View>
    </Sheet>
  );
};

/**
 * A new mark leaves the rows array as it is, so the mark is also passed as extraData to have the
 * list draw its rows again.
 */
const Rows = <Row extends SheetRow>({
  rows,
  marked,
  onPress,
  onTake,
}: Props<Row> & { rows: readonly Row[] }) => (
  <LongList
    data={rows}
    extraData={marked}
    keyExtractor={({ key }) => key}
    renderItem={({ item }) => {
      const isMarked = item.key === marked?.key;
      return (
        <PlainRow
          role={onTake ? 'radio' : 'button'}
          aria-checked={onTake && isMarked}
          style={styles.row}
          onPress={() => onPress(item)}
        >
          <Text numberOfLines={1} style={TEXT.heading}>
            {item.text}
          </Text>
          {isMarked && <Icon icon="0xe676" size={18} color={COLORS.btnBg} style={styles.mark} />}
        </PlainRow>
      );
    }}
  />
);

/**
 * Used for the row's style and for the height of the sheet's body; if the two differed, short
 * lists would be cut off or leave a gap.
 */
const ROW_HEIGHT = 46;
/**
 * Five rows take 5 × 46 = 230 and fit; seven would need 322 and are held to 300. Before there are
 * rows, the count stands at Infinity, so the waiting content gets the full 300.
 */
const MOST_HEIGHT = 300;

const styles = StyleSheet.create({
  row: { height: ROW_HEIGHT, paddingHorizontal: 45, justifyContent: 'center' },
  mark: { position: 'absolute', right: SPACE.m },
});
