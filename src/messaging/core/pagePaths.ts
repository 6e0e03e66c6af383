import type { IMConversationType, IMNr } from './records';

/** Looks at the members of a group, adds some, or takes some out. */
export type SelectAction = 'view' | 'add' | 'remove';

const page = (name: string) => `/pages/demo/${name}`;
const chatQuery = (type: IMConversationType, peer: IMNr) => `conversationType=${type}&peer=${peer}`;

/** The pages on which the messaging views stand where no screen of the app holds them. */
export const pagePaths = {
  chatList: () => page('chat-list'),
  chat: (type: IMConversationType, peer: IMNr) => page(`chat?${chatQuery(type, peer)}`),
  chatDetail: (type: IMConversationType, peer: IMNr) =>
    page(`chat-detail?${chatQuery(type, peer)}`),
  chatDetailContactSelect: (action: SelectAction, type: IMConversationType, peer: IMNr) =>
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
