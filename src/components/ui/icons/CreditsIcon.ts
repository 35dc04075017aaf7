// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CreditsIcon = icon({ size: 'sm' }, { source: require('./credits_icon.webp') });
