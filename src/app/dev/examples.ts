import type { ScreenName } from '../../navigation';

/** What the developer's page hands to screens that need more than the navigator. */
export const examples: Partial<Record<ScreenName, Record<string, unknown>>> = {
  WelcomePager: { onEnd: () => undefined },
};
