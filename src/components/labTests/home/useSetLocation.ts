import { useAppCommonData } from '@/providers/AppCommonData';
import { locationOf } from './model';

/** Makes a place the one where samples are collected, which is also the place of the whole application. */
export function useSetLocation() {
  const { setDiagnosticLocation, setLocationDetails } = useAppCommonData();
  return (place: Parameters<typeof locationOf>[0]) => {
    const location = locationOf(place);
    setDiagnosticLocation(location);
    setLocationDetails(location);
  };
}
