import type { Destination } from '@/common/navigation';
import { PubSubTypes, type NavigationRequest } from '@/common/pubSubTypes';
import { publish } from '@/platform/bus';

type Ways = Omit<Exclude<NavigationRequest, unknown[] | undefined>, 'name' | 'params'>;

/** Asks for another screen where no navigation of a screen is at hand, or for a whole new stack. */
export const goTo = (request: (Destination & Ways) | Destination[] | undefined) =>
  publish(PubSubTypes.Navigation, request);
