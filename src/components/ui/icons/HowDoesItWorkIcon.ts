// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const HowDoesItWorkIcon = icon({}, { source: require('./how_does_it_work_icon.webp') });
