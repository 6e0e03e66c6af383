/*
 * Shows a dialog with one text field that edits either the name or the introduction of a group.
 * The chosen field picks the wording and the kind of input from a table, and a hook holds the
 * typed text, the warning and the saving. Confirming trims the text, checks it, and sends the
 * group's details through `useSubmit`, which is handed `onClose` as the step to follow. Cancelling
 * calls `onClose` directly and sends nothing.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSubmit } from '@/components/load/useSubmit';
import { COLORS } from '@/components/theme';
import { Text } from '@/platform/Text';
import { TextInput } from '@/platform/TextInput';
import { imClient } from '@/messaging/core';
import type { IMGroup } from '@/messaging/core/records';
import { AtModal, AtModalAction, AtModalContent, AtModalHeader, ModalButton } from '../..';
import { ACCENT } from '../../colors';

export type GroupField = 'Name' | 'Intro';

/**
 * The keys are also property names of the group, so one `GroupField` picks both the wording here
 * and the value to edit.
 */
const fields = {
  Name: { title: '群名称', placeholder: '请输入群名字', isLong: false },
  Intro: { title: '群介绍', placeholder: '请输入群介绍', isLong: true },
};

interface Props {
  field: GroupField;
  group: Partial<IMGroup>;
  onClose: () => void;
}

function useEditing({ field, group, onClose }: Props) {
  // The group is read on the first render only; a later change to it does not replace what is
  // being typed.
  const [text, setText] = useState(group[field] ?? '');
  const [warning, setWarning] = useState('');
  const submit = useSubmit(`修改${fields[field].title}`);

  const save = () => {
    // Trimming comes before the check, so a name of blanks becomes '' and is refused, while ' 新群 '
    // is sent as '新群'.
    const edited: Partial<IMGroup> = { ...group, [field]: text.trim() };
    const { IMNr = '', Name = '', Intro = '', FaceUrlPath } = edited;
    // Only a name is required. An introduction may be emptied and is then sent as ''.
    if (field === 'Name' && !Name) return setWarning('请输入名称');
    // The call takes all the details at once, so those not edited must come along from `group`.
    void submit(() => imClient.modifyGroupInfo(IMNr, Name, Intro, FaceUrlPath), onClose);
  };
  // Any further typing takes the warning away; the next save checks anew.
  const type = (typed: string) => {
    setText(typed);
    setWarning('');
  };
  return { text, type, warning, save };
}

/** Changes the name or the introduction of a group. What was typed stays until the server has it. */
export function GroupInfoDialog(props: Props) {
  const { title, placeholder, isLong } = fields[props.field];
  const { text, type, warning, save } = useEditing(props);
  return (
    <AtModal isOpened label={title} closeOnClickOverlay={false} onCancel={props.onClose}>
      <AtModalHeader>{title}</AtModalHeader>
      <AtModalContent>
        <TextInput
          autoFocus
          multiline={isLong}
          value={text}
          placeholder={placeholder}
          placeholderTextColor={COLORS.textLight}
          aria-label={title}
          onChangeText={type}
          onSubmitEditing={isLong ? undefined : save}
          style={[styles.input, isLong ? styles.long : styles.line]}
        />
        {!!warning && (
          <Text role="alert" style={styles.warning}>
            {warning}
          </Text>
        )}
      </AtModalContent>
      <AtModalAction>
        <ModalButton onPress={props.onClose}>取消</ModalButton>
        <ModalButton isMain onPress={save}>
          确定
        </ModalButton>
      </AtModalAction>
    </AtModal>
  );
}

const styles = StyleSheet.create({
  input: {
    paddingHorizontal: 10,
    borderRadius: 6,
    fontSize: 16,
    color: COLORS.textBase,
    backgroundColor: COLORS.containerBg,
  },
  line: { height: 44, paddingVertical: 0 },
  long: {
    minHeight: 80,
    paddingVertical: 10,
    lineHeight: 22,
    textAlignVertical: 'top',
  },
  warning: { marginTop: 8, fontSize: 14, lineHeight: 20, color: ACCENT },
});
