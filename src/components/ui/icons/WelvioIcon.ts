// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const WelvioIcon = icon({ size: 'lg' }, { source: require('./welvio_icon.webp') });
