/*
 * Switches between messaging and the sign-in card on one boolean, read from the session or the
 * stored user at mount. Login sets it after a delay, Logout reads it afresh, and the card's
 * callback sets it at once.
 */
import { useEffect, useState } from 'react';
import { events } from '@/globals';
import type { Navigator } from '@/navigation';
import { AccountInfo } from '@/net/AccountInfo';
import { session } from '@/net/session';
import { ImAppRoot } from './ImAppRoot';
import { NotLoggedInCard } from './NotLoggedInCard';

/** From a sign-in until messaging shows: it starts meanwhile. */
const START_MS = 1000;

const isSomebodySignedIn = () => !!(session.userCode ?? AccountInfo.getUserInfo());

/** Messaging for whoever is signed in; else the way to sign in. */
export function MessagesTab({ navigator }: { navigator: Navigator }) {
  const [isSignedIn, setIsSignedIn] = useState(isSomebodySignedIn);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const enterSoon = () => {
      clearTimeout(timer);
      timer = setTimeout(() => setIsSignedIn(true), START_MS);
    };
    const leave = () => {
      // Else a sign-in left again within START_MS would still bring messaging up.
      clearTimeout(timer);
      // Asks again because a session may remain after the event.
      setIsSignedIn(isSomebodySignedIn());
    };
    const stops = [events.on('Login', enterSoon), events.on('Logout', leave)];
    return () => {
      clearTimeout(timer);
      stops.forEach((stop) => stop());
    };
  }, []);

  if (isSignedIn) return <ImAppRoot navigator={navigator} />;
  return <NotLoggedInCard navigator={navigator} callback={() => setIsSignedIn(true)} />;
}
