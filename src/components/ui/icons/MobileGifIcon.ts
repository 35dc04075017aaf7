// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const MobileGifIcon = icon({ size: 'lg' }, { source: require('./mobile_gif_icon.gif') });
