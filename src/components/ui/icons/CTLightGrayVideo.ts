// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CTLightGrayVideo = icon({ size: 'sm_l' }, { source: require('./ct_light_gray_video.webp') });
