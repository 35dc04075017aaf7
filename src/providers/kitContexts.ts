import { createContext } from 'react';

/** Contexts that the kit reads and the providers fill: the kit loads without the code of the providers. */

export type SelectedPatient = {
  id: string;
  firstName?: string | null;
  lastName?: string | null;
  mobileNumber?: string | null;
  uhid?: string | null;
  gender?: string | null;
  dateOfBirth?: string | null;
};

export const SelectedPatientContext = createContext<SelectedPatient | undefined>(undefined);

/** Everybody whose profile the user keeps. */
export const FamilyContext = createContext<
  readonly {
    id?: string;
    gender?: string | null;
    dateOfBirth?: string | null;
    isConsulted?: boolean | null;
  }[]
>([]);

/** Where deliveries go, once the user has said so. */
export const DeliveryPlaceContext = createContext<{ displayName?: string } | null>(null);

/** How many items the lab-test cart holds. */
export const LabTestCartCount = createContext(0);

/** Brings a patient's medicine cart up to date in the state store. */
export const ReadMedicineCart = createContext<((patientId: string) => Promise<unknown>) | undefined>(
  undefined,
);
