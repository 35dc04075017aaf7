// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const MomAndBaby = icon({ size: 'md' }, { source: require('./mom_and_baby.webp') });
