// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const BookAgainIcon = icon({ size: 'sm' }, { source: require('./book_again_icon.webp') });
