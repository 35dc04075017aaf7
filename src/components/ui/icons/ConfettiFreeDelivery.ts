// Written by scripts/icons from its catalogue.
import { cachedIcon } from './cachedIcon';

export const ConfettiFreeDelivery = cachedIcon({ source: require('./confetti_free_delivery.webp') });
