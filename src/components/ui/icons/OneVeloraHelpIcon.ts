// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OneVeloraHelpIcon = icon({ size: 'sm' }, { source: require('./one_velora_help_icon.webp') });
