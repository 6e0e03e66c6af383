/*
 * Checks the rules of the course pages: which neighbours are recommended, how lesson times read,
 * what a search in the outline keeps, and how missing data is shown. Courses and categories are
 * built by the same readers that the app uses, so raw gaps such as null go through them as well.
 */
import { render, screen } from '@testing-library/react-native';
import { Loading } from '@/components/load/Loading';
import { Chapters, lessonTime } from './Chapters';
import { CourseInfo } from './CourseInfo';
import { othersThan } from './CourseListStore';
import { CourseRow } from './CourseRows';
import { matching } from './outline';
import { readCategory, readCourse, type Course } from './records';

/**
 * The IDs run from 0 to count - 1, so an ID is also the place in the list.
 */
const courses = (count: number) =>
  Array.from({ length: count }, (_, index) => readCourse({ ID: index })!);

// For 10 and 2, the first five are 0 to 4, and without 2 four remain. For 10 and 7, nothing drops
// out of the five, so the last cut removes 4.
test.each([
  [1, 0, []],
  [3, 1, [0, 2]],
  [10, 2, [0, 1, 3, 4]],
  [10, 7, [0, 1, 2, 3]],
])('of %i courses, number %i is shown beside %j', (count, opened, others) => {
  expect(othersThan(opened, courses(count)).map(({ ID }) => ID)).toEqual(others);
});

// Minutes do not turn into hours: 3725 is 62 times 60 and 5 more.
test.each([
  [5, '0:05'],
  [60, '1:00'],
  [125, '2:05'],
  [3725, '62:05'],
])('a lesson of %i seconds takes %s', (seconds, text) => {
  expect(lessonTime(seconds)).toBe(text);
});

// The first category matches by its name and the second by one title, yet both keep every course.
// The fourth matches although its courses are null.
test('the outline keeps what is about a word, with all its courses', () => {
  const category = (ID: number, Name: string, ...titles: string[]) =>
    readCategory({ Lable: { ID, Name }, Courses: titles.map((Title) => ({ ID, Title })) })!;
  const outline = [
    category(1, '签证', '材料'),
    category(2, '日本', '日本签证', '关西'),
    category(3, '酒店', '房型'),
    readCategory({ Lable: { ID: 4, Name: '签证新规' }, Courses: null })!,
  ];
  expect(matching(outline, '签证')).toEqual([outline[0], outline[1], outline[3]]);
  expect(matching(outline, '')).toEqual(outline);
});

// The title appears twice, in the row and in the details. Views is a text here and so counts as
// unknown. The second chapter is still number 2 after one without a title.
test('what is not known of a course leaves its place empty', () => {
  const ignore = () => undefined;
  const show = (course: Course) =>
    render(
      <>
        <CourseRow course={course} onPress={ignore} />
        <CourseInfo
          course={course}
          recommended={new Loading<readonly Course[]>(() => Promise.resolve([]), [])}
          onKeep={ignore}
          onMore={ignore}
          onCourse={ignore}
        />
        <Chapters chapters={course.Chapters} onLesson={ignore} />
      </>,
    );
  const chapters = [{ Title: null }, { Title: '入门', Videos: [{}] }];
  show(readCourse({ ID: 1, Title: '签证', Labels: null, Views: '12', Chapters: chapters })!);
  expect(screen.getAllByText('签证')).toHaveLength(2);
  expect(screen.getByText('第2章  入门')).toBeTruthy();
  expect(screen.queryByText(/undefined|null|NaN|次播放|共|已看/)).toBeNull();
});
