/*
 * Holds the patient whose profile is incomplete, which also decides whether the overlay is open.
 * Done closes the overlay first and then saves, and the caller gets the completed patient only if
 * the save succeeds.
 */
import { useState } from 'react';
import { askForPatient, editProfile, type ProfileEdit } from '@/components/shared/people/saving/changes';
import { useFamily } from '@/components/shared/people/saving/useFamily';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { useClient } from '@/graphql/client/context';
import { useSaving } from '@/helpers/useSaving';
import type { Patient } from '@/providers/appCommonValues';

/** Asks for the date of birth and the gender that a profile lacks, and leads on with the completed one. */
export function useProfileCompletion(onCompleted: (patient: Patient) => void) {
  const client = useClient();
  const { refreshAfterSave } = useFamily();
  const { showVelAlert, setLoading } = useUIElements();
  const [patient, setPatient] = useState<Patient>();
  const { run } = useSaving(() =>
    showVelAlert({ title: common.uhOh, description: common.tryAgainLater, opacity: 1 }),
  );

  const save = (dateOfBirth: string, gender: string, opened: Patient) =>
    run('AddPatients_updateUserProfile', async () => {
      setLoading(true);
      try {
        // The edit sends the whole profile, so the other fields are read afresh rather than taken
        // from the patient that was opened. Only gender and date of birth come from the overlay.
        const stored = await askForPatient(client, opened);
        const saved = await editProfile(client, {
          id: opened.id,
          photoUrl: stored.photoUrl,
          relation: stored.relation as ProfileEdit['relation'],
          firstName: stored.firstName?.trim() ?? '',
          lastName: stored.lastName?.trim() ?? '',
          emailAddress: stored.emailAddress?.trim() ?? '',
          gender: gender as ProfileEdit['gender'],
          dateOfBirth,
        });
        // Neither awaited nor reported: the profile is already stored, and a failed refresh must
        // not look like a failed save.
        void refreshAfterSave(saved).catch(() => {});
        // The saved fields come last so that they replace the gaps in the opened patient.
        onCompleted({ ...opened, ...saved });
      } finally {
        setLoading(false);
      }
    });

  return {
    open: setPatient,
    /** What the overlay needs, while it is open. */
    overlay: patient && {
      selectedPatient: patient,
      onPressClose: () => setPatient(undefined),
      onPressDone(dateOfBirth: string, gender: string, opened: Patient) {
        setPatient(undefined);
        void save(dateOfBirth, gender, opened);
      },
    },
  };
}
