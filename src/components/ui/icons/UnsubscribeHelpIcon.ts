// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const UnsubscribeHelpIcon = icon({ size: 'sm' }, { source: require('./unsubscribe_help_icon.webp') });
