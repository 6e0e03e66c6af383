/*
 * Draws a fixed page of a search bar, tabs and one sample contact, whose tap opens the demo
 * profile.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';
import { pageFramework } from '@/messaging/pageFramework';
import { AtSearchBar, TabButton } from '../..';
import { ContactItem } from './ContactItem';

const tabTitles = ['全部', '我的好友', '客户', '群组', '同事'];

/** Stands in for the search for new friends, which the server does not offer yet. */
export function FriendAdd() {
  // Kept here because `TabButton` is told which tab is current and reports a tap through
  // `onClick`. The row below is the same under each tab.
  const [current, setCurrent] = useState(0);
  return (
    <View style={styles.page}>
      <AtSearchBar actionName="取消" />
      <TabButton tabTitles={tabTitles} current={current} onClick={setCurrent} />
      <ScrollView>
        <Text style={styles.heading}>好友</Text>
        <ContactItem
          conversationType="C2C"
          title="我的名字"
          extraText="查看"
          arrow
          onClick={() => pageFramework.open('/pages/demo/friend-detail')}
        />
      </ScrollView>
    </View>
  );
}

/**
 * The heading takes the shared note style first, so the padding and line height after it win.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  heading: { ...TEXT.note, paddingHorizontal: 10, lineHeight: 28 },
});
