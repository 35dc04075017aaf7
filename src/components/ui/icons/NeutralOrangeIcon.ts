// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const NeutralOrangeIcon = icon({ size: 'sm' }, { source: require('./neutral_orange_icon.webp') });
