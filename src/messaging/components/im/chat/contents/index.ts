export { MessageContent, type MessageContentProps } from './MessageContent';
export { previewable } from './readContent';
