import { useEffect, useEffectEvent, useState } from 'react';
import { getCorporateMembershipData } from '@/api/content';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { corporatePageOf, type CorporatePage } from './corporatePage';
import { useNotice } from './useNotice';

/** An employer's page about a plan; nothing is asked for without its id. */
export function useCorporatePage(planId: string) {
  const { run, stop } = useNewestWins();
  const notify = useNotice();
  const [answered, setAnswered] = useState<{ planId: string; page?: CorporatePage }>({ planId: '' });

  const load = useEffectEvent((id: string) =>
    run(() => getCorporateMembershipData(id), {
      onAnswer: ({ data }) =>
        setAnswered({ planId: id, page: data.success ? corporatePageOf(data) : undefined }),
      onFailure(error) {
        void CommonBugFender('getCorporateCMSData_MembershipDetails', error);
        setAnswered({ planId: id });
        notify('Something went wrong, please try again later', true);
      },
    }),
  );
  useEffect(() => {
    if (planId) load(planId);
    else stop();
  }, [planId, stop]);

  const isAnswered = answered.planId === planId;
  return { isPageLoading: !isAnswered, corporatePage: isAnswered ? answered.page : undefined };
}
