// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const UserPackage = icon({}, { source: require('./user_package.webp') });
