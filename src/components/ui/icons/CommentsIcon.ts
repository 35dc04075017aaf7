// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CommentsIcon = icon({ size: 'sm' }, { source: require('./comments_icon.webp') });
