// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const SingleUserPackageIcon = icon(
  { size: 'sm' },
  { source: require('./single_user_package_icon.webp') },
);
