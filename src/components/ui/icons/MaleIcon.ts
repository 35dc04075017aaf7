// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const MaleIcon = icon({ size: 'md', resizeMode: 'contain' }, { source: require('./male_icon.webp') });
