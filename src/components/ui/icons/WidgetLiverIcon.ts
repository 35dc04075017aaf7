// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const WidgetLiverIcon = icon({}, { source: require('./widget_liver_icon.webp') });
