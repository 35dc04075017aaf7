import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import { forgetFailedTries, readFailedTries, storeFailedTries } from './lockRecord';

/** How often a wrong code was entered for a number; leaving the application does not start it again. */
export function useFailedTries(phoneNumber: string) {
  const count = useRef(0);

  useEffect(() => {
    const read = async () => {
      count.current = await readFailedTries(phoneNumber);
    };
    void read();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') void read();
    });
    return () => subscription.remove();
  }, [phoneNumber]);

  return {
    /** Counts one more; gives the failures before it. */
    add: () => {
      count.current += 1;
      void storeFailedTries(phoneNumber, count.current);
      return count.current - 1;
    },
    startAgain: () => {
      count.current = 0;
    },
    forget: () => {
      count.current = 0;
      return forgetFailedTries(phoneNumber);
    },
  };
}
