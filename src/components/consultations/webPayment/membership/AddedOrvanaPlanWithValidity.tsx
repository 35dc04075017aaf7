/*
 * Shows a new member a title, followed by the savings and the last day of the membership where
 * these are known. The two lines are independent of each other, so the card can be drawn before
 * the membership's details have arrived.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { orvanaDoctors } from '@/config/strings/membership';
import { dateFormatterDDMM } from '@/helpers/dates';
import { generateTestID } from '@/helpers/testId';
import { OrvanaCard } from './OrvanaCard';
import { OrvanaSavings } from './OrvanaSavings';

type AddedOrvanaPlanWithValidityProps = {
  /**
   * Absent or 0 hides the line. The condition turns it into a boolean, as a bare 0 would be
   * rendered as text outside a Text element, which React Native doesn't allow.
   */
  orvanaSavings?: number;
  /** The membership, once the back end has told it. */
  orvanaPlanDetails?: { end_date?: string | null };
  isConsult?: boolean;
};

/** Greets somebody who has become a member with a purchase. */
export function AddedOrvanaPlanWithValidity(props: AddedOrvanaPlanWithValidityProps) {
  const { orvanaSavings, isConsult } = props;
  // Null, empty or absent hides the line; 2025-03-05 is shown as "5 March 2025".
  const lastDay = props.orvanaPlanDetails?.end_date;
  const { successfullyPurchashedOrvanaSubscription: title, validTill } = orvanaDoctors;
  return (
    <OrvanaCard>
      <Text style={styles.title}>{title}</Text>
      {!!orvanaSavings && (
        <OrvanaSavings
          amount={orvanaSavings}
          on={isConsult ? 'consult' : 'purchase'}
          style={styles.savings}
        />
      )}
      {!!lastDay && (
        <Text {...generateTestID('validTill')} style={styles.validity}>
          {validTill} <Text style={styles.day}>{dateFormatterDDMM(lastDay, 'D MMMM YYYY')}</Text>
        </Text>
      )}
    </OrvanaCard>
  );
}

/**
 * Shared by the title and the validity. The day needs neither value, since nested text inherits
 * them.
 */
const text = { lineHeight: 16, color: colors.SHERPA_BLUE };

const styles = StyleSheet.create({
  title: { ...fonts.IBMPlexSansRegular(11), ...text },
  savings: { marginTop: 5 },
  validity: { ...fonts.IBMPlexSansRegular(11), ...text, marginTop: 10 },
  day: fonts.IBMPlexSansMedium(11),
});
