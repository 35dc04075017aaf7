import { inTime } from '@/common/inTime';
import { useClient } from '@/graphql/client/context';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useSaving } from '@/helpers/useSaving';
import { loadCampaign } from '@/store/referralProgram/campaign';

/** Goes on, as to the user's own referral link, once the campaign of today is known. */
export function useWithCampaign(tag: string, goOn: () => void) {
  const client = useClient();
  const { run } = useSaving(handleGraphQlError);
  return () =>
    void run(tag, async () => {
      await inTime(loadCampaign(client), 'Looking up the referral campaign');
      goOn();
    });
}
