// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Evening = icon({ size: 'sm', iconName: 'eveningIcon' }, { source: require('./evening.webp') });
