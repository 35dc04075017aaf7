// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const MedicalAssessment = icon({}, { source: require('./medical_assessment.webp') });
