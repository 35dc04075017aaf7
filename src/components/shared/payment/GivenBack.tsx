import { sumBy } from 'es-toolkit/math/sumBy';
import type { Maybe } from '@/common/maybe';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { rupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';

type Refunds = Maybe<readonly Maybe<{ amount: number | null }>[]>;

/** On the result of a payment: what of it goes back, for a part that was cancelled before the money came. */
export function GivenBack({ refunds }: { refunds: Refunds }) {
  const amount = sumBy(refunds ?? [], (refund) => refund?.amount ?? 0);
  if (!amount) return null;
  return (
    <Text
      {...generateTestID('givenBack')}
      style={{
        ...fonts.IBMPlexSansMedium(14),
        lineHeight: 20,
        color: colors.SHERPA_BLUE,
        textAlign: 'center',
      }}
    >
      {`${rupees(amount)} is on its way back to you for what was cancelled since.`}
    </Text>
  );
}
