import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAuth } from '@/providers/Auth';
import { useCurrentPatient } from '@/providers/patients';
import { PubSubTypes } from '@/common/pubSubTypes';
import { inTime } from '@/common/inTime';
import { useBackPress } from '@/components/ui/useBackPress';
import { useClient } from '@/graphql/client/context';
import {
  GET_NOTIFICATION_SETTINGS,
  SAVE_NOTIFICATION_SETTINGS,
} from '@/graphql/documents/account/notificationSettings';
import { CommonBugFender } from '@/platform/logging';
import { publish } from '@/platform/bus';
import { valuesIn, type Field, type Values } from './model';

/** The values belong to the patient they were loaded for, whoever is selected by now. */
type Loaded = { patient: string; values: Values };
type Trouble = 'load' | 'save';

export function useNotificationSettings() {
  const client = useClient();
  const { getPatientApiCall } = useAuth();
  const patient = useCurrentPatient()?.id;
  const [loaded, setLoaded] = useState<Loaded>();
  const [isSaving, setIsSaving] = useState(false);
  const [trouble, setTrouble] = useState<Trouble>();
  const backPresses = useRef(0);
  const current = loaded?.patient === patient ? loaded : undefined;

  const load = useEffectEvent(async () => {
    // With a patient among the profiles this runs again.
    if (!patient) return getPatientApiCall().then(() => undefined);
    const query = {
      query: GET_NOTIFICATION_SETTINGS,
      variables: { patient },
    } as const;
    const { data } = await inTime(client.query(query), 'Loading the notification settings');
    return { patient, values: valuesIn(data) };
  });
  const [attempt, setAttempt] = useState(0);
  useEffect(() => {
    let isWanted = true;
    const finish = (answer: Loaded | undefined) => {
      if (!isWanted) return;
      setLoaded(answer);
      setTrouble(answer ? undefined : 'load');
    };
    load().then(finish, (error: unknown) => {
      void CommonBugFender('NotificationSettings_load', error);
      finish(undefined);
    });
    return () => {
      isWanted = false;
    };
  }, [patient, attempt]);

  async function save({ patient: owner, values }: Loaded) {
    setTrouble(undefined);
    setIsSaving(true);
    try {
      const variables = { notificationSettingsInput: { patient: owner, ...values } };
      const mutation = { mutation: SAVE_NOTIFICATION_SETTINGS, variables } as const;
      await inTime(client.mutate(mutation), 'Saving the notification settings');
      publish(PubSubTypes.Back);
    } catch (error) {
      void CommonBugFender('NotificationSettings_saveData', error);
      setTrouble('save');
    } finally {
      setIsSaving(false);
    }
  }

  /** What was never loaded is never saved. */
  function leave() {
    if (isSaving) return;
    if (current) void save(current);
    else publish(PubSubTypes.Back);
  }
  useBackPress(useIsFocused(), () => {
    backPresses.current += 1;
    if (!current || backPresses.current > 1) leave();
  });

  return {
    values: current?.values,
    trouble,
    isBusy: isSaving || (!current && !trouble),
    leave,
    leaveUnsaved: () => publish(PubSubTypes.Back),
    loadAgain() {
      setTrouble(undefined);
      setAttempt(attempt + 1);
    },
    toggle(field: Field) {
      if (!current) return;
      const { values } = current;
      setLoaded({ ...current, values: { ...values, [field]: !values[field] } });
    },
  };
}
