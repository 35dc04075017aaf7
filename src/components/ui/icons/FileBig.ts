// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const FileBig = icon({ style: { width: 40, height: 40 } }, { source: require('./file_big.webp') });
