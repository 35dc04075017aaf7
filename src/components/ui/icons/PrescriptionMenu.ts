// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PrescriptionMenu = icon({ size: 'md' }, { source: require('./prescription_menu.webp') });
