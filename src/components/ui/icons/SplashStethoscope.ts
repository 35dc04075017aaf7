// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const SplashStethoscope = icon({ size: 'sm' }, { source: require('./splash_stethoscope.webp') });
