// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const RelatedPackageIcon = icon({ size: 'sm' }, { source: require('./related_package_icon.webp') });
