import type { SQLiteDatabase } from 'expo-sqlite';
import { md5 } from '@/net/crypto';
import { parseJson } from '@/net/json';
import { openDatabase } from '@/platform/database';
import { log } from '@/platform/log';
import type { IMConversation } from '../core';
import { nrOf } from '../core/records';
import { timeOf } from '../core/times';
import { StoredChatMessage } from './StoredChatMessage';

const TABLE = `CREATE TABLE IF NOT EXISTS Messages (
  Message_ID VARCHAR(64) PRIMARY KEY NOT NULL, IMNr VARCHAR(55), TimeStamp INTEGER, Message TEXT
)`;

/**
 * All at once: each statement is written by itself. An own chat carries this device's clock until a
 * history tells the server's time, which then takes its place.
 */
const INSERT = `INSERT INTO Messages
  SELECT value ->> 0, value ->> 1, value ->> 2, value ->> 3 FROM json_each(?) WHERE true
  ON CONFLICT DO UPDATE SET TimeStamp = excluded.TimeStamp, Message = excluded.Message`;

/** A user and a group may have the same number. */
const OF_CONVERSATION = `IMNr = ? AND json_extract(Message, '$.ConversationType') = ?`;

const SELECT = `SELECT Message FROM Messages WHERE ${OF_CONVERSATION}
  AND TimeStamp <= ? AND Message_ID NOT IN (SELECT value FROM json_each(?))
  ORDER BY TimeStamp DESC, rowid DESC LIMIT ?`;

type Conversation = Pick<IMConversation, 'conversationType' | 'peer'>;

async function open(userKey: string) {
  const database = await openDatabase(md5(`${userKey}messages`));
  await database.execAsync(TABLE);
  log.debug('Database OPENED');
  return database;
}

/**
 * The messages of one user, in a database of his own. Nobody waits for what is kept here: where it
 * fails, there is nothing.
 */
export class Storage {
  /** Whose messages they are; nobody's before the first older page. */
  static userKey = '';
  private static messages?: Promise<SQLiteDatabase>;

  static async openDataBase(userKey: string) {
    if (Storage.userKey === userKey) return;
    Storage.userKey = userKey;
    Storage.messages = open(userKey);
    await Storage.messages.catch((error: unknown) => {
      log.debug('SQL Error: ', error);
      // The next page tries again.
      if (Storage.userKey === userKey) Storage.leave();
    });
  }

  /** From here on nothing is read or kept. */
  static leave() {
    Storage.userKey = '';
    Storage.messages = undefined;
  }

  static async insertMessages(given: readonly StoredChatMessage[]) {
    const rows = given.map((message) => {
      const { MessageId, Peer, CreateTime } = message;
      return [MessageId, Peer, timeOf(CreateTime), JSON.stringify(message)];
    });
    if (rows.length)
      await Storage.ask((messages) => messages.runAsync(INSERT, JSON.stringify(rows)));
  }

  /** The newest ones above those that show, oldest first; none when they cannot be read. */
  static async selectMessage(
    { peer, conversationType, chatList }: IMConversation,
    limit: number,
  ): Promise<StoredChatMessage[]> {
    const shown = chatList.filter(({ messageId }) => messageId);
    const until = timeOf(shown[0]?.chatTime) || Number.MAX_SAFE_INTEGER;
    // Of those with the same time some may show.
    const ids = JSON.stringify(shown.map(({ messageId }) => messageId));
    const values = [nrOf(peer), conversationType, until, ids, limit];
    const rows = await Storage.ask((messages) =>
      messages.getAllAsync<{ Message: string }>(SELECT, values),
    );
    return (rows ?? [])
      .flatMap(({ Message }) => StoredChatMessage(parseJson(Message)) ?? [])
      .reverse();
  }

  static async removeMessage({ peer, conversationType }: Conversation) {
    await Storage.ask((messages) =>
      messages.runAsync(
        `DELETE FROM Messages WHERE ${OF_CONVERSATION}`,
        nrOf(peer),
        conversationType,
      ),
    );
  }

  private static async ask<Answer>(question: (messages: SQLiteDatabase) => Promise<Answer>) {
    const { messages } = Storage;
    try {
      return messages && (await question(await messages));
    } catch (error) {
      log.debug('SQL Error: ', error);
      return undefined;
    }
  }
}
