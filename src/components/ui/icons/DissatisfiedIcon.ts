// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const DissatisfiedIcon = icon({ size: 'sm' }, { source: require('./dissatisfied_icon.webp') });
