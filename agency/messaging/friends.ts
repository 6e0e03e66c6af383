/*
 * Keeps friendships and the requests that lead to them in the messaging data. A request is stored
 * by `askForFriendship`, settled by `acceptFriendship`, which then calls `befriend`, and a
 * friendship ends with `endFriendship`. Each friendship stands in the sets of both people, so a
 * change has to touch both. Nobody is told from here; that is up to the caller.
 */
import type { Data } from '../data';
import { refuse } from '../refusal';
import { findUser, usersOf } from './users';

export interface FriendRequest {
  from: string;
  to: string;
  Wording: string;
  CreateTime: string;
  /**
   * Set once the request is accepted. It stays in the list but cannot be accepted again.
   */
  IsSettled: boolean;
}

const VALID = 3 * 24 * 60 * 60_000;

/** Who knows whom, by number. Friends know each other. */
export type Friends = Map<string, Set<string>>;

/**
 * Makes the set of somebody who has no friends yet. Doing it twice changes nothing.
 */
export function befriend(friends: Friends, one: string, other: string) {
  friends.set(one, (friends.get(one) ?? new Set()).add(other));
  friends.set(other, (friends.get(other) ?? new Set()).add(one));
}

export const friendsOf = (data: Data, user: string) =>
  usersOf(data, [...(data.messaging.friends.get(user) ?? [])]);

export const isFriend = ({ messaging }: Data, user: string, other: string) =>
  messaging.friends.get(user)?.has(other) ?? false;

/** A newer request takes the place of an older one. */
export function askForFriendship(data: Data, from: string, to: string, Wording: string) {
  // Called only because it refuses an unknown number.
  findUser(data, to);
  if (from === to) refuse('不能添加自己为好友');
  if (isFriend(data, from, to)) refuse('对方已经是您的好友');
  const { messaging } = data;
  const request = { from, to, Wording, CreateTime: new Date().toISOString(), IsSettled: false };
  // Only a request in the same direction gives way; one from the other person stays.
  messaging.friendRequests = [
    ...messaging.friendRequests.filter((one) => one.from !== from || one.to !== to),
    request,
  ];
  return request;
}

export function acceptFriendship(data: Data, from: string, to: string) {
  const request = data.messaging.friendRequests.find(
    (one) => one.from === from && one.to === to && !one.IsSettled,
  );
  if (!request) return refuse('没有找到该好友申请');
  // A request two days old passes, one four days old is refused and remains unsettled.
  if (Date.parse(request.CreateTime) + VALID < Date.now()) refuse('该好友申请已过期');
  request.IsSettled = true;
  befriend(data.messaging.friends, from, to);
}

export function endFriendship(data: Data, user: string, friend: string) {
  if (!isFriend(data, user, friend)) refuse('对方不是您的好友');
  const { friends } = data.messaging;
  friends.get(user)!.delete(friend);
  friends.get(friend)!.delete(user);
}

/** The requests to a user, settled ones too. */
export const requestsTo = (data: Data, user: string) =>
  data.messaging.friendRequests
    .filter(({ to }) => to === user)
    .map(({ from, Wording, CreateTime, IsSettled }) => ({
      Wording,
      CreateTime,
      IsSettled,
      User: findUser(data, from),
    }));
