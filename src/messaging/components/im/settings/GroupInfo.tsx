/*
 * Shows a group's name and introduction, and lets the owner change either in a dialog. A tap on a
 * row stores its field in `edited`, which opens `GroupInfoDialog` for that field; closing clears
 * it again.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { COLORS, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';
import type { IMGroup } from '@/messaging/core/records';
import { ImKitList, ImKitListItem } from '../..';
import { GroupInfoDialog, type GroupField } from './GroupInfoDialog';

interface Props {
  group: Partial<IMGroup>;
  /** Whether the user may change it. */
  isOwner: boolean;
}

/** How a group is called and what it is for. */
export const GroupInfo = observer(({ group, isOwner }: Props) => {
  const [edited, setEdited] = useState<GroupField>();
  // For anybody but the owner `isOwner && …` is false, and spreading false adds nothing: the row
  // has neither arrow nor tap.
  const rowFor = (field: GroupField) => ({
    titleFlex: 0.3,
    ...(isOwner && { arrow: 'right' as const, onClick: () => setEdited(field) }),
  });
  // The introduction stands as text below the list, if there is one; its row holds just a blank.
  return (
    <>
      <ImKitList>
        <ImKitListItem title="群名称" extraText={group.Name} {...rowFor('Name')} />
        <ImKitListItem title="群介绍" extraText=" " {...rowFor('Intro')} />
      </ImKitList>
      {!!group.Intro && <Text style={styles.intro}>{group.Intro}</Text>}
      {edited && (
        <GroupInfoDialog field={edited} group={group} onClose={() => setEdited(undefined)} />
      )}
    </>
  );
});

const styles = StyleSheet.create({
  intro: {
    ...TEXT.body,
    paddingHorizontal: 15,
    paddingBottom: 12,
    color: COLORS.textSecondary,
    backgroundColor: '#fff',
  },
});
