// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const FamilyPackageIcon = icon({ size: 'lg' }, { source: require('./family_package_icon.webp') });
