/*
 * Loads the notification settings of the current patient, keeps the changes made on the screen and
 * saves them on the way out. The loaded answer serves until the first toggle copies it into state;
 * from then on the copy is shown and saved. Back is published only after the save has settled, so
 * the screen closes by a bus message and not by a direct navigation call.
 */
import { useIsFocused } from '@react-navigation/native';
import { isEqual } from 'es-toolkit/predicate/isEqual';
import { useRef, useState } from 'react';
import { useAuth } from '@/providers/Auth';
import { useCurrentPatient } from '@/providers/patients';
import { PubSubTypes } from '@/common/pubSubTypes';
import { useBackPress } from '@/components/ui/useBackPress';
import { useClient } from '@/graphql/client/context';
import {
  GET_NOTIFICATION_SETTINGS,
  SAVE_NOTIFICATION_SETTINGS,
} from '@/graphql/documents/account/notificationSettings';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { settle } from '@/helpers/settle';
import { useLoad } from '@/helpers/useLoad';
import { useSaving } from '@/helpers/useSaving';
import { publish } from '@/platform/bus';
import { allOff, valuesIn, type Field, type Values } from './model';

export function useNotificationSettings() {
  const client = useClient();
  const { getPatientApiCall } = useAuth();
  const patient = useCurrentPatient()?.id;
  const [changed, setChanged] = useState<{ patient?: string; values: Values }>();
  const saving = useSaving(handleGraphQlError);
  const backPresses = useRef(0);

  async function ask() {
    if (!patient) {
      // Once the profiles have brought a patient, the settings are loaded for them.
      await getPatientApiCall();
      // Throwing keeps values unset, so leave has nothing to save while there is no patient.
      throw new Error('There is no patient');
    }
    const { data } = await client.query({ query: GET_NOTIFICATION_SETTINGS, variables: { patient } });
    return valuesIn(data);
  }
  const settings = useLoad('NotificationSettings_load', ask, {
    key: patient,
    onFailure: (error) => handleGraphQlError(error),
  });
  // Changes count only for the patient they were made for: after a switch from patient A to B,
  // changed.patient no longer matches and the loaded answer is used.
  const values = changed && changed.patient === patient ? changed.values : settings.answer;

  const save = (chosen: Values) =>
    saving.run('NotificationSettings_saveData', async () => {
      const notificationSettingsInput = { patient: patient ?? '', ...chosen };
      await settle({
        send: async () => {
          await client.mutate({
            mutation: SAVE_NOTIFICATION_SETTINGS,
            variables: { notificationSettingsInput },
          });
          return true;
        },
        ask,
        // A match gives the same true as send, a difference gives undefined and not false. Both
        // sides have exactly the keys of the switches table, so no other field of the answer can
        // make them differ.
        resultIn: (held) => isEqual(held, chosen) || undefined,
      });
      publish(PubSubTypes.Back);
    });

  /** Saves the settings before it leaves, unless they were never loaded. */
  function leave() {
    // Another press during a running save must not send the mutation again.
    if (saving.isBusy) return;
    if (values) void save(values);
    else publish(PubSubTypes.Back);
  }
  // The header arrow leaves at once, the back key on its second press: the count goes from 0 to 1,
  // then to 2. After a failed load without values the first press is enough.
  useBackPress(useIsFocused(), () => {
    backPresses.current += 1;
    const hasFailed = !values && settings.state === 'failed';
    if (hasFailed || backPresses.current === 2) leave();
  });

  return {
    /** None after a failed load, as nobody knows them. */
    shown: values ?? (settings.state === 'loading' ? allOff : undefined),
    isBusy: saving.isBusy || settings.state === 'loading',
    leave,
    toggle(field: Field) {
      if (values) setChanged({ patient, values: { ...values, [field]: !values[field] } });
    },
  };
}
