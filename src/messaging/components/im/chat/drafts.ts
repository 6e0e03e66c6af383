import type { IMConversation } from '../../../core';

/** What was written and not sent, until the app ends. */
const drafts = new Map<string, string>();

/** Each user has drafts of his own. */
const keyOf = ({ owner, conversationType, peer }: IMConversation) =>
  [owner, conversationType, peer].join('_');

export const draftOf = (conversation: IMConversation) => drafts.get(keyOf(conversation));

export const keepDraft = (conversation: IMConversation, text: string) =>
  drafts.set(keyOf(conversation), text);
