// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const AppYellowCrossIcon = icon({ size: 'sm' }, { source: require('./app_yellow_cross_icon.webp') });
