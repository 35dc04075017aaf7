import { Spinner } from '@/components/ui/Spinner';
import { useBackPress } from '@/components/ui/useBackPress';
import { useOneTapBooking } from './useOneTapBooking';

/** Lies over the open page while a link is turned into a booking of lab tests. */
export function OneTapBooking({ link }: { link: string }) {
  useOneTapBooking(link);
  useBackPress(true, () => {});
  return <Spinner />;
}
