// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OneVeloraGold = icon({ size: 'sm' }, { source: require('./one_velora_gold.webp') });
