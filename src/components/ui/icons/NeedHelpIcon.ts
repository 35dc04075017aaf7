// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const NeedHelpIcon = icon({ size: 'sm' }, { source: require('./need_help_icon.webp') });
