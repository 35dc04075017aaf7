// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const BORHeader = icon({ style: { width: 40, height: 40 } }, { source: require('./bor_header.webp') });
