import { imClient, type IMConversation } from '../../../core';
import { nrOf } from '../../../core/records';

/** What was written and not sent, until the app ends. */
const drafts = new Map<string, string>();

/** Each user has drafts of his own. */
const keyOf = ({ conversationType, peer }: IMConversation) =>
  [nrOf(imClient.currentUser.IMNr), conversationType, peer].join('_');

export const draftOf = (conversation: IMConversation) => drafts.get(keyOf(conversation));

export const keepDraft = (conversation: IMConversation, text: string) =>
  drafts.set(keyOf(conversation), text);
