// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const SavingsBlast = icon({ size: 'sm' }, { source: require('./savings_blast.webp') });
