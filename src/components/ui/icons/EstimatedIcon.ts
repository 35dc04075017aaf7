// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const EstimatedIcon = icon({ size: 'sm' }, { source: require('./estimated_icon.webp') });
