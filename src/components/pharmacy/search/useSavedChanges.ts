import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useSelector } from 'react-redux';
import { pharmacyCartSelector, setSaveCartApiSuccessValue } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';

type Report = (hasMessage: boolean) => void;

/**
 * Every saved change of the cart is reported, of quick ones the last. The page says how with each change that it asks
 * for; the back end may have had something to say about it.
 */
export function useSavedChanges() {
  const isFocused = useIsFocused();
  const { isSaveCartApiSuccess: isSaved } = useSelector(pharmacyCartSelector);
  const report = useRef<Report>(undefined);
  const tell = useEffectEvent(() => {
    // What the pages above it save is theirs to report.
    if (isFocused) report.current?.(Boolean(store.getState().pharmacyCart.serverCartMessageDetails?.value));
    store.dispatch(setSaveCartApiSuccessValue(false));
  });
  useEffect(() => {
    if (isSaved) tell();
  }, [isSaved]);
  return (next: Report) => {
    report.current = next;
  };
}
