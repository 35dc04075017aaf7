// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const InPerson = icon({ size: 'sm' }, { source: require('./in_person.webp') });
