// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const SelectedTestReport = icon({}, { source: require('./selected_test_report.webp') });
