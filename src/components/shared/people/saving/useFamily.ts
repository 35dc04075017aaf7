import { useAppCommonData } from '@/providers/AppCommonData';
import type { Patient } from '@/providers/appCommonValues';
import { useAuth } from '@/providers/Auth';
import { patientsOf } from '@/providers/auth/profiles';
import { storage } from '@/platform/storage';

const without = (id: string) => (family: Patient[]) => family.filter((one) => one.id !== id);

function withChange(saved: Patient) {
  return (family: Patient[]) =>
    family.some(({ id }) => id === saved.id)
      ? family.map((one) => (one.id === saved.id ? { ...one, ...saved } : one))
      : [...family, saved];
}

/**
 * Brings the application's list of profiles up to date after a change that the back end has made. Where the
 * list cannot be fetched, the change is made in the list at hand: a saved profile must not look unsaved.
 */
export function useFamily() {
  const { getPatientApiCall } = useAuth();
  const { savePatientDetails, setSavePatientDetails } = useAppCommonData();

  async function refresh(change: (family: Patient[]) => Patient[]): Promise<Patient[]> {
    try {
      return patientsOf(await getPatientApiCall());
    } catch {
      const patients = change(savePatientDetails);
      // Signing out meanwhile has emptied the device, and nothing of the family may come back.
      if (!(await storage.get('phoneNumber'))) return patients;
      setSavePatientDetails(change);
      await storage.set(
        'currentPatient',
        JSON.stringify({ data: { getPatientByMobileNumber: { patients } } }),
      );
      await storage.set('callByLumyx', 'false');
      return patients;
    }
  }

  return {
    refresh,
    refreshAfterSave: (saved: Patient) => refresh(withChange(saved)),
    refreshAfterDelete: (id: string) => refresh(without(id)),
  };
}
