/*
 * Reports the taps of the symptom search to CleverTap, each with the attributes of the patient and
 * the name of the symptom.
 */
import type { SuggestedSymptom } from '@/api/symptoms';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import type { Patient } from '@/providers/appCommonValues';
import { patientAttributes } from '../patientAttributes';

export const symptomClicked = (patient: Patient | undefined, { name }: SuggestedSymptom) =>
  postCleverTapEvent(CleverTapEventName.SYMPTOM_TRACKER_SUGGESTED_SYMPTOMS_CLICKED, {
    ...patientAttributes(patient),
    'Symptom Clicked': name,
  });

/**
 * Takes the ticked symptoms already joined into one, so Cough and Fever arrive as the single name
 * "Cough, Fever".
 */
export const selectedSymptomsAdded = (patient: Patient | undefined, { name }: SuggestedSymptom) =>
  postCleverTapEvent(CleverTapEventName.SYMPTOM_TRACKER_ADD_SELECTED_SYMPTOMS_CLICKED, {
    ...patientAttributes(patient),
    'Selected Symptoms': name,
  });
