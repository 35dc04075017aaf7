// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CopyBlue = icon(
  { size: 'sm', iconName: 'copyBlueIcon' },
  { source: require('./copy_blue.webp') },
);
