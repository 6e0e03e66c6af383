/*
 * Describes a message as the table keeps it and turns chats into that form and back. Storage
 * writes the result of storedFrom as JSON and checks it against the same record on reading,
 * leaving out what doesn't fit.
 */
import { oneOf, record, text, word, yes, type Shaped } from '@/net/shapes';
import { IMChat, type IMConversation } from '../core';
import { ChatMessage } from '../core/records';

/** A message as the table keeps it. */
export const StoredChatMessage = record({
  MessageId: text,
  ConversationType: oneOf('C2C', 'Group'),
  Peer: text,
  Sender: word,
  IsSender: yes,
  Name: word,
  FaceUrlPath: word,
  CreateTime: text,
  ChatMessage,
  Source: word,
});
/**
 * Type and checker share one name, so a single import brings both.
 */
export type StoredChatMessage = Shaped<typeof StoredChatMessage>;

/** Nothing for what the server doesn't have: the client keeps that itself. */
export function storedFrom(
  { conversationType, peer }: Pick<IMConversation, 'conversationType' | 'peer'>,
  chat: IMChat,
): StoredChatMessage | undefined {
  if (!chat.messageId || chat.sendState) return undefined;
  // Peer is the conversation and Sender the writer: what 10002 writes in group 20001 has Peer
  // 20001 and Sender 10002.
  return {
    MessageId: chat.messageId,
    ConversationType: conversationType,
    Peer: peer,
    CreateTime: chat.chatTime,
    ChatMessage: chat.chatMessage,
    Sender: chat.peer,
    IsSender: chat.isSelf,
    Name: chat.name,
    FaceUrlPath: chat.faceUrlPath,
    Source: chat.source,
  };
}

/**
 * Drops ConversationType and Peer, which belong to the conversation and not to the chat, and sets
 * no sendState.
 */
export const chatOf = (message: StoredChatMessage) =>
  new IMChat({
    messageId: message.MessageId,
    chatMessage: message.ChatMessage,
    chatTime: message.CreateTime,
    peer: message.Sender,
    isSelf: message.IsSender,
    name: message.Name,
    faceUrlPath: message.FaceUrlPath,
    source: message.Source,
  });
