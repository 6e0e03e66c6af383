export { afterTyping, EmojiKeys, emojiCodes, splitAtCodes, withoutLast } from './codes';
export { EmojiPicture } from './EmojiPicture';
export { emojiPictures, maps, prepareEmojiPictures } from './pictures';
