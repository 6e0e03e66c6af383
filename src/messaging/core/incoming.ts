import { runInAction } from 'mobx';
import { events } from '@/globals';
import { within } from '@/net/answers';
import { log } from '@/platform/log';
import { findConversation, listed, newConversation, setUnread } from './conversations';
import { renewPeer } from './faces';
import { handleSNSNotice } from './friends';
import { handleGroupNotice } from './groups';
import { chatFrom } from './history';
import type { IMClient } from './IMClient';
import type { IMConversation } from './IMConversation';
import { identify, isGroup, lookUp } from './names';
import { tellOneRead } from './readMarks';
import { HistoryLoadState, type IMGroupNotice, type IMMessage, type IMSNSNotice } from './records';
import { servingOf } from './starts';
import { timeOf } from './times';
import { pause, persist } from './waiting';

/** How long chats are handled before everybody who watches may draw. */
const SLICE_MS = 10;
/** The time after each slice that belongs to the user's touches, and to drawing. */
const BREATH_MS = 50;
/** Chats never wait longer for something else. */
const PATIENCE_MS = 5000;
/** How many chats have their unknown people looked up at once. */
const RUN_LENGTH = 1000;

/** It only says that chats have arrived: one that is lost does no harm. */
const ignore = () => {};

type Notice = () => Promise<void>;
type Item = IMMessage | Notice;

/**
 * What the hub sends, handled one after another: nothing overtakes, nothing counts twice. It waits
 * while the user's data loads, and while chats are asked for that a cut has kept back.
 */
export class Incoming {
  private items: Item[] = [];
  /** Every chat that was counted or sent: the server may bring it again. */
  private readonly known = new Set<string>();
  private isOpen = false;
  private isWorking = false;
  /** While the server is asked for what a cut has kept back. */
  private isAsking = false;
  private cuts = 0;
  /** The time from which chats may be missing. */
  private missingSince?: number;

  constructor(
    private readonly client: IMClient,
    private readonly isOver: () => boolean,
  ) {}

  takeChat = (message: IMMessage) => this.add(message);
  takeSNSNotice = (notice: IMSNSNotice) => this.add(() => handleSNSNotice(this.client, notice));
  takeGroupNotice = (notice: IMGroupNotice) =>
    this.add(() => handleGroupNotice(this.client, notice));

  /** The user's data is there: what came meanwhile can be compared with it. */
  open() {
    this.isOpen = true;
    if (this.cuts) void this.replay();
    else void this.work();
  }

  /** Notes a chat's number; answers whether it was known already. */
  knows(messageId: string) {
    const isKnown = this.known.has(messageId);
    this.known.add(messageId);
    return isKnown;
  }

  /** After a cut: brings what was missed, before anything newer. */
  async replay() {
    const cut = ++this.cuts;
    if (!this.isOpen) return;
    const since = (this.missingSince ??= this.client._maxTime);
    this.isAsking = true;
    const isWanted = () => !this.isOver() && cut === this.cuts;
    await persist(isWanted, async () => {
      try {
        const start = since > 0 ? new Date(since).toISOString() : null;
        const missed = await within(PATIENCE_MS, servingOf(this.client).getUnreadMessages(start));
        if (!isWanted()) return;
        this.items = [...missed, ...this.items];
        this.missingSince = undefined;
      } finally {
        // What is newer waits for one attempt only.
        if (isWanted()) {
          this.isAsking = false;
          void this.work();
        }
      }
    });
  }

  private add(item: Item) {
    this.items.push(item);
    void this.work();
  }

  /** Begins at once: a single chat shows without delay, many show together. */
  private async work() {
    if (this.isWorking) return;
    this.isWorking = true;
    while (this.isOpen && !this.isAsking && this.items.length && !this.isOver()) {
      await this.handleNext().catch((error: unknown) => log.debug('News of the hub', error));
    }
    this.isWorking = false;
  }

  private async handleNext() {
    const notice = this.items.findIndex((item) => typeof item === 'function');
    if (notice !== 0) return this.handleChats(this.takeChats(notice));
    await within(PATIENCE_MS, (this.items.shift() as Notice)());
  }

  private takeChats(notice: number) {
    const count = notice < 0 ? this.items.length : notice;
    return this.items.splice(0, Math.min(count, RUN_LENGTH)) as IMMessage[];
  }

  private async handleChats(chats: IMMessage[]) {
    const isAnswered = await this.lookUpStrangers(chats);
    let done = 0;
    while (done < chats.length && !this.isOver()) {
      done = this.handleSlice(chats, done, isAnswered);
      await pause(BREATH_MS);
    }
  }

  /** All at once, and only those whose name will show. */
  private lookUpStrangers(chats: IMMessage[]) {
    const users = new Set<string>();
    const groups = new Set<string>();
    for (const { ConversationType, Peer, Sender } of chats) {
      const conversation = findConversation(this.client, ConversationType, Peer);
      if (!conversation) (isGroup(ConversationType) ? groups : users).add(Peer);
      else if (conversation.historyLoadState !== HistoryLoadState.ready) users.add(Sender);
    }
    return lookUp(this.client, users, groups);
  }

  /** Answers how far it has come. */
  private handleSlice(chats: IMMessage[], from: number, isAnswered: boolean) {
    const end = performance.now() + SLICE_MS;
    const reached = new Set<IMConversation>();
    let done = from;
    runInAction(() => {
      do {
        try {
          const conversation = this.handleChat(chats[done++]!, isAnswered);
          if (conversation) reached.add(conversation);
        } catch (error) {
          log.debug('A chat could not be handled', error);
        }
      } while (done < chats.length && performance.now() < end);
    });
    const { client } = this;
    for (const { conversationType: ConversationType, peer: Peer } of reached)
      client.invoke('SetReadMessage', { ConversationType, Peer }).catch(ignore);
    const { currentConversation } = client;
    if (currentConversation && reached.has(currentConversation))
      void renewPeer(client, currentConversation);
    return done;
  }

  private handleChat(given: IMMessage, isAnswered: boolean) {
    const { client } = this;
    // One without a time comes behind all that are known.
    const CreateTime = given.CreateTime || new Date(client._maxTime + 1).toISOString();
    const message = { ...given, CreateTime };
    const { MessageId, ConversationType, Peer } = message;
    if (MessageId && this.knows(MessageId)) return undefined;
    const time = timeOf(CreateTime);
    client._maxTime = Math.max(client._maxTime, time);

    let conversation = findConversation(client, ConversationType, Peer);
    if (!conversation) {
      conversation = newConversation(client, ConversationType, Peer);
      // After an answer without them, the server does not know them.
      if (!identify(client, conversation) && isAnswered) return undefined;
      listed(client, conversation);
    }
    conversation.noteLast(CreateTime, message.ChatMessage);
    // A history may have brought it before.
    let chat = MessageId ? conversation.findChat(MessageId) : undefined;
    if (!chat) {
      chat = chatFrom(client, message);
      if (conversation.historyLoadState !== HistoryLoadState.ready) conversation.insert(chat);
    }
    if (!chat.isSelf) {
      chat.isRead ||= conversation === client.currentConversation;
      if (chat.isRead) tellOneRead(client, conversation, MessageId);
      else if (time > conversation._countedUntil)
        setUnread(client, conversation, conversation.unreadMessageCount + 1);
    }
    events.emit('OnChat', message);
    return conversation;
  }
}
