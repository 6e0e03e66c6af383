/*
 * Shows the user's tags in the order of their names, below a fixed row that starts a new one. The
 * load asks the client to prepare its tags and yields just `true`; the rows are read from
 * `imClient.userTags` at each drawing, so the client and not the load holds the data. A tap on a
 * row opens the editor with the tag's number, a tap on the fixed row opens it without.
 */
import { observer } from 'mobx-react-lite';
import { imClient, IMUtils } from '@/messaging/core';
import type { IMUserTag } from '@/messaging/core/records';
import { go, type Open } from '@/messaging/routes';
import { Waiting } from '@/components/load/Waiting';
import { WhenStarted } from '../WhenStarted';
import { ContactItem } from './ContactItem';
import { contactPictures } from './contactPictures';
import { EntryList } from '@/components/list/EntryList';
import { useLoading } from '@/components/load/Loading';

interface Props {
  /** Without a number for a new tag. */
  routesContactLabelEditor?: Open<'contactLabelEditor'>;
}

const byName = IMUtils.createCompare(({ Name }: IMUserTag) => Name);

const Tags = observer(({ routesContactLabelEditor }: Props) => {
  const loading = useLoading(async () => {
    await imClient.prepareUserTags();
    return true;
  });
  // The optional tuple lets the argument be absent: `edit()` spreads nothing into `go`, while
  // `edit(7)` passes 7.
  const edit = (...tagID: [number?]) =>
    go(routesContactLabelEditor, 'contactLabelEditor', ...tagID);
  // Sorting works in place, so the tags are copied first to leave the client's own list as it is.
  return (
    <EntryList
      entries={[...imClient.userTags].sort(byName)}
      header={
        <>
          <ContactItem arrow title="添加标签" thumb={contactPictures.tag} onClick={() => edit()} />
          {imClient.userTagsLoadState !== 'loaded' && (
            <Waiting failure={loading.failure} onRetry={() => void loading.reload()} />
          )}
        </>
      }
      keyOf={({ ID }) => String(ID)}
      renderRow={({ ID, Name, Members }) => (
        <ContactItem
          arrow
          title={Name}
          extraText={`${Members?.length ?? 0}人`}
          onClick={() => edit(ID)}
        />
      )}
    />
  );
});

/** The user's tags: names under which he has put people together. */
export const LabelList = (props: Props) => (
  <WhenStarted>
    <Tags {...props} />
  </WhenStarted>
);
