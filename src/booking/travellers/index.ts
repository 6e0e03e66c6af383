/** What other areas take from here besides screens, which they open by name. */
export { share } from './share/share';
