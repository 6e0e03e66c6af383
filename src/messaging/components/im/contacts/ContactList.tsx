import { ObservableMap, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useMemo, useState, type ReactElement } from 'react';
import { nrOf, type IMNr, type IMUser } from '@/messaging/core/records';
import { ContactItem } from './ContactItem';
import { nameOf, withLetters } from './contactGroups';
import { EntryList } from '@/components/list/EntryList';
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
  /** What the people are looked through for. */
  search?: string;
}

interface DrawnProps<User extends IMUser> extends ContactListProps<User> {
  given?: readonly IMNr[];
}

const NOBODY: readonly never[] = [];

/** Who is chosen, by number. Each row watches its own number, so that a tap redraws one row. */
type Checked = ObservableMap<string, IMNr>;

const entriesOf = (nrs: readonly IMNr[] = []) => nrs.map((nr) => [nrOf(nr), nr] as const);

/**
 * Each time the owner draws the list he gives a new copy of his choice, which then counts; what the
 * user taps until the next time is kept here.
 */
function useChecked(given?: readonly IMNr[]) {
  const [checked] = useState<Checked>(() => new ObservableMap(entriesOf(given)));
  useLayoutEffect(() => {
    if (given) runInAction(() => checked.replace(entriesOf(given)));
  }, [checked, given]);
  return checked;
}

function toggle<User extends IMUser>(checked: Checked, user: User, props: ContactListProps<User>) {
  const nr = nrOf(user.IMNr);
  const isChecked = checked.has(nr);
  runInAction(() => (isChecked ? checked.delete(nr) : checked.set(nr, user.IMNr)));
  if (isChecked) props.onContactUserUnchecked?.(user);
  else props.onContactUserChecked?.(user);
  props.onContactUsersCheckedChanged?.([...checked.values()]);
}

interface RowProps {
  user: IMUser;
  extraText?: string;
  /** Only where people are chosen. */
  checked?: Checked;
  onClick: () => void;
}

const Row = observer(({ user, extraText, checked, onClick }: RowProps) => (
  <ContactItem
    conversationType="C2C"
    faceUrlPath={user.FaceUrlPath}
    title={nameOf(user)}
    extraText={extraText}
    checkbox={!!checked}
    checked={checked?.has(nrOf(user.IMNr))}
    onClick={onClick}
  />
));

function Contacts<User extends IMUser>(props: DrawnProps<User>) {
  const { data = NOBODY, showLetters = true, multiSelect = false, header, search } = props;
  const { getExtraText, onContactUserClick } = props;
  const users = useInNameOrder(data);
  const entries = useMemo(() => (showLetters ? withLetters(users) : users), [users, showLetters]);
  const checked = useChecked(props.given);
  return (
    <EntryList
      entries={entries}
      header={header}
      hasIndex={showLetters}
      search={search}
      keyOf={(user) => nrOf(user.IMNr)}
      renderRow={(user) => (
        <Row
          user={user}
          extraText={getExtraText?.(user)}
          checked={multiSelect ? checked : undefined}
          onClick={() => (multiSelect ? toggle(checked, user, props) : onContactUserClick?.(user))}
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
