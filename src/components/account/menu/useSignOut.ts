import { useState } from 'react';
import { setTagalysConfig } from '@/api/productSearchEvents';
import { goTo } from '@/helpers/goTo';
import { useAuth } from '@/providers/Auth';
import { useAllCurrentPatients } from '@/providers/patients';
import { AppRoutes } from '@/common/routes';
import { StorageKeys } from '@/common/storageKeys';
import { inTime } from '@/common/inTime';
import { useClient } from '@/graphql/client/context';
import { DELETE_DEVICE_TOKEN } from '@/graphql/documents/account/devices';
import { CommonBugFender } from '@/platform/logging';
import { storage } from '@/platform/storage';
import { userLoggedOut } from './events';

/** Milliseconds after which the user is signed out even if the device token was not deleted. */
const TOKEN_LIMIT = 5000;

async function storedDeviceToken() {
  const text = await storage.get(StorageKeys.deviceToken);
  return text ? (JSON.parse(text) as string) : '';
}

export function useSignOut() {
  const client = useClient();
  const { signOut } = useAuth();
  const { currentPatient, allCurrentPatients } = useAllCurrentPatients();
  const [isSigningOut, setIsSigningOut] = useState(false);

  /** No message for this user may reach the phone any more. */
  async function deleteDeviceToken() {
    const variables = { deviceToken: await storedDeviceToken(), patientId: currentPatient?.id ?? '' };
    await client.mutate({ mutation: DELETE_DEVICE_TOKEN, variables });
  }

  async function leave() {
    setIsSigningOut(true);
    try {
      await inTime(deleteDeviceToken(), 'Deleting the device token', TOKEN_LIMIT);
    } catch (error) {
      void CommonBugFender('MyAccount_deleteDeviceToken', error);
    }
    userLoggedOut({ patient: currentPatient, family: allCurrentPatients });
    // Empties everything that holds data of the user, the device's storage included.
    await signOut();
    setTagalysConfig(null);
    goTo({ name: AppRoutes.Login, isReset: true });
  }

  return { isSigningOut, signOut: () => void leave() };
}
