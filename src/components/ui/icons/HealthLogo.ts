// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const HealthLogo = icon({ size: 'md' }, { source: require('./health_logo.webp') });
