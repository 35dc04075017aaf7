// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const SplashCapsule = icon({ size: 'sm' }, { source: require('./splash_capsule.webp') });
