import { anything } from '../fields';
import { both, xml, type Methods } from '../method';

/** Only the local agency has these: they show whether a client and its gateway understand each other. */
export const Agency: Methods = {
  /** Answers with its arguments. */
  Echo: both(anything, (args) => args),
  /** The same for the XML endpoints, as plain text. */
  EchoText: xml(anything, (args) => (typeof args === 'string' ? args : JSON.stringify(args))),
};
