import { PubSubTypes, type NavigationRequest } from '@/common/pubSubTypes';
import { publish } from '@/platform/bus';

/** Asks for another screen where no navigation of a screen is at hand, or for a whole new stack. */
export const goTo = (request: NavigationRequest) => publish(PubSubTypes.Navigation, request);
