// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Prior = icon({ size: 'sm' }, { source: require('./prior.webp') });
