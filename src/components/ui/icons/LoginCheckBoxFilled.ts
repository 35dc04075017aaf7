// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const LoginCheckBoxFilled = icon({ size: 'md' }, { source: require('./login_check_box_filled.webp') });
