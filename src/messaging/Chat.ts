import { observable, reaction, runInAction } from 'mobx';
import { events } from '@/globals';
import { joinAddress } from '@/net/address';
import { within } from '@/net/answers';
import type { LoginUserResult } from '@/net/records';
import { IM } from '@/net/services/IM';
import { session } from '@/net/session';
import { UtilFunc } from '@/net/UtilFunc';
import { Alert } from '@/platform/Alert';
import { log } from '@/platform/log';
import { onReturn } from '@/platform/onReturn';
import { settings } from '@/settings';
import { loadCore, type Core } from './loadCore';
import { startPush, stopPush } from './push';

/** From a failed attempt to connect to the next: soon at first, then less and less often. */
const FIRST_RETRY_MS = 2000;
const LAST_RETRY_MS = 10_000;
/** A network that swallows requests must not keep the user waiting for his chats. */
const TOKEN_MS = 15_000;

const isLost = ({ imClient, ConnectionState }: Core) =>
  imClient.connectionState === ConnectionState.disconnected;

/** Messaging for one user, from his sign-in until he signs out or another one signs in. */
class MessagingOfUser {
  private isOver = false;
  /** The account has signed in elsewhere: only the user himself takes it back. */
  private isKickedOff = false;
  private core?: Core;
  private attempt?: Promise<void>;
  private retryMs = FIRST_RETRY_MS;
  private timer?: ReturnType<typeof setTimeout>;
  private readonly watches = [onReturn(() => this.recover()), () => clearTimeout(this.timer)];

  constructor(readonly userCode: string) {}

  /** Sees to it that there is a connection. All callers share one attempt, which never fails. */
  connect() {
    this.isKickedOff = false;
    this.attempt ??= this.tryToConnect()
      .catch((error: unknown) => log.debug('Messaging did not start', error))
      .finally(() => {
        this.attempt = undefined;
        this.planRetry();
      });
    return this.attempt;
  }

  private planRetry() {
    if (this.isOver) return;
    clearTimeout(this.timer);
    const hasFailed = !this.core || isLost(this.core);
    if (hasFailed) this.timer = setTimeout(() => this.recover(), this.retryMs);
    this.retryMs = hasFailed ? Math.min(2 * this.retryMs, LAST_RETRY_MS) : FIRST_RETRY_MS;
  }

  /** The user does not want to wait for the next attempt. */
  retry() {
    const { core } = this;
    if (core) runInAction(() => (core.imClient.startError = undefined));
    return this.connect();
  }

  end() {
    this.isOver = true;
    for (const stop of this.watches) stop();
    return this.core?.imClient.stop();
  }

  private recover() {
    if (!this.isOver && !this.isKickedOff) void this.connect();
  }

  private async tryToConnect() {
    if (this.core) this.configure(this.core);
    if (this.core && !isLost(this.core)) return;

    const [core, reply] = await Promise.all([loadCore(), this.askForToken()]);
    if (this.isOver) return;
    const isFirst = !this.core;
    if (isFirst) this.take(core);
    if (!reply?.Token || reply.IsSuccess === false)
      return core.imClient.reportFailure(new Error('There is no messaging token'));
    await core.imClient.start(reply.Token, settings.messagingSource, { resume: !isFirst });
    if (this.isOver || core.imClient.connectionState !== core.ConnectionState.connected) return;
    const { PersonCode = '', IMNr = '' } = reply.User ?? {};
    startPush([this.userCode, PersonCode], IMNr);
  }

  private askForToken() {
    const { Platform, Source } = Chat.obj;
    const request = { Platform, UserCode: this.userCode, Source };
    const reply = IM.getToken(request);
    return within(TOKEN_MS, reply).catch(() => null);
  }

  private take(core: Core) {
    this.core = core;
    this.configure(core);
    // A connection that is lost for good is replaced without waiting for the next round.
    const watch = (lost: boolean) => lost && this.recover();
    this.watches.push(reaction(() => isLost(core), watch));
    const showFace = (face?: string, earlier?: string) => {
      if (face !== undefined && earlier !== undefined) core.imClient.setOwnFace(face);
    };
    this.watches.push(reaction(() => this.face, showFace));
  }

  /** The adviser's; not known before his record is. */
  private get face() {
    const { UserCode, UserLogo = '' } = UtilFunc.getStaffInfo();
    return UserCode === this.userCode ? UserLogo : undefined;
  }

  private configure({ imClient, pagePaths }: Core) {
    const { imUrl, xserverUrl, imResUrl, faceUrl } = settings;
    imClient.config = { imUrl, xserverUrl, imResUrl, faceUrl };
    imClient.routes = pagePaths;
    imClient.events = {
      onKickOff: () => {
        this.isKickedOff = true;
        Alert.alert('', '您的账号在另一处登录，您被迫下线');
      },
      onUnreadMessageCountChanged: showUnread,
    };
  }
}

let current: MessagingOfUser | undefined;

const showUnread = (total: number) =>
  runInAction(() => {
    Chat.obj.totalUnReadMessage = total;
  });

/** The front of messaging for the rest of the app. */
export class Chat {
  static readonly obj = observable({
    /** The badge of the Messages tab. */
    totalUnReadMessage: 0,
    Platform: 'MobileDevice',
    Source: 'Velunor',
  });

  /** The signed-in adviser's data; empty while it is not known. */
  static get loginUserResult(): LoginUserResult {
    return session.loginUserResult;
  }
  static set loginUserResult(result: LoginUserResult) {
    session.setLoginUserResult(result);
  }

  static getAdviserName() {
    return Chat.loginUserResult.DetailInfo?.Names ?? '';
  }

  static getAdviserFaceUrl() {
    const face = Chat.loginUserResult.DetailInfo?.UserLogo;
    return joinAddress(settings.faceUrl, face ? `${face}!80` : 'face.png!60');
  }

  static getAdviserWorkPhone() {
    return Chat.loginUserResult.DetailInfo?.StaffWorkPhone ?? '';
  }

  static isAndroid() {
    return true;
  }

  /**
   * Starts messaging for a user, once for all callers, and keeps it going; never fails. While an
   * adviser is signed in it is his alone: whoever signs in beside him to book takes no customer away.
   */
  static async init(userCode: string) {
    if (session.userCode && session.userCode !== userCode) return;
    if (userCode && current?.userCode !== userCode) {
      if (current) void Chat.logout();
      current = new MessagingOfUser(userCode);
    }
    await current?.connect();
  }

  /** Another attempt now, for a view that has shown `imClient.startError`. */
  static async retry() {
    await current?.retry();
  }

  /** Stops messaging; never fails. */
  static async logout() {
    const ended = current?.end();
    current = undefined;
    showUnread(0);
    stopPush();
    await ended;
  }
}

// When somebody beside him leaves, the adviser is still there.
events.on('Logout', () => session.userCode || void Chat.logout());
