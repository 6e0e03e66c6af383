import { StyleSheet, View } from 'react-native';
import { NavBar } from '../../components/NavBar';
import { COLORS } from '../../components/theme';
import { screen, type Navigator } from '../../navigation';
import { ChatList } from '../components/im';

/** Where the adviser sees who has written. */
export const ChatListScreen = ({ navigator }: { navigator: Navigator }) => (
  <View style={styles.page}>
    <NavBar
      title="Zimmo"
      leftText=" "
      navigator={navigator}
      rightIcon="0xe66a"
      onRightClick={() => navigator.push({ component: screen('ContactsScreen') })}
    />
    <ChatList
      routesChat={(conversationType, peer) =>
        navigator.push({
          component: screen('ChatScreen'),
          passProps: { conversationType, peer },
        })
      }
    />
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: COLORS.containerBg } });
