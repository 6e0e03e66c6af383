/*
 * Shows one picker row for the seat preference above a submit bar, bound to a form that outlives
 * the page. The bar gets a text and no handler, so pressing it hands nothing on from here.
 */
import { StyleSheet, View } from 'react-native';
import { SubmitBar } from '@/booking/common/show/BottomBar';
import { Form } from '@/components/form';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { ListItem } from '@/components/list';
import { Picker } from '@/components/picker';
import { locale } from '@/i18n/locale';
import { samples } from './samples';

/**
 * Made once when the module loads, so each opening of the page works on this same form.
 */
const { getField } = new Form();

/** A sketch of where a traveller says how he likes to sit. No order leads to it yet. */
export function SeatPreferencePage({ navigator }: HostProps) {
  // One text serves as the field's name, the picker's title and its single choice, so the field's
  // name changes with the language.
  const title = locale.booking_seating_preference;
  return (
    <HostScreen title={locale.booking_seat_preference} navigator={navigator}>
      <View style={styles.rows}>
        <Picker
          {...getField([title])}
          title={title}
          cols={1}
          data={[{ label: title, value: title }]}
        >
          <ListItem {...getField()}>{`${samples.myName}(${locale.adult})`}</ListItem>
        </Picker>
      </View>
      <SubmitBar text={locale.booking_determine} />
    </HostScreen>
  );
}

/**
 * The rows fill the height and hold the bar at the bottom.
 */
const styles = StyleSheet.create({ rows: { flex: 1 } });
