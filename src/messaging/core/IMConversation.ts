import { makeAutoObservable, observableRef, observableShallow } from 'mobx';
import type { IMChat } from './IMChat';
import { imDisplayFormat } from './imDisplayFormat';
import {
  HistoryLoadState,
  type ChatMessage,
  type IMConversationType,
  type IMGroup,
  type IMNr,
  type IMUser,
} from './records';

/** The user's side of a chat with one person or a group. */
export class IMConversation {
  peer: IMNr = '';
  conversationType: IMConversationType = 'C2C';
  displayName = '';
  faceUrlPath = '';
  /** The faces of the first four members. */
  groupFaceUrlPaths: string[] = [];
  lastTime = new Date().toISOString();
  chatMessage: ChatMessage = {};
  unreadMessageCount = 0;
  /** Oldest first. */
  chatList: IMChat[] = [];
  /** The same with rows for the time between them. */
  chatListDisplay: IMChat[] = [];
  historyLoadState = HistoryLoadState.ready;
  targetUser: Partial<IMUser> = {};
  targetGroup: Partial<IMGroup> = {};
  isSticky = false;
  /** Milliseconds since 1970 at which it was put on top; else 0. */
  stickyTime = 0;
  isBlock = false;

  constructor() {
    makeAutoObservable(this, {
      chatMessage: observableRef,
      chatList: observableShallow,
      chatListDisplay: observableShallow,
      groupFaceUrlPaths: observableRef,
      targetUser: observableRef,
      targetGroup: observableRef,
    });
  }

  /** Shows the name and the faces that the other side has now. */
  refresh() {
    if (this.conversationType === 'C2C') {
      this.displayName = this.targetUser.Name || this.targetUser.IMNr || this.peer;
      this.faceUrlPath = this.targetUser.FaceUrlPath ?? '';
      this.groupFaceUrlPaths = [];
      return;
    }
    this.displayName = imDisplayFormat.getGroupName(this.targetGroup) || this.peer;
    this.faceUrlPath = this.targetGroup.FaceUrlPath ?? '';
    const members = this.targetGroup.Members ?? [];
    this.groupFaceUrlPaths = members.slice(0, 4).map((member) => member.FaceUrlPath ?? '');
  }
}
