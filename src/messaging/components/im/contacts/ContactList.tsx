import { observer } from 'mobx-react-lite';
import { useMemo, useState, type ReactElement } from 'react';
import { nrOf, type IMNr, type IMUser } from '../../../core/records';
import { ContactItem } from './ContactItem';
import { nameOf, withLetters } from './contactGroups';
import { EntryList } from './EntryList';
import { useInNameOrder } from './useInNameOrder';

export interface ContactListProps<User extends IMUser = IMUser> {
  data?: readonly User[];
  /** Grouped by the first letters of the names. */
  showLetters?: boolean;
  onContactUserClick?: (user: User) => void;
  getExtraText?: (user: User) => string | undefined;
  /** Rows have circles, and a tap chooses or gives up somebody. */
  multiSelect?: boolean;
  /** Who is chosen, also of people that the list does not show. */
  checkedContactUserNrs?: readonly IMNr[];
  onContactUserChecked?: (user: User) => void;
  onContactUserUnchecked?: (user: User) => void;
  onContactUsersCheckedChanged?: (checked: IMNr[]) => void;
  /** Stands above the rows and scrolls with them: the list fills its place and scrolls by itself. */
  header?: ReactElement;
}

interface DrawnProps<User extends IMUser> extends ContactListProps<User> {
  given?: IMNr[];
}

const NOBODY: readonly never[] = [];

/**
 * The choice. A new drawing of the owner brings a new copy of the owner's list, which then counts;
 * between two of them this one carries on.
 */
function useChoice<User extends IMUser>({ given, ...props }: DrawnProps<User>) {
  const [own, setOwn] = useState({ given, nrs: given ?? [] });
  const checked = given && given !== own.given ? given : own.nrs;
  const toggle = (user: User) => {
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

function Contacts<User extends IMUser>(props: DrawnProps<User>) {
  const { data = NOBODY, showLetters = true, multiSelect = false, header } = props;
  const { getExtraText, onContactUserClick } = props;
  const users = useInNameOrder(data);
  const entries = useMemo(() => (showLetters ? withLetters(users) : users), [users, showLetters]);
  const { checked, toggle } = useChoice(props);
  return (
    <EntryList
      entries={entries}
      header={header}
      hasIndex={showLetters}
      keyOf={(user) => nrOf(user.IMNr)}
      renderRow={(user) => (
        <ContactItem
          conversationType="C2C"
          faceUrlPath={user.FaceUrlPath}
          title={nameOf(user)}
          extraText={getExtraText?.(user)}
          checkbox={multiSelect}
          checked={checked.has(nrOf(user.IMNr))}
          onClick={() => (multiSelect ? toggle(user) : onContactUserClick?.(user))}
        />
      )}
    />
  );
}

const Observing = observer(Contacts) as typeof Contacts;

/** People by the letters of their names or in one list, to tap or to choose from. */
export const ContactList = <User extends IMUser>(props: ContactListProps<User>) => (
  <Observing {...props} given={props.checkedContactUserNrs && [...props.checkedContactUserNrs]} />
);
