/*
 * Shows the bars around a result list: titles with a switch, the day bar, scrolling notes,
 * captions and the row of actions at the bottom. The day bar and the switches keep state and
 * respond to presses, while the other entries are fixed and their handlers do nothing.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { View } from 'react-native';
import { ActionTabBar } from '@/components/bars';
import type { Example } from '@/components/dev/Examples';
import { NavBar } from '@/components/NavBar';
import { dayText } from '@/i18n/times';
import {
  BarSwitch,
  BESIDE_SWITCH,
  DateBar,
  ListCaption,
  NoteLine,
  RouteTitle,
} from '../show/ListBars';
import { StillSearching } from '../show/StillSearching';

const nothing = () => undefined;
const bars = { gap: 10 };

const FIRST_DAY = '2027-01-21';

const Days = () => {
  const [day, setDay] = useState(FIRST_DAY);
  // Returns a handler instead of moving at once, so move(1) can be passed straight to a button.
  // From 2027-01-21 it leads to the 22nd, and the way back opens. That check compares strings, so
  // dayText has to give the same year-first, zero-padded form as FIRST_DAY.
  const move = (days: number) => () => setDay(dayText(dayjs(day).add(days, 'day')));
  return (
    <DateBar
      day={day}
      hasBefore={day > FIRST_DAY}
      onBefore={move(-1)}
      onAfter={move(1)}
      onChoose={nothing}
    />
  );
};

const Switches = () => {
  // Both bars share this value, so switching one switches the other. The third bar has no switch
  // and leaves out the style meant for titles beside one.
  const [chosen, setChosen] = useState(0);
  return (
    <View style={bars}>
      {[
        ['广州', '伦敦'],
        ['圣佩德罗苏拉', '特古西加尔巴'],
      ].map(([from, to]) => (
        <NavBar
          key={from}
          titleStyle={BESIDE_SWITCH}
          title={<RouteTitle from={from!} to={to!} leg="去程" />}
          rightView={<BarSwitch titles={['未含', '含税']} chosen={chosen} onChoose={setChosen} />}
        />
      ))}
      <NavBar title={<RouteTitle from="圣佩德罗苏拉" to="特古西加尔巴" leg="第3程" />} />
    </View>
  );
};

const policy =
  '您正在为陈立群、林晓进行差旅预订 最高舱位限制：经济舱；航班价格前后60分钟内是最低价';

export const lists: Example[] = [
  { title: '标题，可以带切换', Example: Switches },
  { title: '日期栏：第一天不能再往前', Example: Days },
  {
    title: '滚动的一行：差旅政策、公告、短的、点开别的页面',
    // The notes range from a policy longer than a phone is wide to a few words. The last alone has
    // a press handler.
    Example: () => (
      <View style={bars}>
        <NoteLine icon="0xe69c" text={policy} />
        <NoteLine
          icon="0xf001"
          label="紧急公告："
          text="伦敦地铁1月21日起罢工三天，往返机场请预留时间"
          ground="#fefcec"
        />
        <NoteLine icon="0xe69c" text="没有差旅政策" />
        <NoteLine icon="0xe70f" text="全程1对1专人服务" ground="#fff" onPress={nothing} />
      </View>
    ),
  },
  {
    title: '列表中间的一行；还在搜索',
    // The fixed height gives the searching indicator a bounded space below the two captions.
    Example: () => (
      <View style={{ height: 120 }}>
        <ListCaption>系统推荐的最佳选择航班</ListCaption>
        <ListCaption>请选择 回程</ListCaption>
        <StillSearching text="加载中..." />
      </View>
    ),
  },
  {
    title: '列表的底部栏',
    // The active tab is a constant and the actions do nothing, so pressing them leaves this bar's
    // props as they are.
    Example: () => (
      <ActionTabBar
        activeTab={2}
        actions={[
          { icon: '0xe675', title: '筛选', onPress: nothing, aloneActiveTab: true },
          { icon: '0xe670', title: '从晚到早', onPress: nothing },
          { icon: '0xe681', title: '从低到高', onPress: nothing },
          { icon: '0xe682', title: '直飞优先', onPress: nothing },
        ]}
      />
    ),
  },
];
