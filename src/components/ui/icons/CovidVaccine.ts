// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CovidVaccine = icon({}, { source: require('./covid_vaccine.webp') });
