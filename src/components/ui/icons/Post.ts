// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Post = icon({ size: 'sm' }, { source: require('./post.webp') });
