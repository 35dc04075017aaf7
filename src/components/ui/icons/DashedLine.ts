// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const DashedLine = icon({ size: 'md' }, { source: require('./dashed_line.webp') });
