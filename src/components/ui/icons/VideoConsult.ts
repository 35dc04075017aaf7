// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const VideoConsult = icon({ size: 'sm' }, { source: require('./video_consult.webp') });
