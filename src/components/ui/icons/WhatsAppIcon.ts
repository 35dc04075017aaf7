// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const WhatsAppIcon = icon({ size: 'md' }, { source: require('./whats_app_icon.webp') });
export const WhatsappIcon = icon({ size: 'md' }, { source: require('./whatsapp_icon.webp') });
