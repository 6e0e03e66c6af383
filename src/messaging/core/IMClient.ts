import { makeAutoObservable, observableRef, observableShallow, reaction } from 'mobx';
import * as chats from './chats';
import * as connection from './connection';
import * as contacts from './contacts';
import * as conversations from './conversations';
import * as faces from './faces';
import * as friends from './friends';
import * as groups from './groups';
import type { IMChat } from './IMChat';
import type { IMConversation } from './IMConversation';
import type { IMFutureFriend } from './IMFutureFriend';
import type { IMImageUploader } from './IMImageUploader';
import type { IMServingClient } from './IMServingClient';
import { createGroup } from './newGroups';
import * as organization from './organization';
import { pagePaths, type IMClientRoutes } from './pagePaths';
import {
  ConnectionState,
  ConversationsLoadState,
  type EditedUserTag,
  type IMClientConfig,
  type IMClientEvents,
  type IMConversationType,
  type IMEmojiPack,
  type IMGroup,
  type IMGuestGroup,
  type IMNr,
  type IMUser,
  type IMUserTag,
  type LoadState,
  type ShareContent,
} from './records';
import * as selection from './selection';
import * as tags from './tags';
import { keepUnsent } from './unsent';

interface Waiter {
  resolve: () => void;
  reject: (reason: Error) => void;
}

/**
 * The signed-in user's messages: one connection to the hub, and all that views read and do. Each
 * subject has a module of its own; this class is what they share and what the rest of the app sees.
 */
export class IMClient {
  /** The signed-in user as the hub knows him; his number tells own chats from others'. */
  currentUser: Partial<IMUser> = {};
  /** The conversation whose chat shows. */
  currentConversation?: IMConversation = undefined;
  conversationsLoaded = ConversationsLoadState.ready;
  unreadMessageCount = 0;
  conversationList: IMConversation[] = [];
  allEmojis: IMEmojiPack[] = [];
  contantUsers: IMUser[] = [];
  contantGroups: IMGroup[] = [];
  userTags: IMUserTag[] = [];
  userTagsLoadState: LoadState = 'ready';
  currentEditingUserTag: EditedUserTag = {};
  currentEditingUserTagChekedMembers: IMNr[] = [];
  guestGroup: IMGuestGroup = {};
  guestGroupLoadState: LoadState = 'ready';
  futureFriends: IMFutureFriend[] = [];
  connectionState = ConnectionState.disconnected;
  /** Why the last start failed: views say so and offer to try again. */
  startError?: Error = undefined;

  config?: IMClientConfig;
  routes: IMClientRoutes = pagePaths;
  events: IMClientEvents = {};

  // What the connection and the lookups need; nothing of it is drawn.
  _source = '';
  _connection?: connection.Connection;
  _servingClient?: IMServingClient;
  _uploader?: IMImageUploader;
  /** The server's time of the newest chat. After a cut, chats are asked for from then on. */
  _maxTime = 0;
  _prepared = false;
  _prepareCallbacks: Waiter[] = [];
  _conversationsMap = new Map<string, IMConversation>();
  /** New ones for each user: a late answer finds that they are not those it was asked for. */
  _usersMap = new Map<IMNr, IMUser>();
  _groupsMap = new Map<IMNr, IMGroup>();

  constructor() {
    makeAutoObservable(
      this,
      {
        currentUser: observableRef,
        currentConversation: observableRef,
        conversationList: observableShallow,
        allEmojis: observableRef,
        contantUsers: observableShallow,
        userTags: observableShallow,
        currentEditingUserTag: observableRef,
        guestGroup: observableRef,
        futureFriends: observableShallow,
        startError: observableRef,
        config: false,
        routes: false,
        events: false,
        _source: false,
        _connection: false,
        _servingClient: false,
        _uploader: false,
        _maxTime: false,
        _prepared: false,
        _prepareCallbacks: false,
        _conversationsMap: false,
        _usersMap: false,
        _groupsMap: false,
      },
      { autoBind: true },
    );
    reaction(
      () => this.unreadMessageCount,
      (count) => this.events.onUnreadMessageCountChanged?.(count),
    );
  }

  /** Forgets the user. Who waits for `prepare` waits for the next one. */
  reset() {
    this.currentUser = {};
    this.currentConversation = undefined;
    this.conversationsLoaded = ConversationsLoadState.ready;
    this.unreadMessageCount = 0;
    this.conversationList = [];
    this.allEmojis = [];
    this.contantUsers = [];
    this.contantGroups = [];
    this.userTags = [];
    this.userTagsLoadState = 'ready';
    this.currentEditingUserTag = {};
    this.currentEditingUserTagChekedMembers = [];
    this.guestGroup = {};
    this.guestGroupLoadState = 'ready';
    this.futureFriends = [];
    this.connectionState = ConnectionState.disconnected;
    this.startError = undefined;
    this._servingClient = undefined;
    this._uploader = undefined;
    this._maxTime = 0;
    this._prepared = false;
    this._conversationsMap = new Map();
    this._usersMap = new Map();
    this._groupsMap = new Map();
  }

  // Connection
  start(token: string, source: string, options?: connection.StartOptions) {
    return connection.start(this, token, source, options);
  }
  stop() {
    return connection.stop(this);
  }
  /** For whoever could not even ask for a start. */
  reportFailure(error: Error) {
    connection.reportFailure(this, error);
  }
  /** Waits until the user's data is there; fails when the start has failed. */
  prepare() {
    return connection.prepare(this);
  }
  /** Calls a method of the hub; fails when it refuses, or when the connection is lost or ended. */
  invoke(method: string, argument?: object) {
    return connection.invoke(this, method, argument);
  }

  // Conversations
  findConversation(type: IMConversationType, peer: IMNr) {
    return conversations.findConversation(this, type, peer);
  }
  /**
   * Opens a conversation for a view that shows its chat. Aborting `closing` closes it again, at any
   * time; when that happens before it is open, the answer is nothing and nothing counts as read:
   *
   *     useEffect(() => {
   *       const closing = new AbortController();
   *       imClient.selectConversation(type, peer, closing.signal).then(setConversation, setError);
   *       return () => closing.abort();
   *     }, [type, peer]);
   */
  selectConversation(type: IMConversationType, peer: IMNr, closing?: AbortSignal) {
    return selection.selectConversation(this, type, peer, closing);
  }
  /** Without a conversation, the one that shows. */
  unselectConversation(conversation?: IMConversation) {
    selection.unselectConversation(this, conversation);
  }
  updateConversationIsSticky(conversation: IMConversation, isSticky: boolean) {
    const stickyTime = isSticky ? Date.now() : 0;
    return conversations.changeFlags(conversation, { isSticky, stickyTime });
  }
  updateConversationIsBlock(conversation: IMConversation, isBlock: boolean) {
    return conversations.changeFlags(conversation, { isBlock });
  }

  // Chats. Each goes to the conversation in which it was written, whatever shows when it leaves.
  sendTextChat(conversation: IMConversation, text: string) {
    return chats.sendTextChat(this, conversation, text);
  }
  sendShareChat(conversation: IMConversation, share: ShareContent) {
    return chats.sendShareChat(this, conversation, share);
  }
  sendEmojiChat(conversation: IMConversation, url: string) {
    return chats.sendEmojiChat(this, conversation, url);
  }
  sendImageChat(conversation: IMConversation, base64: string) {
    return chats.sendImageChat(this, conversation, base64);
  }
  resendChat(conversation: IMConversation, chat: IMChat) {
    return chats.resendChat(this, conversation, chat);
  }
  /** What stands in the input: it is there when the conversation opens again. */
  keepDraft(conversation: IMConversation, text: string) {
    conversation.draft = text;
    keepUnsent(conversation);
  }

  // People and groups
  /** The user has a new face. */
  setOwnFace(path: string) {
    faces.setOwnFace(this, path);
  }
  findOrPrepareUser(nr: IMNr) {
    return contacts.findOrPrepareUser(this, nr);
  }
  findOrPrepareUsers(nrs: IMNr[]) {
    return contacts.findOrPrepareUsers(this, nrs);
  }
  findUsers(nrs: IMNr[]) {
    return contacts.findUsers(this, nrs);
  }
  findOrPrepareGroup(nr: IMNr) {
    return contacts.findOrPrepareGroup(this, nr);
  }
  findOrPrepareGroups(nrs: IMNr[]) {
    return contacts.findOrPrepareGroups(this, nrs);
  }
  prepareGuestGroup(force = false) {
    return contacts.prepareGuestGroup(this, force);
  }
  canTalk(user: IMUser) {
    return contacts.canTalk(this, user);
  }
  isBuildin(nr: IMNr) {
    return contacts.isBuildin(nr);
  }
  isTravelConsultant(nr: IMNr) {
    return contacts.isTravelConsultant(nr);
  }
  findOrganizations(parentCode?: string) {
    return organization.findOrganizations(this, parentCode);
  }
  findEmployees(...search: organization.EmployeeSearch) {
    return organization.findEmployees(this, ...search);
  }

  // Tags
  prepareUserTags() {
    return tags.prepareUserTags(this);
  }
  selectUserTag(id?: number) {
    return tags.selectUserTag(this, id);
  }
  unselectUserTag() {
    tags.unselectUserTag(this);
  }

  // Groups and friends
  createGroup(memberNrs: IMNr[], name?: string, intro?: string, faceUrlPath?: string) {
    return createGroup(this, memberNrs, name, intro, faceUrlPath);
  }
  modifyGroupInfo(groupNr: IMNr, name: string, intro: string, faceUrlPath?: string) {
    return groups.modifyGroupInfo(this, groupNr, name, intro, faceUrlPath);
  }
  addGroupMember(groupNr: IMNr, users: IMUser[]) {
    return groups.addGroupMember(this, groupNr, users);
  }
  removeGroupMember(groupNr: IMNr, users: { IMNr: IMNr }[]) {
    return groups.removeGroupMember(this, groupNr, users);
  }
  exitGroup(groupNr: IMNr) {
    return groups.exitGroup(this, groupNr);
  }
  dismissGroup(groupNr: IMNr) {
    return groups.dismissGroup(this, groupNr);
  }
  addFriend(nr: IMNr, wording: string) {
    return friends.addFriend(this, nr, wording);
  }
  deleteFriend(nr: IMNr) {
    return friends.deleteFriend(this, nr);
  }
  friendResponse(request: IMFutureFriend, responseType: string) {
    return friends.friendResponse(this, request, responseType);
  }
}
