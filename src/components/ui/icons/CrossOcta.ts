// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CrossOcta = icon({ size: 'sm' }, { source: require('./cross_octa.webp') });
