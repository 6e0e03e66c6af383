import { useState } from 'react';
import type { IMConversationType, IMNr, IMUserTag } from '../core';
import { HostScreen, useOpen, type HostProps } from './HostScreen';
import { LabelAddEdit } from './views';

interface Props extends HostProps {
  /** An empty text makes a new tag. */
  tagID: number | '';
}

export function LabelEditScreen({ navigator, tagID }: Props) {
  const open = useOpen(navigator);
  const [title, setTitle] = useState('新建标签');
  return (
    <HostScreen title={title} navigator={navigator}>
      <LabelAddEdit
        tagID={tagID}
        navigator={navigator}
        onGetUserTag={({ Name }: IMUserTag) => setTitle(Name)}
        routesContactLabelEditorMembers={() => open('LabelMembersScreen')}
        routesChat={(conversationType: IMConversationType, peer: IMNr) =>
          open('ChatScreen', { conversationType, peer })
        }
      />
    </HostScreen>
  );
}
