/*
 * Lists the sources of a QR code as buttons in a sheet whose visibility lives in the PosterCode
 * store, so whoever holds that store can open it. The component keeps no state of its own: a press
 * closes the sheet and then runs the source's `choose`, while a touch on the free room of the
 * panel closes it without a choice.
 */
import { observer } from 'mobx-react-lite';
import { Pressable, StyleSheet } from 'react-native';
import { Press } from '@/components/Press';
import { Sheet } from '@/components/sheet/Sheet';
import { COLORS, FLEXBOX, SPACE } from '@/components/theme';
import { Text } from '@/platform/Text';
import type { PosterCode } from './PosterCode';
import type { CodeSource } from './useCodeSources';

const TITLE = '选择生成二维码的方式';

interface Props {
  code: PosterCode;
  sources: readonly CodeSource[];
}

/** Asks where the QR code shall come from. */
export const CodeSheet = observer(({ code, sources }: Props) => (
  <Sheet
    visible={code.showActionSheet}
    onClose={code.closeSheet}
    title={TITLE}
    shadeColor="rgba(51,51,51,0.7)"
    panelStyle={styles.panel}
  >
    {/* What lies between the buttons is as dark as what lies above them. */}
    <Pressable accessible={false} tabIndex={-1} style={styles.list} onPress={code.closeSheet}>
      <Text role="heading" style={styles.title}>
        {TITLE}
      </Text>
      {sources.map(({ title, choose }) => (
        <Press
          key={title}
          style={styles.source}
          onPress={() => {
            // Closed first, because a source may go on to the album, an alert or another page, and
            // the sheet should not count as open behind them.
            code.closeSheet();
            choose();
          }}
        >
          <Text style={styles.text}>{title}</Text>
        </Press>
      ))}
    </Pressable>
  </Sheet>
));

const styles = StyleSheet.create({
  panel: { backgroundColor: 'transparent' },
  list: { alignItems: 'center' },
  title: { marginBottom: SPACE.m, fontSize: 16, color: '#fff' },
  source: {
    width: FLEXBOX.width - 40,
    height: 44,
    marginBottom: SPACE.s,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: '#fff',
  },
  text: { fontSize: 16, color: COLORS.textBase },
});
