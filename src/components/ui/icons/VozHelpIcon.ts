// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const VozHelpIcon = icon({ size: 'sm' }, { source: require('./voz_help_icon.webp') });
