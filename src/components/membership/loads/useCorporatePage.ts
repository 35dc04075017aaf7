/*
 * Loads an employer's page by the id of its plan and converts it for display; a failure brings up
 * a notice whose button also leaves the page.
 */
import { getCorporateMembershipData } from '@/api/content';
import { useLoad } from '@/helpers/useLoad';
import { corporatePageOf } from './corporatePage';
import { useNotice } from './useNotice';

/** An employer's page about a plan; nothing is asked for without its id. */
export function useCorporatePage(planId: string) {
  const notify = useNotice();
  const page = useLoad(
    'getCorporateCMSData_MembershipDetails',
    async () => {
      const { data } = await getCorporateMembershipData(planId);
      return data.success ? corporatePageOf(data) : undefined;
    },
    { key: planId, onFailure: () => notify('Something went wrong, please try again later', true) },
  );

  // With an empty id this is never loading, so a caller that needs no such page is not kept
  // waiting.
  return { isPageLoading: planId !== '' && page.state === 'loading', corporatePage: page.answer };
}
