import { bookingUser } from '@/net/bookingUser';
import { session } from '@/net/session';
import { Chat } from '../Chat';

/**
 * Starts messaging for whoever is signed in to the app, unless it runs already. The developer's page
 * opens without it.
 */
export const startOwnMessaging = () => Chat.init(session.userCode || bookingUser()?.Account || '');
