// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CTVideo = icon({ size: 'sm_l' }, { source: require('./ct_video.webp') });
