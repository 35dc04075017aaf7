/*
 * Saves one medical parameter and tells the caller how it ended. An update posts its event,
 * fetches the patient's present history, sends the new value with the other two, and then
 * refreshes the family data while a pause runs. Any step that throws skips the rest, so onSaved is
 * called only at the very end.
 */
import { askForFamily, askForPatient } from '@/components/shared/people/saving/changes';
import { useFamily } from '@/components/shared/people/saving/useFamily';
import { useClient } from '@/graphql/client/context';
import { UPDATE_PATIENT_MEDICAL_PARAMETERS } from '@/graphql/documents/account/profiles';
import type { VariablesOf } from '@/graphql/graphql';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { removeNullFromObj } from '@/helpers/safeAccess';
import { noResult, settle } from '@/helpers/settle';
import { useSaving } from '@/helpers/useSaving';
import type { Patient } from '@/providers/appCommonValues';
import { parameterSent } from './events';
import type { Parameter } from './model';

type Parameters = Omit<
  NonNullable<VariablesOf<typeof UPDATE_PATIENT_MEDICAL_PARAMETERS>['patientMedicalParameters']>,
  'patientId'
>;

/** The popup stays in front for so long after the answer. */
const PAUSE = 1800;

/** Stores a height, a weight or a blood group in somebody's profile. */
export function useUpdateParameter(patient: Patient, onSaved: () => void, onFailure: () => void) {
  const client = useClient();
  const { refreshAfterSave } = useFamily();
  // The popup is closed before the error is reported.
  const { isBusy, run } = useSaving(() => {
    onFailure();
    handleGraphQlError();
  });

  async function send(parameter: Parameter, value: string, history: Patient['patientMedicalHistory']) {
    const { height, weight, bloodGroup } = history ?? {};
    // All three parameters go out together. The changed one is written last so that it replaces
    // its old value: a record of 160 and 58 with a new weight of 60 sends 160 and 60.
    const parameters = removeNullFromObj({ height, weight, bloodGroup, [parameter]: value });
    const patientMedicalParameters = { patientId: patient.id, ...(parameters as Parameters) };
    const { data } = await client.mutate({
      mutation: UPDATE_PATIENT_MEDICAL_PARAMETERS,
      variables: { patientMedicalParameters },
    });
    // An answer without a patient counts as a failure, although the request itself came back.
    if (!data.updatePatientMedicalParameters?.patient) throw noResult();
    return true;
  }

  const update = (parameter: Parameter, value: string) =>
    run('HealthRecordsHome_UPDATE_PATIENT_MEDICAL_PARAMETERS_PHR', async () => {
      // Comes before the save, while the patient still holds the old record from which the event's
      // name is chosen.
      parameterSent(patient, parameter);
      // Compares the exact text, so it holds only when the record has the value just as it was
      // sent.
      const isHeld = (one: Patient) =>
        one.id === patient.id && one.patientMedicalHistory?.[parameter] === value;
      // The other two values are sent again, so they are taken from this answer and not from the
      // patient passed in, which may be older.
      const { patientMedicalHistory: history } = await askForPatient(client, patient);
      // If the family asked for by ask holds the new value, resultIn gives true; otherwise it
      // gives undefined, never false.
      await settle({
        send: () => send(parameter, value, history),
        ask: () => askForFamily(client),
        resultIn: (family) => family.some(isHeld) || undefined,
      });
      const changed = { ...history, [parameter]: value } as typeof history;
      // Refresh and pause run side by side, so the longer one counts: a refresh of 500 ms still
      // waits until 1800, one of 2500 ms adds no pause.
      await Promise.all([
        refreshAfterSave({ id: patient.id, patientMedicalHistory: changed }),
        new Promise((resolve) => setTimeout(resolve, PAUSE)),
      ]);
      onSaved();
    });

  return { isBusy, update };
}
