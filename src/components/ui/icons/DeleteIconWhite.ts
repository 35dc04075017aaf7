// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const DeleteIconWhite = icon({}, { source: require('./delete_icon_white.webp') });
