// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CallMeIcon = icon({ size: 'sm' }, { source: require('./call_me_icon.webp') });
