import { useState } from 'react';
import { canBeReferred } from '@/components/shared/people/saving/registrations';
import { useClient } from '@/graphql/client/context';
import { useLoad } from '@/helpers/useLoad';

/** The referral code, asked for where it can still bring a reward. */
export function useReferral() {
  const client = useClient();
  const [code, setCode] = useState('');
  const { answer: isAskedFor = false } = useLoad('SignUp_canBeReferred', () => canBeReferred(client), {
    onAnswer: (canBe) => canBe || setCode(''),
  });

  return { code, setCode, isAskedFor };
}
