import { runInAction } from 'mobx';
import { Creation } from '@/components/load/Creation';
import { findOrPrepareUsers } from './contacts';
import type { IMClient } from './IMClient';
import { nrOf, type EditedUserTag, type IMNr, type IMUser } from './records';
import { servingOf, withinStart } from './starts';

const numbersOf = (members: readonly IMUser[] = []) => members.map(({ IMNr }) => IMNr);

/**
 * Begins to edit a tag, or a new one. When it ends, a view further down that edits another one goes
 * on with that.
 */
export function editTag(client: IMClient, id?: number) {
  const change = withinStart(client);
  const other = client.currentEditingUserTag;
  const tag = client.selectUserTag(id);
  const end = () => {
    client.unselectUserTag();
    change(() => {
      client.currentEditingUserTag = other;
    });
  };
  return { tag, end };
}

export function changeEditedTag(client: IMClient, changes: Omit<EditedUserTag, 'ID'>): void {
  runInAction(() => {
    client.currentEditingUserTag = { ...client.currentEditingUserTag, ...changes };
  });
}

export function checkMembers(client: IMClient, nrs: IMNr[]): void {
  runInAction(() => {
    client.currentEditingUserTagChekedMembers = nrs;
  });
}

/** The choice begins with the members that the tag has. */
export const checkOwnMembers = (client: IMClient) =>
  checkMembers(client, numbersOf(client.currentEditingUserTag.Members));

/**
 * Makes those chosen the members of the edited tag. A member whom the server no longer knows stays
 * as he is: only the user takes people out of his tags.
 */
export async function takeCheckedMembers(client: IMClient): Promise<void> {
  const change = withinStart(client);
  const nrs = client.currentEditingUserTagChekedMembers.slice();
  const found = await findOrPrepareUsers(client, nrs);
  const known = [...(client.currentEditingUserTag.Members ?? []), ...found];
  const users = new Map(known.map((user) => [nrOf(user.IMNr), user]));
  const members = nrs.map((nr) => users.get(nrOf(nr))).filter((user) => user !== undefined);
  change(() =>
    changeEditedTag(client, {
      Members: members.map(({ IMNr, Name, FaceUrlPath, Pinyin }) => ({
        IMNr,
        Name,
        FaceUrlPath,
        Pinyin,
      })),
    }),
  );
}

const sorted = (members?: readonly IMUser[]) => numbersOf(members).map(nrOf).sort().join();

/** Has the server make one new tag, in as many attempts as it takes. */
export const newTag = (client: IMClient) =>
  new Creation(
    async ({ Name = '', Members }: EditedUserTag) =>
      (await servingOf(client).addUserTag(Name, numbersOf(Members))).TagID,
    async ({ Name, Members }) => {
      const stored = await servingOf(client).getUserTags();
      return stored.find((tag) => tag.Name === Name && sorted(tag.Members) === sorted(Members))?.ID;
    },
  );

/** Saves the edited tag. The list of tags shows it once the server has it. */
export async function saveEditedTag(client: IMClient, making = newTag(client)): Promise<void> {
  const change = withinStart(client);
  const edited = client.currentEditingUserTag;
  const { Name = '', Members = [] } = edited;
  // The list comes first: one that is asked for while the tag is saved may lack it.
  await Promise.allSettled([client.prepareUserTags()]);
  const saved = { ID: await save(client, edited, making), Name, Members };
  change(() => {
    const place = client.userTags.findIndex(({ ID }) => ID === saved.ID);
    if (place < 0) client.userTags.push(saved);
    else client.userTags[place] = saved;
    // Whoever saves it once more means the same tag.
    if (client.currentEditingUserTag === edited) client.currentEditingUserTag = saved;
  });
}

/** Answers the tag's number, which a new one gets from the server. */
async function save(
  client: IMClient,
  edited: EditedUserTag,
  making: ReturnType<typeof newTag>,
): Promise<number> {
  const { ID, Name = '', Members } = edited;
  const update = async (id: number, old?: readonly IMUser[]) => {
    await servingOf(client).updateUserTag(id, Name, numbersOf(old), numbersOf(Members));
    return id;
  };
  if (ID !== undefined) return update(ID, client.userTags.find((tag) => tag.ID === ID)?.Members);
  const { made, from } = await making.run(edited);
  // It may be there since an earlier attempt, as it was then.
  return from === edited ? made : update(made, from.Members);
}
