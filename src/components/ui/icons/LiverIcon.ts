// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const LiverIcon = icon({ size: 'md' }, { source: require('./liver_icon.webp') });
