import { useEffect, useEffectEvent } from 'react';
import { sameUser } from '@/common/session';
import type { Patient } from '../appCommonValues';
import type { AuthStore } from './authStore';
import { defaultPatient, keepChosen, lastChosen } from './patientChoice';

/** Selects somebody where nobody is: whom the user chose last, else the account holder. */
export function usePatientSelection(auth: AuthStore, patients: Patient[], currentPatientId: string | null) {
  const select = useEffectEvent(async () => {
    const check = sameUser();
    const patient = (await lastChosen(patients)) ?? defaultPatient(patients);
    check();
    // The user may have chosen meanwhile.
    if (!patient || auth.get().currentPatientId) return;
    auth.change({ currentPatientId: patient.id });
    await keepChosen(patient);
  });
  const isOpen = !currentPatientId && patients.length > 0;
  useEffect(() => {
    if (isOpen) void select().catch(() => {});
  }, [isOpen]);
}
