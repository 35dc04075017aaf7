// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const LoginCheckBoxUnFilled = icon(
  { size: 'md' },
  { source: require('./login_check_box_un_filled.webp') },
);
