/*
 * Shows messaging's widgets with sample content in one scroll view, to be tried by hand. Two
 * pieces of state drive them, the chosen tab and the overlay that is open; buttons open an
 * overlay, and the overlays' callbacks close it.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { FLEXBOX } from '@/components/theme';
import { log } from '@/platform/log';
import { Text } from '@/platform/Text';
import { settings } from '@/settings';
import {
  AntResult,
  AtActivityIndicator,
  AtModal,
  AtSearchBar,
  Badge,
  Popup,
  TabButton,
} from '../../components';
import { scaled } from '../../components/kitStyles';

const tabTitles = ['服务过的', '销售过的', '最近联系'];

/** The widgets of messaging, one below the other. */
export function KitPage() {
  // The index into tabTitles. TabButton gets it as a prop and reports a new one through onClick,
  // so the choice lives here.
  const [current, setCurrent] = useState(0);
  // One value instead of two flags: popup and modal can't both be open, and undefined means
  // neither.
  const [opened, setOpened] = useState<'popup' | 'modal'>();
  // Serves both overlays without asking which is open, since at most one is.
  const close = () => setOpened(undefined);
  return (
    <ScrollView tabIndex={0}>
      <AtActivityIndicator />
      <AntResult
        imgUrl={settings.logoPictureUrl}
        title="验证成功"
        message="所提交内容已成功完成验证"
        top={40}
        style={styles.result}
      >
        <Text>我是子元素 children</Text>
      </AntResult>
      <AntResult noData />
      <TabButton tabTitles={tabTitles} current={current} onClick={setCurrent} />
      <Button onClick={() => setOpened('popup')}>popup</Button>
      <Popup visible={opened === 'popup'} height={FLEXBOX.height / 2} onClose={close}>
        <Text>popup内容，自带 scollView</Text>
      </Popup>
      <AtSearchBar />
      <Button onClick={() => setOpened('modal')}>modal</Button>
      <AtModal
        isOpened={opened === 'modal'}
        title="标题"
        cancelText="取消"
        confirmText="确认"
        inputValue="自定义input"
        onClose={close}
        onCancel={close}
        onConfirm={(text) => {
          log.debug(text);
          // The modal's visibility is this page's state, so confirming has to reset it just as
          // cancelling does.
          close();
        }}
      />
      <Badge text="34" style={styles.badge} textViewStyle={styles.count}>
        <View style={styles.face}>
          <Text>头像徽章</Text>
        </View>
      </Badge>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  result: { paddingLeft: 20 },
  badge: { alignSelf: 'flex-start', margin: 20 },
  count: { top: -8, right: -4 },
  face: { width: scaled(40), height: scaled(40), backgroundColor: 'red' },
});
