/*
 * Asks the hub for a group, adds the result to the client's groups and gives it a conversation
 * whose last message is the invitation. Attempts are kept by their members, so a repeated call for
 * the same people meets the earlier `Creation`. A group that the server already made is recognised
 * by its members, leaving out those known before the request.
 */
import { Creation } from '@/components/load/Creation';
import { findOrCreateConversation } from './conversations';
import { addGroup } from './groups';
import type { IMClient } from './IMClient';
import { IMGroup, nrOf, type ChatMessage, type IMNr } from './records';
import { servingOf, withinStart } from './starts';

interface GroupRequest {
  MemberNrs: IMNr[];
  Name?: string;
  Intro?: string;
  FaceUrlPath?: string;
}

interface Attempt {
  request: GroupRequest;
  /** The groups that the user had before, perhaps one with the same members. */
  known: ReadonlySet<IMNr>;
}

/**
 * Makes lists comparable whatever their order or repeats: numbers that `nrOf` turns into b, a, b
 * give "a,b".
 */
const sorted = (nrs: IMNr[]) => [...new Set(nrs.map(nrOf))].sort().join();

const newGroup = (client: IMClient) =>
  new Creation(
    async ({ request }: Attempt): Promise<IMGroup> => {
      const made = IMGroup(await client.invoke('CreateGroup', request));
      if (!made) throw new Error('The hub does not tell of the new group');
      return made;
    },
    async ({ request, known }) => {
      // The user's own number is added because a group matches only if its whole member list is
      // the same; naming him twice does no harm.
      const wanted = sorted([client.currentUser.IMNr ?? '', ...request.MemberNrs]);
      const { Groups = [] } = await servingOf(client).getContacts();
      return Groups.find(
        ({ IMNr, Members = [] }) =>
          !known.has(nrOf(IMNr)) && sorted(Members.map((one) => one.IMNr)) === wanted,
      );
    },
  );

type Making = ReturnType<typeof newGroup>;

/** Those under way, or without an answer, by their members; each start of the client has its own. */
const makings = new WeakMap<object, Map<string, Making>>();

/** Makes a group once, also when it is asked for again because the answer got lost. */
async function make(client: IMClient, request: GroupRequest) {
  const ofStart = makings.get(client._usersMap) ?? new Map<string, Making>();
  makings.set(client._usersMap, ofStart);
  const members = sorted(request.MemberNrs);
  const making = ofStart.get(members) ?? newGroup(client);
  ofStart.set(members, making);
  const known = new Set(client.contantGroups.map(({ IMNr }) => nrOf(IMNr)));
  const { made } = await making.run({ request, known });
  // Reached only on success: after an error the entry stays, and the next call with these members
  // runs the same `Creation`.
  ofStart.delete(members);
  return made;
}

function invitation(client: IMClient, { Members }: IMGroup): ChatMessage {
  const names = (Members ?? [])
    .filter((member) => nrOf(member.IMNr) !== nrOf(client.currentUser.IMNr))
    .map((member) => member.Name || member.IMNr);
  return {
    MessageType: 'Notify',
    NotifyContent: { Notify: `你邀请${names.join('、')}加入了群聊` },
  };
}

export async function createGroup(
  client: IMClient,
  MemberNrs: IMNr[],
  Name?: string,
  Intro?: string,
  FaceUrlPath?: string,
): Promise<IMGroup> {
  // Taken before the first wait, which ties the later change to the start in which the group was
  // asked for.
  const change = withinStart(client);
  const made = await make(client, { MemberNrs, Name, Intro, FaceUrlPath });
  const group = change(() => addGroup(client, made));
  // Without a group from `change`, the caller still gets what was made, but no conversation is
  // created.
  if (!group) return made;
  const last = { time: new Date().toISOString(), message: invitation(client, group) };
  await findOrCreateConversation(client, 'Group', group.IMNr, last);
  return group;
}
