// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const LineChartIcon = icon({}, { source: require('./line_chart_icon.webp') });
