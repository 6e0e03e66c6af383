export { decodeEntities } from './entities';
export { readHtml, type HtmlLine } from './readHtml';
export { SafeHtml } from './SafeHtml';
export { LinkText } from './LinkText';
export { wholeNumbers } from './wholeNumbers';
