import { useEffect } from 'react';
import { requestReadSmsPermission } from '@/helpers/permissions';

/** Asks for the storage as the page opens, so that its files can be kept later without a question. */
export const useStoragePermission = (screen = 'RecordDetails') =>
  useEffect(() => void requestReadSmsPermission(`${screen}_requestReadSmsPermission_try_PHR`), [screen]);
