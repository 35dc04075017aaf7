// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const RefreshIcon = icon({ size: 'sm' }, { source: require('./refresh_icon.webp') });
