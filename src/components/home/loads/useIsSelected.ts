import { useLayoutEffect, useRef } from 'react';
import { useCurrentPatient } from '@/providers/patients';

/** Tells whether somebody is still selected when an answer about them arrives. */
export function useIsSelected() {
  const id = useCurrentPatient()?.id;
  const selected = useRef(id);
  useLayoutEffect(() => {
    selected.current = id;
  }, [id]);
  return (patientId: string) => selected.current === patientId;
}
