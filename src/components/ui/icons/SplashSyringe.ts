// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const SplashSyringe = icon({ size: 'sm' }, { source: require('./splash_syringe.webp') });
