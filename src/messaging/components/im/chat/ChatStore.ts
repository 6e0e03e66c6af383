/*
 * Keeps the state of one open conversation and carries out what the user does in it. A tap on a
 * chat sets a field that the overlays draw, and closing clears it again. What is written goes to
 * `imClient` together with the conversation from the constructor. The methods are bound, so views
 * can pass them on as bare callbacks.
 */
import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { RefObject } from 'react';
import { GuardedCall } from '@/components/load/GuardedCall';
import { openLink } from '@/components/openLink';
import { Toast } from '@/components/Toast';
import type { Page } from '@/navigation';
import { Log } from '@/net/services/Log';
import { session } from '@/net/session';
import { Alert } from '@/platform/Alert';
import { log } from '@/platform/log';
import { pickPictures, type ReadPicture } from '@/platform/pictures';
import { imClient, type IMChat, type IMConversation } from '@/messaging/core';
import { ChatSendState, type ChatMessage } from '@/messaging/core/records';
import { previewable } from './contents';
import { resourceAddress } from './input/resourceAddress';

export interface ChatHost {
  /** Opens a web page from a chat. */
  onOpenUrl?: (url: string) => void;
}

/** The agency's log has levels; this one is for what somebody should look at. */
const LOG_LEVEL = 2;

/**
 * What one view of a conversation shows and does. All that is written in it goes to this conversation,
 * whatever is open by the time it leaves.
 */
export class ChatStore {
  /** The picture that shows large. */
  pictureUrl?: string = undefined;
  video?: ChatMessage['VideoContent'] = undefined;
  /** The voice message that plays. */
  voice?: IMChat = undefined;
  isAskingReason = false;
  /** How many pictures are on their way to the server. */
  uploads = 0;

  /**
   * The three injected parts stay the same for the store's life and are not observed. The film and
   * the voice are held by reference: putting another one in their place is what counts, not a
   * change within them.
   */
  constructor(
    private readonly conversation: IMConversation,
    private readonly host: RefObject<ChatHost>,
    page: Page | null,
    private readonly reporting = new GuardedCall(page),
  ) {
    makeAutoObservable<this, 'conversation' | 'host' | 'reporting'>(
      this,
      {
        conversation: false,
        host: false,
        reporting: false,
        video: observableRef,
        voice: observableRef,
      },
      { autoBind: true },
    );
  }

  /** All of the conversation, to leaf through. */
  get pictures() {
    // A chat without a picture adds an empty list and so drops out: three chats of which one has a
    // picture give one address.
    return this.conversation.chatList.flatMap((chat) => previewable(chat) ?? []);
  }

  /**
   * Compares the chats themselves, so two voice messages with equal contents don't both count as
   * playing.
   */
  isPlaying(chat: IMChat) {
    return chat === this.voice;
  }

  /**
   * The host is read at the time of the call, so a handler that has changed since the store was
   * made is the one that runs.
   */
  openUrl(url: string) {
    this.host.current.onOpenUrl?.(url);
  }

  /**
   * A second tap on the voice that plays stops it, while a tap on another one takes its place:
   * with A playing, A leads to undefined and B to B.
   */
  openContent(chat: IMChat) {
    const { MessageType, VideoContent, ShareContent } = chat.chatMessage;
    if (MessageType === 'Image') this.pictureUrl = previewable(chat);
    if (MessageType === 'Video') this.video = VideoContent;
    if (MessageType === 'Voice') this.voice = this.isPlaying(chat) ? undefined : chat;
    if (MessageType === 'Share') openLink(ShareContent?.Url, this.openUrl);
  }

  closePicture() {
    this.pictureUrl = undefined;
  }

  closeFilm() {
    this.video = undefined;
  }

  endVoice() {
    this.voice = undefined;
  }

  keepDraft(text: string) {
    imClient.keepDraft(this.conversation, text);
  }

  sendText(text: string) {
    void imClient.sendTextChat(this.conversation, text);
  }

  sendEmoji({ ImgPath }: { ImgPath: string }) {
    void imClient.sendEmojiChat(this.conversation, resourceAddress(ImgPath));
  }

  resend(chat: IMChat) {
    // The mark beside a chat can also be pressed while the chat is on its way. Without this line
    // it would be sent twice.
    if (chat.sendState !== ChatSendState.error) return;
    void imClient.resendChat(this.conversation, chat);
  }

  async sendPictures(from: 'album' | 'camera') {
    let pictures: ReadPicture[] = [];
    try {
      // If picking fails, the list stays empty and nothing is sent.
      pictures = await pickPictures({ from, several: from === 'album' });
    } catch (error) {
      log.debug('No picture', error);
    }
    // The pictures are read side by side, so they may leave in another order than they were
    // picked. One that fails doesn't stop the others, as `sendPicture` catches its own error.
    await Promise.all(pictures.map(this.sendPicture));
  }

  private async sendPicture(read: ReadPicture) {
    // The count goes up before the first wait and down in `finally`, whether or not the sending
    // worked: three pictures with one failure still go from 3 to 0. The last step comes after an
    // await, where a MobX action has already ended, so it needs one of its own.
    runInAction(() => this.uploads++);
    const isStillHere = session.presence();
    try {
      const { base64 } = await read();
      await imClient.sendImageChat(this.conversation, base64);
    } catch {
      if (isStillHere()) Toast.info('图片发送失败，请稍后再试!');
    } finally {
      runInAction(() => this.uploads--);
    }
  }

  askReason(isAsking = true) {
    this.isAskingReason = isAsking;
  }

  async report(reason: string) {
    this.askReason(false);
    // The report names the conversation by type and peer; no chat goes with it.
    const { conversationType: ConversationType, peer: Peer } = this.conversation;
    const reply = await this.reporting.run(
      () => Log.VelunorComLogs(reason, '举报会话', { ConversationType, Peer }, LOG_LEVEL),
      {
        change: '举报会话',
        loading: '数据上传中...',
        failure: '数据上传失败，请稍后再试!',
      },
    );
    // Without a reply the user gets no confirmation.
    if (reply)
      Alert.alert('提示', '你的举报已经反馈到后台，稍后我司人员会进行相关操作处理！', [
        { text: '好的' },
      ]);
  }
}
