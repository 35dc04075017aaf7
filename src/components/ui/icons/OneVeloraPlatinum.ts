// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OneVeloraPlatinum = icon({ size: 'sm' }, { source: require('./one_velora_platinum.webp') });
