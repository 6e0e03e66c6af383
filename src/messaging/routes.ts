import type { IMConversationType, IMNr } from './core/records';
import { pageFramework } from './pageFramework';

const page = (name: string) => `/pages/demo/${name}`;
const chatQuery = (type: IMConversationType, peer: IMNr) => `conversationType=${type}&peer=${peer}`;

/** The pages on which the messaging views stand where no screen of the app holds them. */
export const pagePaths = {
  chatList: () => page('chat-list'),
  chat: (type: IMConversationType, peer: IMNr) => page(`chat?${chatQuery(type, peer)}`),
  chatDetail: (type: IMConversationType, peer: IMNr) =>
    page(`chat-detail?${chatQuery(type, peer)}`),
  chatDetailContactSelect: (action: string, type: IMConversationType, peer: IMNr) =>
    page(`contact-select?action=${action}&${chatQuery(type, peer)}`),
  contactFriend: () => page('friend-newlist'),
  contactGroup: () => page('group-list'),
  contactCustomer: () => page('customer-list'),
  contactOrganization: (scopeTypeID = '', parentCode = '') =>
    page(`organization-list?scopeTypeID=${scopeTypeID}&parentCode=${parentCode}`),
  contactLabel: () => page('label-list'),
  contactLabelEditor: (tagID: number | '' = '') => page(`label-addedit?tagID=${tagID}`),
  contactLabelEditorMembers: () => page('label-members'),
  friendDetail: (userNr: IMNr) => page(`friend-detail?userNr=${userNr}`),
  friendList: () => page('friend-list'),
  myConsultant: () => page('my-consultant'),
};

export type IMClientRoutes = typeof pagePaths;

let routes = pagePaths;

export const setRoutes = (table: IMClientRoutes) => {
  routes = table;
};

/** A view's way to another one: its host opens it, or else the page framework does. */
export function go<Name extends keyof IMClientRoutes>(
  open: ((...args: Parameters<IMClientRoutes[Name]>) => void) | undefined,
  name: Name,
  ...args: Parameters<IMClientRoutes[Name]>
) {
  if (open) open(...args);
  else pageFramework.open(pathOf(name, ...args));
}

export function pathOf<Name extends keyof IMClientRoutes>(
  name: Name,
  ...args: Parameters<IMClientRoutes[Name]>
) {
  const build = routes[name] as (...given: Parameters<IMClientRoutes[Name]>) => string;
  return build(...args);
}
