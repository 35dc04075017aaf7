import { useEffect, useRef, type ComponentRef } from 'react';
import type { ScrollView } from 'react-native';

const PAUSE = 300;
const GAP = 10;

/** Scrolls the checkout to the choice of the patient, or to the end of the bill. */
export function usePageScroll() {
  const page = useRef<ComponentRef<typeof ScrollView>>(null);
  const patients = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return {
    page,
    setPatientListYPos: (y: number) => {
      patients.current = y;
    },
    toPatients: () => page.current?.scrollTo({ y: patients.current - GAP, animated: true }),
    /** Scrolls after a pause, in which the bill is drawn with its new lines. */
    toEnd() {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => page.current?.scrollToEnd({ animated: true }), PAUSE);
    },
  };
}
