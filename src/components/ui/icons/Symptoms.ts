// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Symptoms = icon({ source: require('./symptoms.webp') });
