/*
 * Connects incoming push messages with their handler and renders nothing. Once a patient is known
 * the listeners are registered, and each arrival goes to `receive`, which imports the handler and
 * gives it the client, the patient, the alert functions and the navigation it may use. Errors from
 * the import or the handler are logged here.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { Navigation } from '@/common/navigation';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { useClient } from '@/graphql/client/context';
import { CommonBugFender } from '@/platform/logging';
import type { PushMessage } from '@/platform/push';
import { registerPushListeners, type Arrival } from './registerPushListeners';
import type { PushHost } from './types';

/**
 * Climbs to the outermost navigator by recursion and returns the route in front there. Navigators
 * nested in that route are not looked into, so a screen inside the tabs is reported as the route
 * that holds the tabs.
 */
function frontRoute(navigation: Navigation): ReturnType<PushHost['frontRoute']> {
  const parent = navigation.getParent<Navigation>();
  if (parent) return frontRoute(parent);
  const { routes, index } = navigation.getState();
  return routes[index];
}

/** Acts on push messages while it is mounted. The code for that is fetched with the first message. */
export function NotificationListener() {
  const navigation = useNavigation<Navigation>();
  const client = useClient();
  const patient = useCurrentPatient();
  const { setDoctorJoinedChat } = useAppCommonData();
  const { showVelAlert, hideVelAlert, setLoading, setMedFeedback } = useUIElements();

  // As an effect event it sees the patient and client of the latest render, although the listeners
  // were registered in an earlier one.
  const receive = useEffectEvent(async (message: PushMessage, arrival: Arrival) => {
    try {
      const { handlePushMessage } = await import('./handlePushMessage');
      await handlePushMessage(message, arrival, {
        client,
        patient,
        setDoctorJoinedChat,
        showVelAlert,
        hideVelAlert,
        setLoading,
        setMedFeedback,
        open: navigation.navigate,
        // A function, not a value: the user may have moved to another screen by the time a handler
        // asks.
        frontRoute: () => frontRoute(navigation),
      });
    } catch (error) {
      void CommonBugFender('NotificationListener_firebase', error);
    }
  });

  // The message that opened the application may come before the family is known.
  const isUserKnown = Boolean(patient);
  // Depends on whether there is a patient, not on which one, so switching profiles does not
  // register the listeners anew. What `registerPushListeners` returns serves as the effect's
  // cleanup.
  useEffect(
    () => (isUserKnown ? registerPushListeners((...arrived) => void receive(...arrived)) : undefined),
    [isUserKnown],
  );
  return null;
}
