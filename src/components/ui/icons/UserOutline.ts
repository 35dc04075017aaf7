// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const UserOutline = icon({ size: 'sm' }, { source: require('./user_outline.webp') });
