/*
 * Holds the form rows that several kinds share; `satisfies` checks their shape but keeps their
 * exact types, so a kind can copy one and change a field.
 */
import { common } from '@/config/strings/common';
import type { Row } from './kind';

export const notes = {
  row: 'notes',
  name: 'notes',
  label: common.additional_text,
  placeholder: common.enter_additional_text,
} satisfies Row;

/**
 * Fills the subject into the first `{0}` of the text.
 */
export const nameOf = (subject: string) => common.enter_name_of_text.replace('{0}', subject);

export const doctor = {
  row: 'doctor',
  name: 'doctor',
  label: common.doctor_name_text,
  placeholder: common.enter_doctor_name_text,
} satisfies Row;

export const endDateOf = (subject: string) =>
  ({
    row: 'date',
    name: 'endDate',
    label: common.end_date_text,
    placeholder: common.enter_date_text.replace('{0}', subject),
  }) satisfies Row;
