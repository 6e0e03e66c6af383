/*
 * Begins the talk when a user who is not staff opens a conversation with a staff member. A text
 * goes out through `sendTextChat`, while a note with links to the adviser's page and telephone is
 * only appended here. `isSendWelcome` on the conversation keeps both from being repeated.
 */
import dayjs from 'dayjs';
import { joinAddress } from '@/net/address';
import { settings } from '@/settings';
import { sendTextChat } from './chats';
import { isBuildin, isStaff } from './contacts';
import { IMChat } from './IMChat';
import type { IMClient } from './IMClient';
import type { IMConversation } from './IMConversation';
import { ChatSendState, nrOf, type IMUser } from './records';

const entities: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};
/**
 * Replaces in one pass, so the ampersands it writes are not escaped again. The pattern and the
 * keys of `entities` must name the same characters.
 */
const escape = (text: string) => text.replace(/[&<>"']/g, (character) => entities[character]!);
const link = (address: string, text: string) => `<a href="${escape(address)}">${escape(text)}</a>`;

/** A customer who writes to an adviser for the first time is greeted and learns the telephone. */
export function welcome(client: IMClient, conversation: IMConversation) {
  const { conversationType, isSendWelcome, peer, targetUser: adviser } = conversation;
  const isFirstTalk =
    !isSendWelcome &&
    conversationType === 'C2C' &&
    !isStaff(client.currentUser) &&
    isStaff(adviser) &&
    !isBuildin(peer);
  if (!isFirstTalk) return;
  // Set before the sending, which nobody waits for, so that opening the conversation again
  // meanwhile does not greet twice.
  conversation.isSendWelcome = true;
  const time = dayjs().format('YYYY-MM-DD HH:mm:ss');
  void sendTextChat(client, conversation, `由Velfan发起对话信息（建立时间  ${time}）`);
  const { WorkPhone, WorkTel } = adviser.CustomerService ?? {};
  // An empty `WorkPhone` gives way to `WorkTel` too. With neither, the text is still sent but no
  // note appears.
  const phone = WorkPhone || WorkTel;
  if (phone) conversation.append(noteOf(client, adviser, phone));
}

/** Shows only here. */
function noteOf(client: IMClient, adviser: Partial<IMUser>, phone: string) {
  const peer = nrOf(adviser.IMNr);
  const name = adviser.Name || peer;
  // Encoded so that a slash or question mark in the code stays within the last part of the path.
  const code = encodeURIComponent(adviser.UserCode ?? '');
  const home = joinAddress(settings.domain, `homepage/adviserHome/${code}`);
  const Content = [
    '<div>亲爱的Velfan，欢迎您来到我的一对一“Parlo”对话页面，我是',
    link(home, name),
    '，我会尽快回复您的对话内容，如果我因故在短时间之内没有回复，而您的事情又比较紧急，请您致电我以下手机号码 ',
    link(`tel:${phone}`, phone),
    ' 联系，谢谢您的理解和耐心，谢谢您！</div>',
  ].join('');
  // Bears the adviser's name, face and number, so it reads as his. As it is complete and has no
  // `TextContent`, `keepUnsent` passes it over.
  return new IMChat({
    chatMessage: { MessageType: 'Html', HtmlContent: { Content } },
    chatTime: new Date().toISOString(),
    faceUrlPath: adviser.FaceUrlPath ?? '',
    name,
    peer,
    source: client._source,
    sendState: ChatSendState.complete,
  });
}
