/*
 * Shows the bars, tabs, prices, gradients and layout helpers in the states that a page can put
 * them into. Examples that react to taps are components with their own state, and the others are
 * plain functions written into the list. The list at the end pairs each with a title that says
 * what to look for. Texts are chosen long, short or empty on purpose, to show how a control copes
 * with them.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Text } from '@/platform/Text';
import {
  ActionTabBar,
  Flex,
  FormatPirce,
  GradientButton,
  MarqueeText,
  RoundedImageBackground,
  SegmentedTabs,
  TabStrip,
} from '../bars';
import { COLORS } from '../theme';
import type { Example } from './Examples';

/**
 * Long on purpose, so that it has to scroll in a row of a phone's width.
 */
const POLICY =
  '您正在为张三、李四、王五进行差旅预订，对应的差旅政策为：国内机票限经济舱，不高于起飞前后两小时内的最低价';
const noop = () => {};
const panel = { padding: 15, gap: 10, backgroundColor: '#fff' };
const pale = { backgroundColor: '#fefcec' };
/**
 * Without "as const", textAlign would widen to string, which the style types of Text don't accept.
 */
const white = { color: '#fff', textAlign: 'center' } as const;

/**
 * The page holds the state of the bar: activeTab is the place of the chosen sort among the
 * actions, counted from 0, so the numbers set below must match the order of the array. It opens
 * with 2, the price.
 */
const Sorting = () => {
  const [activeTab, setActiveTab] = useState(2);
  const [isFiltered, setIsFiltered] = useState(false);
  const [isRising, setIsRising] = useState(true);
  // Each tap turns the direction round, so the first one, with the price already active, changes
  // rising to falling, and the title with it.
  const sortByPrice = () => {
    setActiveTab(2);
    setIsRising(!isRising);
  };
  return (
    <ActionTabBar
      activeTab={activeTab}
      actions={[
        {
          icon: '0xe675',
          title: '筛选',
          aloneActiveTab: isFiltered,
          // Leaves activeTab alone: the filter has a flag of its own and can be on beside any
          // sort.
          onPress: () => setIsFiltered(!isFiltered),
        },
        { icon: '0xe670', title: '从早到晚', onPress: () => setActiveTab(1) },
        { icon: '0xe681', title: isRising ? '从低到高' : '从高到低', onPress: sortByPrice },
        { icon: '0xe648', title: '综合排序', onPress: () => setActiveTab(3) },
      ]}
    />
  );
};

/**
 * A tap on a tab only raises the count, while activeTab changes only by the text below, going 0,
 * 1, 2 and back to 0. That way a switch by the user and one by the page can be tried separately.
 */
const Tabs = () => {
  const [reports, setReports] = useState(0);
  const [activeTab, setActiveTab] = useState(0);
  return (
    <View style={{ gap: 10 }}>
      <SegmentedTabs
        tabNames={['单程', '往返', '多程']}
        activeTab={activeTab}
        onClink={() => setReports(reports + 1)}
      />
      <Text style={{ paddingHorizontal: 15 }} onPress={() => setActiveTab((activeTab + 1) % 3)}>
        已点 {reports} 次。点这里由页面切换
      </Text>
    </View>
  );
};

/**
 * Both strips share one choice, so a tap in either moves the other too. The titles differ much in
 * length, which shows tabs as wide as their titles against tabs of 90 each.
 */
const Strips = () => {
  const [chosen, setChosen] = useState(0);
  const titles = [
    '全部',
    '节日祝福',
    '热门目的地推荐',
    '周末与小长假短途旅行',
    '亲子暑期研学夏令营',
    '海岛度假与潜水',
    '冬季滑雪与温泉',
    '早安',
  ];
  return (
    <View style={{ gap: 10 }}>
      <TabStrip titles={titles} chosen={chosen} onChoose={setChosen} color={COLORS.price} />
      <TabStrip titles={titles} chosen={chosen} onChoose={setChosen} tabWidth={90} />
    </View>
  );
};

const framed = { borderWidth: 1, borderColor: COLORS.primary };

/**
 * The functions in this list are made once, with the module. Made anew during a render, they would
 * be new component types to React, which would mount them again and lose their state.
 */
export const bars: Example[] = [
  { title: '列表底部的操作栏，筛选后圆点常亮', Example: Sorting },
  { title: '标签', Example: Tabs },
  {
    title: '圆角标签',
    // The same control with a frame and filled tab, with a line under the active tab, and with
    // nothing but long names. The transparent border keeps the height equal, as only the colour
    // changes when a tab becomes active.
    Example: () => (
      <View style={panel}>
        <SegmentedTabs
          tabNames={['未含税', '含税']}
          activeTab={1}
          radius={3}
          style={[framed, { height: 40 }]}
          tabStyle={{ alignSelf: 'stretch' }}
          tabActiveStyle={{ backgroundColor: COLORS.primary }}
          textActiveStyle={{ color: '#fff' }}
        />
        <SegmentedTabs
          tabNames={['全部', '未使用', '已使用', '已过期']}
          tabItemStyle={{ height: 44, borderBottomWidth: 2, borderColor: 'transparent' }}
          tabItemActiveStyle={{ borderColor: COLORS.secondary }}
        />
        <SegmentedTabs tabNames={['出行人员所在的组织机构', '企业差旅政策与审批流程']} />
      </View>
    ),
  },
  { title: '可以左右滑动的标签：随标题宽、同样宽', Example: Strips },
  {
    title: '滚动文字：点开全文、短文字、标题旁边',
    // A text too long for the row, one that fits, and one with a line break that shares its row
    // with a title; flexShrink 0 keeps that title from being squeezed by the long text.
    Example: () => (
      <View style={{ gap: 10 }}>
        <MarqueeText alert data={POLICY} bgColor={pale} />
        <MarqueeText data="台风预警" bgColor={pale} />
        <View style={[{ flexDirection: 'row', alignItems: 'center' }, pale]}>
          <Text style={{ flexShrink: 0, color: COLORS.secondary, paddingLeft: 15 }}>
            紧急公告：
          </Text>
          <MarqueeText alert data={`${POLICY}\n${POLICY}`} delay={2000} />
        </View>
      </View>
    ),
  },
  {
    title: '价格',
    // FormatPirce is called as a function and not mounted as an element. The calls cover numbers
    // and strings, arguments left out, empty or null, a string that brings its own sign, and a
    // price of 0 beside one that is undefined.
    Example: () => (
      <Flex wrap="wrap" justify="between" style={panel}>
        {FormatPirce(890)}
        {FormatPirce(890, '', null)}
        {FormatPirce(288, null, null, null, '/人')}
        {FormatPirce('1280.50', '¥', 22, COLORS.primary, '起')}
        {FormatPirce('¥99')}
        {FormatPirce(0)}
        {FormatPirce(undefined)}
      </Flex>
    ),
  },
  {
    title: '渐变按钮与渐变底色',
    Example: () => (
      <View style={panel}>
        <GradientButton onPress={noop} style={{ padding: 12, borderRadius: 24 }}>
          <Text style={white}>开始搜索</Text>
        </GradientButton>
        <GradientButton colors={['#fdd621', '#ffa50b']} style={{ padding: 12, width: 110 }}>
          <Text style={white}>¥ 200</Text>
        </GradientButton>
      </View>
    ),
  },
  {
    title: '弹性布局：两端对齐、按份分配',
    // The larger text in the middle makes the alignment at the top visible. In the second row the
    // frames show how the width is shared out between an item with no number and one with flex 2.
    Example: () => (
      <View style={panel}>
        <Flex justify="between" align="start">
          <Text>左上</Text>
          <Text style={{ fontSize: 30 }}>中间</Text>
          <Text>右上</Text>
        </Flex>
        <Flex>
          <Flex.Item style={framed}>
            <Text>一份</Text>
          </Flex.Item>
          <Flex.Item flex={2} style={framed}>
            <Text>两份</Text>
          </Flex.Item>
        </Flex>
      </View>
    ),
  },
  {
    title: '圆角图片底',
    // The rounded corners are to cut the picture as well, and flex-end puts the text at its lower
    // edge.
    Example: () => (
      <View style={panel}>
        <RoundedImageBackground
          source={require('@/images/launch_bg.png') as number}
          style={{ height: 120, borderRadius: 12, justifyContent: 'flex-end', padding: 10 }}
        >
          <Text>图片上的文字</Text>
        </RoundedImageBackground>
      </View>
    ),
  },
];
