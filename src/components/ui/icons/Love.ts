// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Love = icon({ size: 'sm' }, { source: require('./love.webp') });
