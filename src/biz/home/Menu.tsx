/*
 * Draws the menu entries it is given as a wrapping grid and reports a tap with the entry itself.
 * Text, icon and colour come from the `menuItems` table, while the caller decides which entries
 * appear and what a tap does. It is an observer, so a change of the locale's texts can redraw it.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/Card';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';
import { badgeOf, menuItems, type MenuEntry } from './menu';

interface Props {
  entries: readonly MenuEntry[];
  /** How much waits for the approver. */
  pending: number;
  onPress: (entry: MenuEntry) => void;
}

/** What an employee can do, three in a row. */
export const Menu = observer(({ entries, pending, onPress }: Props) => (
  <Card style={styles.menu}>
    {entries.map((entry) => {
      // The colour serves twice: plain for the icon, and with `1f` appended as the alpha of the
      // disc behind it, about 12%. `#2f7fd0` becomes `#2f7fd01f`, so table colours must be in
      // six-digit hex form.
      const { text, icon, color } = menuItems[entry];
      // Only the approvals carry a badge. For 0 the text is empty and no badge is drawn; 100 gives
      // `···`.
      const badge = entry === 'approvals' ? badgeOf(pending) : '';
      return (
        <Press key={entry} hitSlop={0} style={styles.entry} onPress={() => onPress(entry)}>
          <View style={[styles.mark, { backgroundColor: `${color}1f` }]}>
            <Icon icon={icon} size={26} color={color} />
          </View>
          <Text style={styles.name}>{locale[text]}</Text>
          {!!badge && (
            <View style={styles.badge}>
              <Text style={styles.count}>{badge}</Text>
            </View>
          )}
        </Press>
      );
    })}
  </Card>
));

const MARK = 50;

/**
 * A third of the width per entry makes six entries two rows; the card has no horizontal padding,
 * so the thirds span it fully.
 */
const styles = StyleSheet.create({
  menu: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 0, paddingVertical: SPACE.xs },
  entry: { width: '33.33%', paddingVertical: SPACE.s, paddingHorizontal: 4, alignItems: 'center' },
  mark: {
    width: MARK,
    height: MARK,
    borderRadius: MARK / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  name: { ...TEXT.note, marginTop: SPACE.xs, color: TEXT.body.color, textAlign: 'center' },
  badge: {
    position: 'absolute',
    top: SPACE.xs,
    left: '50%',
    marginLeft: 12,
    minWidth: 20,
    height: 20,
    paddingHorizontal: 5,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: 1,
    borderColor: '#fff',
    backgroundColor: '#d63a36',
  },
  count: { fontSize: 12, lineHeight: 16, fontWeight: 'bold', color: '#fff' },
});
