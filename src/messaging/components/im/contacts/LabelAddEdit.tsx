/*
 * Edits one tag through a draft that lives in the client as `currentEditingUserTag`, not in this
 * component. `Tag` opens the draft when it mounts and ends it when it goes; in between, the name
 * field and the members list read and change that shared draft, as can the page for choosing
 * members. The button checks the name, saves the draft and leaves the page once that has worked.
 */
import { computed } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, TEXT } from '@/components/theme';
import { Toast } from '@/components/Toast';
import type { Navigator } from '@/navigation';
import { Text } from '@/platform/Text';
import { TextInput } from '@/platform/TextInput';
import { useLatest } from '@/platform/useLatest';
import { imClient, IMUtils } from '@/messaging/core';
import type { IMUserTag } from '@/messaging/core/records';
import {
  changeEditedTag,
  checkOwnMembers,
  editTag,
  newTag,
  saveEditedTag,
} from '@/messaging/core/tagEditing';
import { go, type Open } from '@/messaging/routes';
import { FooterButton } from '../FooterButton';
import { WhenStarted } from '../WhenStarted';
import { useSubmit } from '@/components/load/useSubmit';
import { ContactItem } from './ContactItem';
import { ContactList } from './ContactList';
import { contactPictures } from './contactPictures';
import { goBack } from './goBack';

interface Props {
  /** Nothing, or an empty text, makes a new tag. A page's path carries the number as text. */
  tagID?: number | string;
  /** Told the tag as it was saved last. */
  onGetUserTag?: (tag: IMUserTag) => void;
  routesContactLabelEditorMembers?: () => void;
  routesChat?: Open<'chat'>;
  navigator?: Pick<Navigator, 'pop'>;
}

/**
 * An observer of its own, so typing redraws this field and not the list around it.
 */
const NameField = observer(() => (
  <TextInput
    value={imClient.currentEditingUserTag.Name ?? ''}
    placeholder="输入标签名字"
    aria-label="标签名字"
    style={styles.name}
    onChangeText={(Name) => changeEditedTag(imClient, { Name })}
  />
));

const Fields = ({ routesContactLabelEditorMembers }: Props) => (
  <>
    <Text style={styles.caption}>标签名字</Text>
    <NameField />
    <Text style={styles.caption}>标签成员</Text>
    <ContactItem
      arrow
      title="管理用户"
      thumb={contactPictures.newFriend}
      onClick={() => {
        // Runs before the members page opens, so that page starts from the draft as this call
        // leaves it.
        checkOwnMembers(imClient);
        go(routesContactLabelEditorMembers, 'contactLabelEditorMembers');
      }}
    />
  </>
);

/** Redraws for other members, not for each letter of the name. */
const Members = observer(({ routesChat, ...props }: Props) => {
  // The state keeps one computed for the life of the component. A change of the name may make it
  // look again, but the list redraws only if `Members` has another value.
  const [members] = useState(() => computed(() => imClient.currentEditingUserTag.Members));
  return (
    <ContactList
      data={members.get()}
      header={<Fields {...props} />}
      onContactUserClick={({ IMNr }) => go(routesChat, 'chat', 'C2C', IMNr)}
    />
  );
});

function Tag(props: Props) {
  const { tagID, onGetUserTag, navigator } = props;
  const submit = useSubmit('保存标签');
  // Made once per mount, so a second try after a failed save passes the same new tag and not
  // another one.
  const [making] = useState(() => newTag(imClient));
  // Through the ref the effect below does without the callback as a dependency. Otherwise a host
  // that passes a new function on each render would end the editing and start it again each time.
  const tell = useLatest(onGetUserTag);
  // Runs before the screen is painted, so the draft is set up by the time the page is seen. `end`
  // is the cleanup: it runs on leaving, and before another `tagID` is opened.
  useLayoutEffect(() => {
    // The text '7' from a path becomes the number 7, while an empty text becomes `undefined`,
    // which stands for a new tag.
    const { tag, end } = editTag(imClient, tagID ? Number(tagID) : undefined);
    if (tag) tell.current?.(tag);
    return end;
  }, [tagID, tell]);

  // The name is read from the draft at the press, so `Tag` need not observe it. A name of mere
  // blanks stops here with a hint, and nothing is sent.
  const save = () => {
    if (IMUtils.isNullOrWhiteSpace(imClient.currentEditingUserTag.Name))
      return Toast.info('请输入标签名字', HINT_SECONDS, undefined, true);
    void submit(
      () => saveEditedTag(imClient, making),
      () => goBack(navigator),
    );
  };
  return (
    <View style={styles.page}>
      <Members {...props} />
      <FooterButton text="确定" onClick={save} />
    </View>
  );
}

/** Edits the name and the members of a tag. Nothing counts until it is saved. */
export const LabelAddEdit = (props: Props) => (
  <WhenStarted>
    <Tag {...props} />
  </WhenStarted>
);

/** It keeps the page out of reach meanwhile. */
const HINT_SECONDS = 1.5;

const styles = StyleSheet.create({
  page: { flex: 1 },
  caption: {
    ...TEXT.note,
    paddingHorizontal: 10,
    lineHeight: 32,
    backgroundColor: COLORS.containerBg,
  },
  name: {
    height: 50,
    paddingHorizontal: 10,
    paddingVertical: 0,
    fontSize: 16,
    color: COLORS.textBase,
    backgroundColor: '#fff',
  },
});
