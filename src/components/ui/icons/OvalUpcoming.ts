// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OvalUpcoming = icon({ size: 'lg' }, { source: require('./oval_upcoming.webp') });
