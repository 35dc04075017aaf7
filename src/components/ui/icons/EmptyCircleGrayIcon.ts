// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const EmptyCircleGrayIcon = icon({}, { source: require('./empty_circle_gray_icon.webp') });
