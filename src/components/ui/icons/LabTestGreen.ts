// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const LabTestGreen = icon({}, { source: require('./lab_test_green.webp') });
