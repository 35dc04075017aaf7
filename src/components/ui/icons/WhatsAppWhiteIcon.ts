// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const WhatsAppWhiteIcon = icon({ size: 'sm' }, { source: require('./whats_app_white_icon.webp') });
