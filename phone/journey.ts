import type { Change } from './network.ts';
import type { User } from './user.ts';

/**
 * What a file of `journeys` exports by default. It starts the application on as many phones as it wants, each of which
 * may get changed answers from the back end.
 */
export type Journey = (start: (change?: Change) => User) => Promise<void>;
