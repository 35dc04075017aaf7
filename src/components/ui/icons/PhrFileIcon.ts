// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PhrFileIcon = icon({ size: 'md' }, { source: require('./phr_file_icon.webp') });
