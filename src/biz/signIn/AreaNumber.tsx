import { StyleSheet } from 'react-native';
import { HostScreen, type HostProps } from '../../components/HostScreen';
import { PressBox } from '../../components/PressBox';
import { COLORS, SPACE, TEXT, theme } from '../../components/theme';
import { usePage } from '../../navigation';
import { LongList } from '../../platform/LongList';
import { Text } from '../../platform/Text';
import { areaRows } from './areaNumbers';

interface Props extends HostProps {
  /** Takes the calling code that was chosen. */
  getAreaNumber: (code: string) => void;
}

/** Answers where a telephone is registered. */
export const AreaNumber = ({ navigator, getAreaNumber }: Props) => {
  const page = usePage()!;
  const choose = (code: string) => {
    if (!page.onTop) return;
    getAreaNumber(code);
    page.pop();
  };
  return (
    <HostScreen title="选择区号" navigator={navigator}>
      <LongList
        data={areaRows}
        keyExtractor={({ Code }) => Code}
        renderItem={({ item: { Name, AreaCode } }) => (
          <PressBox
            role="button"
            onPress={() => choose(AreaCode)}
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
          >
            <Text style={TEXT.body}>{`${Name} +${AreaCode}`}</Text>
          </PressBox>
        )}
      />
    </HostScreen>
  );
};

const styles = StyleSheet.create({
  row: {
    minHeight: 46,
    justifyContent: 'center',
    paddingHorizontal: SPACE.m,
    backgroundColor: '#fff',
    borderColor: COLORS.listBorder,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  pressed: { backgroundColor: theme.color.fillTap },
});
