import { FlashList } from '@shopify/flash-list';
import { observer } from 'mobx-react-lite';
import { useMemo, useState, type ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { COLORS } from '../../../../components/theme';
import { Text } from '../../../../platform/Text';
import type { IMNr, IMUser } from '../../../core/records';
import { nrOf } from '../../../core/records';
import { ContactItem } from './ContactItem';
import { groupByLetter, inNameOrder, nameOf } from './contactGroups';

export interface ContactListProps {
  data?: readonly IMUser[];
  /** Grouped by the first letters of the names. */
  showLetters?: boolean;
  onContactUserClick?: (user: IMUser) => void;
  getExtraText?: (user: IMUser) => string | undefined;
  /** Rows have circles, and a tap chooses or gives up somebody. */
  multiSelect?: boolean;
  /** Who is chosen, also of people that the list does not show. */
  checkedContactUserNrs?: readonly IMNr[];
  onContactUserChecked?: (user: IMUser) => void;
  onContactUserUnchecked?: (user: IMUser) => void;
  onContactUsersCheckedChanged?: (checked: IMNr[]) => void;
  /** Stands above the rows and scrolls with them: the list fills its place and scrolls by itself. */
  header?: ReactElement;
}

interface InnerProps extends ContactListProps {
  given?: IMNr[];
}

type Entry = string | IMUser;

const NOBODY: readonly IMUser[] = [];

const isSame = (a: readonly IMUser[], b: readonly IMUser[]) =>
  a.length === b.length && a.every((user, index) => user === b[index]);

/** The same list as long as the same people are in it, which saves putting them in order. */
function useUsers(data: readonly IMUser[]) {
  const [users, setUsers] = useState(() => data.slice());
  if (isSame(users, data)) return users;
  const next = data.slice();
  setUsers(next);
  return next;
}

/**
 * The choice. A new drawing of the owner brings a new copy of the owner's list, which then counts;
 * between two of them this one carries on.
 */
function useChoice({ given, ...props }: InnerProps) {
  const [own, setOwn] = useState({ given, nrs: given ?? [] });
  const checked = given && given !== own.given ? given : own.nrs;
  const toggle = (user: IMUser) => {
    const nr = nrOf(user.IMNr);
    const isChecked = checked.some((one) => nrOf(one) === nr);
    const nrs = isChecked ? checked.filter((one) => nrOf(one) !== nr) : [...checked, user.IMNr];
    setOwn({ given, nrs });
    if (isChecked) props.onContactUserUnchecked?.(user);
    else props.onContactUserChecked?.(user);
    props.onContactUsersCheckedChanged?.([...nrs]);
  };
  return { checked: new Set(checked.map(nrOf)), toggle };
}

const Contacts = observer(function Contacts(props: InnerProps) {
  const { data = NOBODY, showLetters = true, multiSelect = false, header } = props;
  const { getExtraText, onContactUserClick } = props;
  const users = useUsers(data);
  const entries = useMemo<Entry[]>(
    () =>
      showLetters
        ? groupByLetter(users).flatMap((group) => [group.letter, ...group.users])
        : inNameOrder(users),
    [users, showLetters],
  );
  const { checked, toggle } = useChoice(props);
  return (
    <FlashList
      data={entries}
      extraData={props}
      ListHeaderComponent={header}
      keyboardShouldPersistTaps="handled"
      getItemType={(entry) => typeof entry}
      keyExtractor={(entry) => (typeof entry === 'string' ? `letter ${entry}` : nrOf(entry.IMNr))}
      renderItem={({ item }) =>
        typeof item === 'string' ? (
          <Text style={styles.letter}>{item}</Text>
        ) : (
          <ContactItem
            conversationType="C2C"
            faceUrlPath={item.FaceUrlPath}
            title={nameOf(item)}
            extraText={getExtraText?.(item)}
            checkbox={multiSelect}
            checked={checked.has(nrOf(item.IMNr))}
            onClick={() => (multiSelect ? toggle(item) : onContactUserClick?.(item))}
          />
        )
      }
    />
  );
});

/** People by the letters of their names or in one list, to tap or to choose from. */
export const ContactList = (props: ContactListProps) => (
  <Contacts {...props} given={props.checkedContactUserNrs && [...props.checkedContactUserNrs]} />
);

const styles = StyleSheet.create({
  letter: {
    paddingHorizontal: 10,
    fontSize: 13,
    lineHeight: 28,
    color: COLORS.textLighter,
    backgroundColor: COLORS.containerBg,
  },
});
