/** What only developers see; it loads together. */
export { DevPage } from './DevPage';
