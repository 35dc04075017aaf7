// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OtherBuHelpIcon = icon({ size: 'sm' }, { source: require('./other_bu_help_icon.webp') });
