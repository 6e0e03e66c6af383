import { runInAction } from 'mobx';
import type { IMClient } from './IMClient';
import type { IMUserTag } from './records';
import { loadWithState } from './starts';

/** Loads the tags once; until the next start they are kept here. */
export async function prepareUserTags(client: IMClient): Promise<void> {
  if (client.userTagsLoadState === 'loaded') return;
  await loadWithState(
    client,
    'userTagsLoadState',
    (serving) => serving.getUserTags(),
    (tags) => {
      client.userTags = tags;
    },
  );
}

/** Begins to edit a tag, or a new one: on a copy, for the user may give up. */
export function selectUserTag(client: IMClient, id?: number): IMUserTag | undefined {
  const tag = client.userTags.find(({ ID }) => ID === id);
  runInAction(() => {
    const { ID, Name = '', Members } = tag ?? {};
    client.currentEditingUserTag = { ID, Name, Members: [...(Members ?? [])] };
  });
  return tag;
}

export function unselectUserTag(client: IMClient): void {
  runInAction(() => {
    client.currentEditingUserTag = {};
  });
}
