/*
 * Shows the courses grouped by category, with a search line above. The whole outline is loaded
 * once, and a search only filters it in memory while rendering. A press on a course opens its
 * detail page, and the button in the title bar leads to the flat list. Until there is a result, a
 * waiting or retry view takes the place of the list.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { useLoading } from '@/components/load/Loading';
import { Waiting } from '@/components/load/Waiting';
import { Press } from '@/components/Press';
import { StateView } from '@/components/StateView';
import { COLORS, FLEXBOX, SPACE, TEXT } from '@/components/theme';
import { useOpen } from '@/navigation';
import type { StaffAccount } from '@/net/records';
import { LongList } from '@/platform/LongList';
import { Text } from '@/platform/Text';
import { SearchLine } from '../SearchLine';
import { fetchOutline, matching } from './outline';
import type { CourseCategory } from './records';

interface Props extends HostProps {
  UserInfo: StaffAccount;
}

/** All courses by what they are about. */
export const CourseOutlinePage = observer(({ UserInfo, navigator }: Props) => {
  // The outline does not depend on the search, so typing sends no request.
  const { result, failure, reload } = useLoading(fetchOutline);
  // An empty word leaves the outline whole, so the page starts with every category.
  const [searchContent, setSearchContent] = useState('');
  const open = useOpen(navigator);
  return (
    <HostScreen
      title="课程大纲"
      rightText="课程列表"
      onRightClick={() => open('CourseListPage', { UserInfo })}
      navigator={navigator}
    >
      <SearchLine onType={setSearchContent} />
      <View style={styles.ground}>
        {result ? (
          <LongList
            data={matching(result, searchContent)}
            search={searchContent}
            keyExtractor={({ Lable }) => `${Lable.ID}`}
            contentContainerStyle={styles.list}
            renderItem={({ item }) => (
              <Category
                category={item}
                onCourse={(CourseID) => open('CourseDetailPage', { UserInfo, CourseID })}
              />
            )}
            ListEmptyComponent={<StateView state="empty" text="暂无数据" />}
          />
        ) : (
          <Waiting
            failure={failure}
            texts={{ loading: '获取课程大纲中...' }}
            onRetry={() => void reload()}
          />
        )}
      </View>
    </HostScreen>
  );
});

interface CategoryProps {
  category: CourseCategory;
  /**
   * Only the ID is passed on. The detail page therefore gets no recommended courses and looks for
   * them itself.
   */
  onCourse: (ID: number) => void;
}

/**
 * Draws what the filter left and does not filter again: a category found by a word shows all its
 * courses. The keys need to be unique within one category only, so a course may stand in several.
 */
const Category = ({ category: { Lable, Courses }, onCourse }: CategoryProps) => (
  <View style={styles.category}>
    <Text role="heading" style={TEXT.heading}>
      {Lable.Name}
    </Text>
    <View style={styles.courses}>
      {Courses.map(({ ID, Title }) => (
        <Press key={ID} style={styles.course} onPress={() => onCourse(ID)}>
          <Text style={styles.title}>{Title}</Text>
        </Press>
      ))}
    </View>
  </View>
);

/**
 * Three tiles fit in a line: on a width of 375 each is 375 / 3 - 20 = 105 wide, and three of them
 * with two gaps of 15 take 345. That leaves 30 for the padding at both sides together. A wider gap
 * or padding may push the third tile to the next line.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: '#fff' },
  list: { paddingBottom: SPACE.m },
  category: { paddingTop: SPACE.m, paddingHorizontal: SPACE.m, gap: SPACE.s },
  courses: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 15, rowGap: 12 },
  course: {
    width: FLEXBOX.width / 3 - 20,
    minHeight: 45,
    paddingHorizontal: 4,
    paddingVertical: SPACE.xs,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: '#f5f5f6',
  },
  // So that seven characters have room in a line.
  title: { ...TEXT.note, color: COLORS.textBase, textAlign: 'center' },
});
