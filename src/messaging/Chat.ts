import { observable, reaction, runInAction } from 'mobx';
import { events } from '../globals';
import { joinAddress } from '../net/address';
import type { LoginUserResult } from '../net/records';
import { ServingClient, type Refusal } from '../net/ServingClient';
import { session } from '../net/session';
import { Alert } from '../platform/Alert';
import { log } from '../platform/log';
import { MyNativeModule } from '../platform/native';
import { onReturn } from '../platform/onReturn';
import { settings } from '../settings';
import { within } from './core/waiting';
import { loadCore, type Core } from './loadCore';

interface IMTokenResult extends Refusal {
  IsSuccess?: boolean;
  Token?: string;
  User?: { IMNr: string; PersonCode: string };
}

/** From one attempt to connect to the next, while nothing else gives a reason to try. */
const RETRY_MS = 30_000;

/** Messaging for one user, from his sign-in until he signs out or another one signs in. */
class Stay {
  private isOver = false;
  /** The account has signed in elsewhere: only the user himself takes it back. */
  private isKickedOff = false;
  private core?: Core;
  private attempt?: Promise<void>;
  private readonly watches = [onReturn(() => this.recover())];

  constructor(readonly userCode: string) {
    const timer = setInterval(() => this.recover(), RETRY_MS);
    this.watches.push(() => clearInterval(timer));
  }

  /** Sees to it that there is a connection. All callers share one attempt, which never fails. */
  connect() {
    this.isKickedOff = false;
    this.attempt ??= this.tryToConnect()
      .catch((error: unknown) => log.debug('Messaging did not start', error))
      .finally(() => {
        this.attempt = undefined;
      });
    return this.attempt;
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
    const { imClient, ConnectionState } = this.core ?? {};
    if (imClient && imClient.connectionState !== ConnectionState?.disconnected) return;

    const { Platform, Source } = Chat.obj;
    const request = { Platform, UserCode: this.userCode, Source };
    const [core, reply] = await Promise.all([
      loadCore(),
      within(RETRY_MS, ServingClient.execute<IMTokenResult>('IM.GetToken', request)),
    ]);
    if (this.isOver) return;
    const isFirst = !this.core;
    if (isFirst) this.take(core);
    const token = reply?.IsSuccess === false ? undefined : reply?.Token;
    if (!token) return core.imClient.reportFailure(new Error('There is no messaging token'));
    await core.imClient.start(token, settings.messagingSource, { resume: !isFirst });
    if (this.isOver || core.imClient.connectionState !== core.ConnectionState.connected) return;
    const { PersonCode = '', IMNr = '' } = reply?.User ?? {};
    await MyNativeModule.setTagsWithAlias?.([this.userCode, PersonCode], IMNr);
  }

  private take(core: Core) {
    const { imClient, ConnectionState } = core;
    const { imUrl, xserverUrl, imResUrl, faceUrl } = settings;
    this.core = core;
    imClient.config = { imUrl, xserverUrl, imResUrl, faceUrl };
    imClient.events = {
      onKickOff: () => {
        this.isKickedOff = true;
        Alert.alert('', '您的账号在另一处登录，您被迫下线');
      },
      onUnreadMessageCountChanged: showUnread,
    };
    // A connection that is lost for good is replaced without waiting for the next round.
    const isLost = () => imClient.connectionState === ConnectionState.disconnected;
    this.watches.push(reaction(isLost, (lost) => lost && this.recover()));
  }
}

let current: Stay | undefined;

const showUnread = (total: number) =>
  runInAction(() => {
    Chat.obj.totalUnReadMessage = total;
  });

/** Takes the phone off the list for push messages. */
async function endPush() {
  try {
    // Both are asked for at once: later, they could undo what the next user has registered.
    await Promise.all([MyNativeModule.deleteAlias?.(), MyNativeModule.cleanTags?.()]);
  } catch (error) {
    log.debug('Push messages not ended', error);
  }
}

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

  /** Starts messaging for a user, once for all callers, and keeps it going; never fails. */
  static async init(userCode: string) {
    if (userCode && current?.userCode !== userCode) {
      if (current) void Chat.logout();
      current = new Stay(userCode);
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
    await Promise.all([endPush(), ended]);
  }
}

events.on('Logout', () => void Chat.logout());
