// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const NotificationIcon = icon({ size: 'sm' }, { source: require('./notification_icon.webp') });
