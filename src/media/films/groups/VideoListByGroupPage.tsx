/*
 * Lists the films of one group page by page, in a grid that opens a film when it is tapped. The
 * group's kind and number become the question that the list puts to the server.
 */
import { useEffect, useState } from 'react';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { useOpen } from '@/navigation';
import type { AdviserCodes } from '../adviserCodes';
import { FilmGrid } from '../FilmGrid';
import { filmList } from '../filmList';
import type { GroupKind } from './GroupKind';
import { groupQuestion } from './loadGroups';

interface Props extends HostProps, AdviserCodes {
  Type: GroupKind;
  Name: string;
  /** Of the label, the class or the folder. */
  LabelID: number;
}

/** All films of a label, a class or a folder. */
export function VideoListByGroupPage({ navigator, Type, Name, LabelID, LoginUserCode }: Props) {
  // Built once, so that loaded pages survive a new render; a group given later would not be taken
  // up.
  const [list] = useState(() => filmList(() => groupQuestion(Type, LabelID, LoginUserCode)));
  // The void keeps the promise from React, which expects an effect to return a cleanup function or
  // nothing.
  useEffect(() => void list.reload(), [list]);
  const open = useOpen(navigator);
  return (
    <HostScreen title={Name} navigator={navigator}>
      <FilmGrid
        list={list}
        height={200}
        freeWidth={32}
        none="没有更多数据了"
        onPress={(videoDetail) => open('VideoDetailPage', { videoDetail })}
      />
    </HostScreen>
  );
}
