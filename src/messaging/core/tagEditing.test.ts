/*
 * Checks how edited tags reach the server and the client's list, with handlers in place of the
 * server's answers. `start` gives a client whose tags are loaded, with `shown` to read its list
 * and `saved` to read the save requests. Some tests swap single handlers in `answers` midway, so
 * that a save fails or its answer gets lost.
 */
import { connected, refuse } from './fakeServer';
import type { IMNr } from './records';
import {
  changeEditedTag,
  checkMembers,
  checkOwnMembers,
  editTag,
  newTag,
  saveEditedTag,
  takeCheckedMembers,
} from './tagEditing';

const user = (IMNr: IMNr) => ({ IMNr, Name: `Nr ${IMNr}` });

async function start() {
  const server = connected({
    GetUserTags: () => [{ ID: 1, Name: '海岛', Members: [user('1'), user('404')] }],
    // Leaves out 404, although the tag has him as a member: he stands for somebody the server no
    // longer knows.
    GetUserOrGroups: ({ UserNrs }: { UserNrs: IMNr[] }) => ({
      Users: UserNrs.filter((nr) => nr !== '404').map(user),
    }),
    SaveUserTag: () => ({ TagID: 7 }),
  });
  await server.client.prepareUserTags();
  const { client, asked } = server;
  // One text for each tag, its name and then its members' numbers, such as "海岛,1,404".
  const shown = () =>
    client.userTags.map(({ Name, Members }) => [Name, ...Members.map(({ IMNr }) => IMNr)].join());
  const saved = () => asked.filter(({ name }) => name === 'SaveUserTag').map((one) => one.request);
  return { ...server, shown, saved };
}

it('sends what changed about the members, and keeps one whom the server no longer knows', async () => {
  const { client, shown, saved } = await start();
  editTag(client, 1);
  checkOwnMembers(client);
  // Replaces the whole choice, which began as 1 and 404: 1 is out, 2 is in.
  checkMembers(client, ['404', '2']);
  await takeCheckedMembers(client);
  // Only the edited copy has the new members so far; the list changes with the save.
  expect(shown()).toEqual(['海岛,1,404']);
  await saveEditedTag(client);
  // Of the old 1 and 404 and the new 404 and 2, only the differences are sent: 404 is in both and
  // does not appear.
  const UserTagMembers = [
    { Action: 1, IMNr: '2' },
    { Action: 3, IMNr: '1' },
  ];
  expect(saved()).toEqual([{ Action: 2, ID: 1, Name: '海岛', UserTagMembers }]);
  expect(shown()).toEqual(['海岛,404,2']);
});

it.each([1, undefined])('lists tag %s as saved only once the server has it', async (id) => {
  const { client, answers, shown } = await start();
  const save = answers.SaveUserTag;
  editTag(client, id);
  changeEditedTag(client, { Name: ' 新名 ', Members: [] });
  answers.SaveUserTag = refuse;
  await expect(saveEditedTag(client)).rejects.toThrow();
  expect(shown()).toEqual(['海岛,1,404']);
  expect(client.currentEditingUserTag.Name).toBe(' 新名 ');

  answers.SaveUserTag = save;
  await saveEditedTag(client);
  // Whoever is kept on the page and saves again does not make a second one.
  await saveEditedTag(client);
  // Tag 1 is replaced in its place, while a new one is added behind it. The first save puts ID 7
  // into the edited tag, so the second updates tag 7.
  expect(shown()).toEqual(id ? [' 新名 '] : ['海岛,1,404', ' 新名 ']);
});

it('makes a tag once whose answer got lost, and then as it is by now', async () => {
  const { client, answers, shown, saved } = await start();
  const stored = [{ ID: 1, Name: '海岛', Members: [] as object[] }];
  // The server stores the tag and then fails, so the client cannot know that tag 8 exists.
  answers.SaveUserTag = ({ Name }: { Name: string }) => {
    stored.push({ ID: 8, Name, Members: [user('2')] });
    throw new Error('No answer');
  };
  // Looking the tag up fails as well, which leaves the first attempt unsettled.
  answers.GetUserTags = refuse;
  editTag(client);
  changeEditedTag(client, { Name: '雪山', Members: [user('2')] });
  // Both saves share this one, since the second must know what the first tried to make.
  const making = newTag(client);
  await expect(saveEditedTag(client, making)).rejects.toThrow();

  answers.GetUserTags = () => stored;
  answers.SaveUserTag = () => ({ TagID: 8 });
  changeEditedTag(client, { Name: '雪山之友' });
  await saveEditedTag(client, making);
  // Tag 8 is found as it was first made, under the name 雪山, and then updated to the name of now.
  expect(saved().at(-1)).toMatchObject({ Action: 2, ID: 8, Name: '雪山之友' });
  // Tag 1 keeps its members here although `stored` has none for it: the loaded list is not fetched
  // again.
  expect(shown()).toEqual(['海岛,1,404', '雪山之友,2']);
});

it('gives an editor its tag back when another one above it ends', async () => {
  const { client } = await start();
  const below = editTag(client);
  changeEditedTag(client, { Name: '写到一半' });
  // Ending puts back the edit that was current when this one began, with the name typed so far.
  editTag(client, 1).end();
  expect(client.currentEditingUserTag.Name).toBe('写到一半');
  below.end();
  expect(client.currentEditingUserTag).toEqual({});
});
