// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const RoundCancelIcon = icon({ size: 'sm' }, { source: require('./round_cancel_icon.webp') });
