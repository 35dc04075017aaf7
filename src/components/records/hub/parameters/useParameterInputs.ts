import { useState } from 'react';
import type { HeightUnit, Parameter } from './model';

type Typed = Partial<Record<Parameter, string>>;

/**
 * What the popups of one patient hold. Their page keeps it, since it draws its content anew at each visit: what was
 * typed stands there again after the back key and after a failure, and the unit also for the next patient.
 */
export function useParameterInputs(patientId: string | undefined) {
  const [unit, setUnit] = useState<HeightUnit>('cm');
  const [held, setHeld] = useState<{ patientId?: string; typed: Typed }>({ patientId, typed: {} });
  if (held.patientId !== patientId) setHeld({ patientId, typed: {} });
  return { unit, setUnit, typed: held.typed, setTyped: (typed: Typed) => setHeld({ patientId, typed }) };
}

export type ParameterInputs = ReturnType<typeof useParameterInputs>;
