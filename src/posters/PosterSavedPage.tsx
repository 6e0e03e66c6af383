/*
 * Confirms that a poster or video was saved and offers what to do next. Both header buttons drop
 * every page above the first, so the finished editing pages can't be returned to from there. After
 * a picture there are two more ways on, a new poster or the records; after a video there is only
 * the message.
 */
import { StyleSheet, View } from 'react-native';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { Icon } from '@/components/Icon';
import { PressBox } from '@/components/PressBox';
import { SPACE, TEXT, theme } from '@/components/theme';
import { useOpen } from '@/navigation';
import { AccountInfo } from '@/net/AccountInfo';
import { Text } from '@/platform/Text';

interface Props extends HostProps {
  /**
   * Left out for a picture, so anything but 'video' gets the picture's message and buttons.
   */
  type?: 'video';
}

/** A poster has been written to the album: what next? */
export function PosterSavedPage({ navigator, type }: Props) {
  const open = useOpen(navigator);
  // Goes to the bottom of the stack and not one page back, which would lead to the page the saving
  // was started from.
  const leave = () => navigator.popToTop();
  // The account is not among the props, so it is read first and the page opens once that has
  // ended.
  const openRecords = async () => {
    // A failed read becomes undefined, so the records page still opens, only without a user code
    // or account, and no rejection is left unhandled.
    const UserInfo = await AccountInfo.getAsyncUserInfo().catch(() => undefined);
    open('PosterRecordPage', { UserCode: UserInfo?.UserCode, UserInfo });
  };
  const isFilm = type === 'video';
  return (
    <HostScreen
      title="保存图片"
      leftIcon="0xe183"
      onLeftClick={leave}
      rightText="工作台"
      onRightClick={leave}
    >
      <View style={styles.block}>
        <View style={styles.message}>
          <View style={styles.mark}>
            <Icon icon="0xe199" size={30} color="#fff" />
          </View>
          <Text style={styles.text}>
            {isFilm ? '视频已保存至手机相册' : '海报已保存至手机相册'}
          </Text>
        </View>
        {!isFilm && (
          <View style={styles.buttons}>
            <Next text="再生成一张" onPress={() => open('PosterTemplatePage', { type: 'Image' })} />
            <Next text="生成记录" onPress={() => void openRecords()} />
          </View>
        )}
      </View>
    </HostScreen>
  );
}

/**
 * A style function is used because the pressed state is known only to the box itself; the pressed
 * colour comes last in the array and so replaces the grey ground.
 */
const Next = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <PressBox style={({ pressed }) => [styles.button, pressed && styles.pressed]} onPress={onPress}>
    <Text style={styles.text}>{text}</Text>
  </PressBox>
);

const styles = StyleSheet.create({
  block: { padding: 30, backgroundColor: '#fff' },
  message: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: SPACE.s },
  mark: {
    width: 46,
    height: 46,
    borderRadius: 23,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#26C281',
  },
  text: { ...TEXT.body, color: '#333333' },
  buttons: { marginTop: 30, flexDirection: 'row', justifyContent: 'center', gap: SPACE.m },
  button: {
    minWidth: 120,
    height: 44,
    paddingHorizontal: SPACE.m,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#eee',
  },
  pressed: { backgroundColor: theme.color.fillTap },
});
