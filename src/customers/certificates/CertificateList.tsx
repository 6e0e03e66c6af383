/*
 * Shows a paged list of travellers as a table with a line for each of their certificates.
 * PagedListView asks for one item per traveller, and Traveller spreads that item into its lines. A
 * tap hands the traveller and the certificate to `onPress`. The heads appear only when there are
 * rows, so an empty list shows just its hint.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { PagedList } from '@/components/load/PagedList';
import { PagedListView } from '@/components/load/PagedListView';
import { PressBox } from '@/components/PressBox';
import { StateView } from '@/components/StateView';
import { COLORS, hasLargeText, SPACE, TEXT, theme } from '@/components/theme';
import { dayOf } from '@/i18n/times';
import type { PassengerCredential, PassengerRecord } from '@/net/services/PassengerInfo';
import { Text } from '@/platform/Text';

/**
 * Both are needed, as the certificate itself doesn't tell the name or the code of its traveller.
 */
type OnPress = (traveller: PassengerRecord, certificate: PassengerCredential) => void;

interface Props {
  list: PagedList<PassengerRecord>;
  onPress: OnPress;
}

/**
 * The count is of travellers, not of lines: one with two certificates counts once but fills two
 * lines. As an observer of its own, it follows `rows` when more are loaded.
 */
const Heads = observer(({ list }: Pick<Props, 'list'>) => (
  <View>
    <Text style={styles.count}>{`上传记录：共${list.rows.length}条`}</Text>
    <View style={[styles.row, styles.heads]}>
      <Text style={[styles.name, styles.head]}>旅客名称</Text>
      <Text style={[styles.number, styles.head]}>证件号码</Text>
      <Text style={[styles.date, styles.head]}>上传时间</Text>
    </View>
  </View>
));

/** One line for each certificate of a traveller. */
const Traveller = ({ traveller, onPress }: { traveller: PassengerRecord; onPress: OnPress }) => {
  const { FullName, OperateDate, Credentials } = traveller;
  // The date belongs to the traveller, so all of his lines show the same one.
  const date = dayOf(OperateDate);
  // Without Credentials nothing is drawn, though the traveller is still counted in the heads. A
  // certificate without a ProofID takes its position as key, which is unique only among the lines
  // of this traveller.
  return Credentials?.map((certificate, place) => (
    <PressBox
      key={certificate.ProofID ?? place}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      onPress={() => onPress(traveller, certificate)}
    >
      <Text isName numberOfLines={2} style={styles.name}>
        {FullName}
      </Text>
      <Text style={styles.number}>{certificate.Number}</Text>
      <Text maxFontSizeMultiplier={1.2} style={styles.date}>
        {date}
      </Text>
    </PressBox>
  ));
};

/** The certificates of the travellers, under the number of these. */
export const CertificateList = observer(({ list, onPress }: Props) => (
  <>
    {list.rows.length > 0 && <Heads list={list} />}
    <PagedListView
      firstRows={15}
      list={list}
      loading="获取我的旅客证件数据中..."
      empty={
        <StateView state="empty" text="还没有旅客证件" hint="点右上角的相机，拍下护照即可录入" />
      }
      keyExtractor={({ PersonCode }) => PersonCode}
      renderItem={({ item }) => <Traveller traveller={item} onPress={onPress} />}
    />
  </>
));

/**
 * Heads and lines share the column styles, which keeps them aligned. Number and date have fixed
 * widths, 228 points together or 258 with large text, and the name takes what is left.
 */
const styles = StyleSheet.create({
  count: { ...TEXT.note, paddingHorizontal: SPACE.m, paddingVertical: SPACE.s },
  row: {
    minHeight: 50,
    paddingHorizontal: SPACE.m,
    paddingVertical: SPACE.xs,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '#fff',
    borderBottomWidth: theme.border.hairline,
    borderBottomColor: COLORS.line,
  },
  pressed: { backgroundColor: theme.color.fillTap },
  heads: { minHeight: 40 },
  head: TEXT.caption,
  // A name of three characters has room beside the rest on the smallest phone.
  name: { ...TEXT.body, flex: 1 },
  number: { ...TEXT.note, width: hasLargeText ? 174 : 150, color: COLORS.textBase },
  date: { ...TEXT.note, width: hasLargeText ? 84 : 78, marginLeft: SPACE.s, textAlign: 'right' },
});
