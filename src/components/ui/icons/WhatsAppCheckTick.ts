// Written by scripts/icons from its catalogue.
import { cachedIcon } from './cachedIcon';

export const WhatsAppCheckTick = cachedIcon({ source: require('@/images/signUp/whats_app_check_tick.webp') });
