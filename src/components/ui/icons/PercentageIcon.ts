// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PercentageIcon = icon({ size: 'sm' }, { source: require('./percentage_icon.webp') });
