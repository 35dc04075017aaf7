import { inTime } from '@/common/inTime';
import { useWaiting } from '@/components/ui/useWaiting';
import { useClient } from '@/graphql/client/context';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useSaving } from '@/helpers/useSaving';
import { loadCampaign } from '@/store/referralProgram/campaign';

/** Goes on, as to the user's own referral link, once the campaign of today is known. */
export function useWithCampaign(tag: string, goOn: () => void) {
  const client = useClient();
  const { isBusy, run } = useSaving(handleGraphQlError);
  useWaiting(isBusy);
  return () =>
    void run(tag, async () => {
      await inTime(loadCampaign(client), 'Looking up the referral campaign');
      goOn();
    });
}
