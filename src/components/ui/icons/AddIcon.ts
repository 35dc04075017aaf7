// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const AddIcon = icon({ size: 'sm', iconName: 'addIcon' }, { source: require('./add_icon.webp') });
