// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PrengancyIcon = icon({ size: 'md' }, { source: require('./prengancy_icon.webp') });
