import { useEffect, useRef, type ComponentRef } from 'react';
import type { ScrollView } from 'react-native';

const PAUSE = 300;
const GAP = 10;

/** Where the page moves by itself. */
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
    /** What a choice adds to the bill has to be drawn first. */
    toEnd() {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => page.current?.scrollToEnd({ animated: true }), PAUSE);
    },
  };
}
