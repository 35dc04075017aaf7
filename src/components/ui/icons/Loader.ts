// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Loader = icon({ style: { width: 76, height: 26 } }, { source: require('./loader.gif') });
