/*
 * Shows the parts of a search screen: a picture header with a form on it, the search history and
 * the passenger counters. One form component serves all the headers and differs in the traveller
 * names alone. Swapping places, the switch for oneself, clearing and counting work on local state;
 * buttons that would lead to another screen do nothing.
 */
import { useState } from 'react';
import { View, type ImageSourcePropType } from 'react-native';
import { Card } from '@/components/Card';
import type { Example } from '@/components/dev/Examples';
import { SPACE } from '@/components/theme';
import { Text } from '@/platform/Text';
import { CountRow } from '../show/CountRow';
import { SearchHeader } from '../show/SearchHeader';
import {
  DAY_TEXT,
  PLACE_TEXT,
  SearchButton,
  SearchHistory,
  SearchRow,
  SwapButton,
  TravellersRow,
} from '../show/SearchRows';

const nothing = () => undefined;

/**
 * The paths are written out because the React Native bundler resolves require calls from literal
 * strings; a path put together from the title wouldn't be found. The keys become the titles of the
 * entries and also select the names in the form.
 */
const headers = {
  机票: require('../show/headers/flights.jpg') as ImageSourcePropType,
  酒店: require('../show/headers/hotels.jpg') as ImageSourcePropType,
  火车票: require('../show/headers/trains.jpg') as ImageSourcePropType,
};

const Places = () => {
  // Swapping reverses a copy, because reverse works in place: React would get the same array back
  // and could skip the redraw.
  const [places, setPlaces] = useState(['广州', '呼和浩特']);
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center' }}>
      <Text style={[PLACE_TEXT, { flex: 1 }]}>{places[0]}</Text>
      <SwapButton onPress={() => setPlaces([...places].reverse())} />
      <Text style={[PLACE_TEXT, { flex: 1, textAlign: 'right' }]}>{places[1]}</Text>
    </View>
  );
};

const Form = ({ names }: { names: string }) => {
  // The row doesn't set a value but reports a press, and the handler flips what is there.
  const [isForMyself, setIsForMyself] = useState(true);
  return (
    <Card style={{ gap: SPACE.xs }}>
      <Places />
      <Text style={DAY_TEXT}>01月21日</Text>
      <TravellersRow
        names={names}
        isForMyself={isForMyself}
        onForMyself={() => setIsForMyself(!isForMyself)}
        onChoose={nothing}
      />
      <SearchRow title="舱位" value="全部舱位" onPress={nothing} />
      <SearchRow
        title="乘客"
        value="9成人8儿童，其中无成人陪伴儿童2位，婴儿1位"
        onPress={nothing}
      />
      <SearchButton onPress={nothing} />
    </Card>
  );
};

/** Clears itself as the screens do. */
const History = () => {
  // Clearing sets an empty list and leaves the component mounted, so it is up to SearchHistory
  // what to show for no texts.
  const [texts, setTexts] = useState([
    '往返 广州-北京 1.21-1.26',
    '单程 广州-上海 1.15',
    '多程 广州-特古西加尔巴-圣佩德罗苏拉 2.3-2.11',
  ]);
  return <SearchHistory texts={texts} onChoose={nothing} onClear={() => setTexts([])} />;
};

const Counts = () => {
  // Stays between 1 and 9: at either end the handler is undefined instead of doing nothing, which
  // lets the row tell that the step is unavailable. At 1 there is no way down, at 9 none up. The
  // row for children is fixed at 0 and has no handler for less.
  const [count, setCount] = useState(1);
  return (
    <View style={{ backgroundColor: '#fff' }}>
      <CountRow
        title="成人"
        ages="12岁以上"
        count={count}
        onLess={count > 1 ? () => setCount(count - 1) : undefined}
        onMore={count < 9 ? () => setCount(count + 1) : undefined}
      />
      <CountRow title="儿童" ages="2-11岁，须有成人陪伴" count={0} onMore={nothing} />
    </View>
  );
};

export const searches: Example[] = [
  ...Object.entries(headers).map(([title, picture]) => ({
    title,
    // Looks the names up by title. 机票 has its own two, while 火车票 is not in the map and so falls
    // through to the five names after "??", which show how a long list fits.
    Example: () => (
      <SearchHeader picture={picture}>
        <Form
          names={
            { 机票: '陈立群、林晓', 酒店: '' }[title] ?? '陈立群、林晓、周以宁、李晓雯、王思远'
          }
        />
      </SearchHeader>
    ),
  })),
  { title: '搜索历史', Example: History },
  { title: '人数', Example: Counts },
];
