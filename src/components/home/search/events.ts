/*
 * Reports the search to CleverTap. useLookup calls postSearchQueryEvent whenever a line of
 * business settles, well or badly, so a search that runs to its end reports three times. That
 * report needs the patients from their provider and therefore comes from a hook, while the report
 * of an opened doctor profile takes all it needs from the doctor and is a plain function.
 */
import { useAllCurrentPatients } from '@/providers/patients';
import { StorageKeys } from '@/common/storageKeys';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { getAge } from '@/helpers/dates';
import { getUserType } from '@/helpers/profiles';
import { storage } from '@/platform/storage';
import { store } from '@/store/store';
import { suggestionsIn, type Doctor, type Found, type Vertical } from './model';

const nameOfLine: Record<Vertical, string> = {
  TEST_REPORT: 'Diagnostic',
  MEDICATION: 'Pharma',
  CONSULTATION: 'Consult',
};

export function useSearchEvents() {
  const { currentPatient: patient, allCurrentPatients } = useAllCurrentPatients();
  return {
    /** Reports the answer of one line of business, with what the others have found by then. */
    async postSearchQueryEvent(text: string, line: Vertical, isSuccess: boolean, found: Found) {
      // Storage that cannot be read counts like a missing value: anything but "yes" is reported as
      // "No", and the event still goes out.
      const isMember = await storage.get(StorageKeys.isOrvanaMember).catch(() => null);
      // These are the rows at the moment this line settled. If the doctors answer before the lab
      // tests, the event for Consult tells of 0 tests, even if three turn up later.
      const { MEDICATION: medicines, TEST_REPORT: tests, CONSULTATION: consults } = found;
      postCleverTapEvent('Homepage Search Bar Query Input', {
        User_Type: getUserType(allCurrentPatients),
        'Patient Name': patient?.firstName,
        'Patient Id': patient?.id,
        'Patient UHID': patient?.uhid,
        'Patient age': getAge(patient?.dateOfBirth),
        'Orvana Member': isMember === 'yes' ? 'Yes' : 'No',
        'Customer ID': patient?.id,
        'Orvana Member Type': store.getState().orvanaMembership.isOrvanaExpired ? 'Orvana Expired' : 'NA',
        'Mobile number': patient?.mobileNumber,
        'Page name': 'HomePage',
        'Patient gender': patient?.gender,
        Keyword: text,
        Status: isSuccess ? 'Success' : 'Fail',
        Vertical: nameOfLine[line],
        'Consult Search Result': consults.length,
        'Pharma Search Result': medicines.length,
        'Test Search Result': tests.length,
        ...suggestionsIn(consults),
        'Search Result Successful': consults.length || tests.length || medicines.length !== 1 ? 'Yes' : 'No',
      });
    },
  };
}

export const postDoctorProfileViewedEvent = (doctor: Doctor) =>
  postCleverTapEvent('Consult Doctor Profile viewed', {
    'Nav src': 'Searchbar',
    'Doctor id': doctor.id,
    'Doctor Name': doctor.displayName,
    Specialty: doctor.specialtydisplayName,
  });
