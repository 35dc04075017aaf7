// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const RxNotepad = icon({ size: 'sm' }, { source: require('./rx_notepad.webp') });
