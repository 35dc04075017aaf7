// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OneVeloraLockIcon = icon({ size: 'sm' }, { source: require('./one_velora_lock_icon.webp') });
