import { observable, runInAction } from 'mobx';
import { events } from '../globals';
import type { LoginUserResult } from '../net/records';
import { ServingClient, type Refusal } from '../net/ServingClient';
import { session } from '../net/session';
import { log } from '../platform/log';
import { MyNativeModule } from '../platform/native';

interface IMTokenResult extends Refusal {
  IsSuccess?: boolean;
  Token?: string;
  User?: { IMNr: string; PersonCode: string };
}

interface Start {
  userCode: string;
  done: Promise<void>;
}

/** The start that holds: under way or successful. */
let current: Start | undefined;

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

  /** Starts messaging for a user, once for all callers; never fails. */
  static async init(userCode: string) {
    if (userCode && current?.userCode !== userCode) {
      const start: Start = { userCode, done: Promise.resolve() };
      current = start;
      start.done = connect(start).catch((error: unknown) => {
        log.debug('Messaging did not start', error);
        release(start);
      });
    }
    await current?.done;
  }

  /** Stops messaging and takes the phone off the list for push messages; never fails. */
  static async logout() {
    current = undefined;
    runInAction(() => {
      Chat.obj.totalUnReadMessage = 0;
    });
    try {
      // Both are asked for at once: later, they could undo what the next user has registered.
      await Promise.all([MyNativeModule.deleteAlias?.(), MyNativeModule.cleanTags?.()]);
    } catch (error) {
      log.debug('Push messages not ended', error);
    }
  }
}

events.on('Logout', () => void Chat.logout());

/** The next call of `init` tries again. */
function release(start: Start) {
  if (current === start) current = undefined;
}

async function connect(start: Start) {
  const { userCode } = start;
  const { Platform, Source } = Chat.obj;
  const request = { Platform, UserCode: userCode, Source };
  const reply = await ServingClient.execute<IMTokenResult>('IM.GetToken', request);
  if (current !== start) return;
  if (!reply?.Token || !reply.User || reply.IsSuccess === false) return release(start);
  const { PersonCode, IMNr } = reply.User;
  await MyNativeModule.setTagsWithAlias?.([userCode, PersonCode], IMNr);
}
