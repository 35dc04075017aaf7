// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ConsultRxRed = icon({ size: 'sm' }, { source: require('./consult_rx_red.webp') });
