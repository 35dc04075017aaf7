import { Spinner } from '@/components/ui/Spinner';
import { useOneTapBooking } from './useOneTapBooking';

/** Lies over the open page while a link is turned into a booking of lab tests. */
export function OneTapBooking({ link }: { link: string }) {
  useOneTapBooking(link);
  return <Spinner />;
}
