import { useEffect, useEffectEvent, useState } from 'react';
import { canBeReferred } from '@/components/shared/people/saving/registrations';
import { useClient } from '@/graphql/client/context';

/** The referral code, asked for where it can still bring a reward. */
export function useReferral() {
  const client = useClient();
  const [code, setCode] = useState('');
  const [isAskedFor, setIsAskedFor] = useState(false);

  const check = useEffectEvent(() => canBeReferred(client));
  useEffect(() => {
    check().then(
      (canBe) => {
        setIsAskedFor(canBe);
        if (!canBe) setCode('');
      },
      () => {},
    );
  }, []);

  return { code, setCode, isAskedFor };
}
