/*
 * Edits a tag or makes a new one, depending on tagID, and leads on to the choice of members or to
 * a chat.
 */
import { useState } from 'react';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { useOpen } from '@/navigation';
import { LabelAddEdit } from '../components/im';

interface Props extends HostProps {
  /** An empty text makes a new tag. */
  tagID: number | '';
}

export function LabelEditScreen({ navigator, tagID }: Props) {
  const open = useOpen(navigator);
  // Fits a new tag as it stands; for an existing one onGetUserTag puts its Name here.
  const [title, setTitle] = useState('新建标签');
  return (
    <HostScreen title={title} navigator={navigator}>
      <LabelAddEdit
        tagID={tagID}
        navigator={navigator}
        onGetUserTag={({ Name }) => setTitle(Name)}
        routesContactLabelEditorMembers={() => open('LabelMembersScreen')}
        routesChat={(conversationType, peer) => open('ChatScreen', { conversationType, peer })}
      />
    </HostScreen>
  );
}
