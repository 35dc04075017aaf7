// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const More = icon({ size: 'sm', iconName: 'moreIcon' }, { source: require('./more.webp') });
