import { useClient } from '@/graphql/client/context';
import { useLoad } from '@/helpers/useLoad';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { store } from '@/store/store';
import { fetchSubscriptionsByStatus } from './loadStatus';

/**
 * For pages whose prices depend on whether the user is a member. Who follows a link has not passed home, which loads
 * it: such a page asks once, and `issue` names its failure. Others ask again whenever somebody of the family may have
 * bought a membership.
 */
export function useMembershipRefresh(isWanted = true, issue?: string) {
  const client = useClient();
  const app = useAppCommonData();
  const mobile = useCurrentPatient()?.mobileNumber ?? '';
  useLoad('membership', async () => fetchSubscriptionsByStatus(client, mobile, app, false, issue), {
    key: mobile,
    isLive: !issue,
    isWanted,
    onAnswer(status) {
      if (status?.isOrvanaMember === 'yes')
        app.setIsRenew(store.getState().orvanaMembership.renewNow === 'yes');
    },
  });
}
