/*
 * Lists the chapters of a course as rows that open to show their lessons. Each `Chapter` keeps its
 * own open state, so all start closed and several can be open together. A pressed lesson goes up
 * through `onLesson`, and the marks for what was seen are read from the records.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { playTime } from '@/components/player/playTime';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { doublePress } from '@/platform/lastPress';
import { Text } from '@/platform/Text';
import type { CourseChapter, CourseVideo } from './records';

interface Props {
  chapters: readonly CourseChapter[];
  onLesson: (lesson: CourseVideo) => void;
}

/** The lessons of a course, below the heads of their chapters. */
export const Chapters = ({ chapters, onLesson }: Props) => (
  <ScrollView contentContainerStyle={styles.content}>
    <Text role="heading" style={TEXT.heading}>
      课程
    </Text>
    {chapters.map((chapter, index) => (
      <Chapter key={index} number={index + 1} chapter={chapter} onLesson={onLesson} />
    ))}
  </ScrollView>
);

interface ChapterProps extends Pick<Props, 'onLesson'> {
  number: number;
  chapter: CourseChapter;
}

/**
 * The parent keys chapters by index, so the open state belongs to a place in the list: it survives
 * new records in the same order, but does not follow a chapter that moves.
 */
const Chapter = ({ number, chapter: { Title, Videos }, onLesson }: ChapterProps) => {
  const [isOpen, setIsOpen] = useState(false);
  // The second half of a double press would close what the first one opened.
  const [isSecond] = useState(doublePress);
  // `isSecond` is the function that `doublePress` returned. `useState` made it once, so what it
  // remembers of earlier presses lasts across redraws.
  const turn = () => {
    if (!isSecond()) setIsOpen(!isOpen);
  };
  // `every` is true for an empty list, so without the length check a chapter with no lessons would
  // be marked as seen. Lessons count from 1 within their chapter: the second of chapter 3 is
  // "3.2". Only an undefined `Duration` hides the time, so 0 still shows one.
  return (
    <>
      <Press aria-expanded={isOpen} style={styles.row} onPress={turn}>
        <Text numberOfLines={1} style={styles.title}>{`第${number}章  ${Title}`}</Text>
        {Videos.length > 0 && Videos.every(({ IsPlayed }) => IsPlayed) && <Played />}
        <Icon icon={isOpen ? '0xe630' : '0xe634'} size={16} color={COLORS.textLighter} />
      </Press>
      {isOpen &&
        Videos.map((lesson, index) => (
          <Press key={index} style={[styles.row, styles.lesson]} onPress={() => onLesson(lesson)}>
            <View style={styles.texts}>
              <Text style={TEXT.body}>{`${number}.${index + 1} ${lesson.Title}`}</Text>
              {lesson.Duration !== undefined && (
                <Text style={TEXT.note}>{`时长: ${lessonTime(lesson.Duration)}`}</Text>
              )}
            </View>
            {lesson.IsPlayed && <Played />}
          </Press>
        ))}
    </>
  );
};

/** "2:05". */
export const lessonTime = (seconds: number) => playTime(seconds * 1000).replace(/^0/, '');

const Played = () => <Text style={styles.played}>已看</Text>;

/**
 * `minHeight` instead of a fixed height lets a row grow with a lesson title of several lines.
 */
const styles = StyleSheet.create({
  content: { padding: SPACE.m },
  row: {
    minHeight: 48,
    paddingVertical: SPACE.xs,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: COLORS.listBorder,
  },
  title: { ...TEXT.body, flex: 1 },
  lesson: { paddingLeft: SPACE.m },
  texts: { flex: 1 },
  played: { ...TEXT.note, color: COLORS.primary },
});
