// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Highlighter = icon({ size: 'sm' }, { source: require('./highlighter.webp') });
