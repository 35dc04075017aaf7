import { createContext } from 'react';

/** What the kit shows of providers that stand above it. They hand it down; the kit never reaches up. */

export type SelectedPatient = {
  id: string;
  firstName?: string | null;
  lastName?: string | null;
  mobileNumber?: string | null;
};

export const SelectedPatientContext = createContext<SelectedPatient | undefined>(undefined);

/** How many items the lab-test cart holds. */
export const LabTestCartCount = createContext(0);
