// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const EmergencyCall = icon({ size: 'md' }, { source: require('./emergency_call.webp') });
