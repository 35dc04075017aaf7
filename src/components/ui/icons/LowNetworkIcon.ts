// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const LowNetworkIcon = icon({ size: 'lg' }, { source: require('./low_network_icon.webp') });
