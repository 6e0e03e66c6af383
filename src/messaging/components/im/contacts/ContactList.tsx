import { ObservableMap, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useMemo, useState, type ReactElement } from 'react';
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
  given?: readonly IMNr[];
}

const NOBODY: readonly never[] = [];

/** Who is chosen, by number. Each row watches its own number, so that a tap redraws one row. */
type Choice = ObservableMap<string, IMNr>;

const entriesOf = (nrs: readonly IMNr[] = []) => nrs.map((nr) => [nrOf(nr), nr] as const);

/**
 * The choice. A new drawing of the owner brings a new copy of the owner's list, which then counts;
 * between two of them this one carries on.
 */
function useChoice(given?: readonly IMNr[]) {
  const [choice] = useState<Choice>(() => new ObservableMap(entriesOf(given)));
  useLayoutEffect(() => {
    if (given) choice.replace(entriesOf(given));
  }, [choice, given]);
  return choice;
}

function toggle<User extends IMUser>(choice: Choice, user: User, props: ContactListProps<User>) {
  const nr = nrOf(user.IMNr);
  const isChecked = choice.has(nr);
  runInAction(() => (isChecked ? choice.delete(nr) : choice.set(nr, user.IMNr)));
  if (isChecked) props.onContactUserUnchecked?.(user);
  else props.onContactUserChecked?.(user);
  props.onContactUsersCheckedChanged?.([...choice.values()]);
}

interface RowProps {
  user: IMUser;
  extraText?: string;
  /** Only where people are chosen. */
  choice?: Choice;
  onClick: () => void;
}

const Row = observer(({ user, extraText, choice, onClick }: RowProps) => (
  <ContactItem
    conversationType="C2C"
    faceUrlPath={user.FaceUrlPath}
    title={nameOf(user)}
    extraText={extraText}
    checkbox={!!choice}
    checked={choice?.has(nrOf(user.IMNr))}
    onClick={onClick}
  />
));

function Contacts<User extends IMUser>(props: DrawnProps<User>) {
  const { data = NOBODY, showLetters = true, multiSelect = false, header } = props;
  const { getExtraText, onContactUserClick } = props;
  const users = useInNameOrder(data);
  const entries = useMemo(() => (showLetters ? withLetters(users) : users), [users, showLetters]);
  const choice = useChoice(props.given);
  return (
    <EntryList
      entries={entries}
      header={header}
      hasIndex={showLetters}
      keyOf={(user) => nrOf(user.IMNr)}
      renderRow={(user) => (
        <Row
          user={user}
          extraText={getExtraText?.(user)}
          choice={multiSelect ? choice : undefined}
          onClick={() => (multiSelect ? toggle(choice, user, props) : onContactUserClick?.(user))}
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
