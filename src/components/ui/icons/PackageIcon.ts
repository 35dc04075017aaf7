// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PackageIcon = icon({ size: 'sm' }, { source: require('./package_icon.webp') });
