/*
 * Fits the shared useRecordForm to vaccinations: it passes on the params, the frame with its
 * single kind and the failure message, then adds the state of the date picker. The result is the
 * shared form with some members replaced, so that the view need not name the kind it edits.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { dayOf } from '@/helpers/days';
import { filters, type Entry } from '../../form/entry';
import type { Section } from '../../form/sections';
import { useRecordForm } from '../../form/useRecordForm';
import type { AddVaccinationParams } from './params';
import { vaccination } from './vaccination';

const frame = {
  title: common.addVaccinationText,
  button: common.uploadVaccinationText,
  kinds: [vaccination],
};

export function useVaccinationForm({ selectedRecord, documentID, ...params }: AddVaccinationParams) {
  const { showVelAlert } = useUIElements();
  const [isPickingDate, setIsPickingDate] = useState(false);
  const form = useRecordForm(
    {
      ...params,
      selectedRecord: selectedRecord?.data,
      // The document tells whose a record is among those of the whole family only.
      documentID: params.allProfileClick ? documentID : '',
    },
    frame,
    {
      screen: 'AddVaccinationRecord',
      tellFailure: () => showVelAlert({ title: 'Network Error!', description: 'Please try again later.' }),
    },
  );
  // The cast to one section matches frame.kinds, which lists one kind; only the first section is
  // taken here.
  const [{ entry }] = form.sections as [Section];
  const change = (fields: Partial<Entry>) => form.change(vaccination.type, fields);

  // The shared form is spread first so that the change below, already bound to the vaccination's
  // type, takes the place of the one in form.
  return {
    ...form,
    frame,
    entry,
    change,
    // Text that the filter turns down is dropped, and the field, which shows entry, keeps its
    // former text.
    type(name: 'place' | 'number', text: string) {
      if (filters.text(text)) change({ [name]: text });
    },
    isPickingDate,
    pickDate() {
      Keyboard.dismiss();
      setIsPickingDate(true);
    },
    closeDate: () => setIsPickingDate(false),
    // The picker hands over a Date, while the form is given what dayOf makes of it.
    setDay(date: Date) {
      setIsPickingDate(false);
      form.setDate(dayOf(date));
    },
  };
}
