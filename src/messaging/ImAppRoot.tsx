import type { Navigator } from '@/navigation';
import { ChatListScreen } from './screens/ChatListScreen';

const nothing = () => undefined;
// Who uses a finished build has no use for notes. Errors are never silent.
if (!__DEV__)
  Object.assign(console, { debug: nothing, info: nothing, log: nothing, warn: nothing });

/** Messaging as the signed-in adviser enters it. */
export const ImAppRoot = (props: { navigator: Navigator }) => <ChatListScreen {...props} />;
