/*
 * Heads the conversation list with a row for system notices, whose count and latest text come from
 * the Knowledge service. They load with the row and again when the user comes back to the page.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { useLoading } from '@/components/load/Loading';
import { COLORS } from '@/components/theme';
import { useReturn } from '@/navigation';
import { bookingUser } from '@/net/bookingUser';
import { Knowledge } from '@/net/services/Knowledge';
import { ConversationListCell } from './ConversationListCell';

/**
 * The account is read at each call, so a reload asks for whoever is the user by then. The function
 * stands outside the component, which gives useLoading the same one at each render.
 */
function getMsgCount(signal: AbortSignal) {
  const RecipientUserCode = bookingUser()?.Account;
  return Knowledge.getMsgCount({ RecipientUserCode, BusinessTypeID: 109, MsgTypeID: 13 }, signal);
}

/** Above the conversations: what the agency tells of orders in approval. */
export const ConversationHeader = observer(({ onPress }: { onPress: () => void }) => {
  const count = useLoading(getMsgCount);
  // Some have been read there.
  useReturn(() => void count.reloadBelow());
  // Until there is an answer both are undefined, and the row shows its name without a text below.
  const { MsgTotalCount, MsgCountInfos } = count.result?.Result ?? {};
  return (
    <ConversationListCell
      picture={
        <View style={styles.picture}>
          <Icon icon="0xe611" size={26} color="#fff" />
        </View>
      }
      name="系统通知"
      latest={MsgCountInfos?.[0]?.LastestContent}
      unread={MsgTotalCount}
      onPress={onPress}
    />
  );
});

const styles = StyleSheet.create({
  picture: {
    width: 42,
    height: 42,
    borderRadius: 3,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.primary,
  },
});
