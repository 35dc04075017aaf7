// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CovidOrange = icon({ size: 'md' }, { source: require('./covid_orange.webp') });
