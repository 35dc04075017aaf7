/*
 * Shows a member one of six cards and opens the membership details from it. The status, the
 * savings, the end date and the renewal flag go through chooseCard, which returns the card's
 * number together with the state and action to report. The same flags then decide on the ground
 * behind the card and on what the details page is told. The card also passes the renewal flag on
 * to the common app data, where a purchase reads it.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/common/navigation';
import { dayText } from '@/helpers/dates';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { AppRoutes } from '@/common/routes';
import { colors } from '@/components/ui/theme';
import { postOrvanaWEGEvent } from '@/helpers/analytics/membershipEvents';
import { storedDayRead } from '@/helpers/days';
import { orvanaMembershipSelector } from '@/store/orvanaMembership/slice';
import { belongsToMember } from '@/store/pharmacyCart/slice';
import { chooseCard } from './chooseCard';
import { PeachBox } from './OrvanaCard';
import {
  OrvanaTypeCard1,
  OrvanaTypeCard2,
  OrvanaTypeCard3,
  OrvanaTypeCard4,
  OrvanaTypeCard5,
  OrvanaTypeCard6,
} from './typeCards';

/**
 * The keys are the numbers that chooseCard can return; a new number there needs an entry here.
 */
const cards = {
  1: OrvanaTypeCard1,
  2: OrvanaTypeCard2,
  3: OrvanaTypeCard3,
  4: OrvanaTypeCard4,
  5: OrvanaTypeCard5,
  6: OrvanaTypeCard6,
};

/** Tells a member how the membership stands, and leads to it. */
export function OrvanaStatusCard({ comingFrom }: { comingFrom: string }) {
  const navigation = useNavigation<Navigation>();
  const { orvanaStatus: status, healthCredits, setIsRenew } = useAppCommonData();
  const {
    orvanaPlanValidity: validity,
    orvanaSavings: savings,
    renewNow,
  } = useSelector(orvanaMembershipSelector);
  const isMember = useSelector(belongsToMember);
  const patient = useCurrentPatient();
  // Only the exact text "yes" counts, so a value not yet loaded means no renewal.
  const isRenewing = renewNow === 'yes';
  // Whatever is bought while this is set counts as a renewal.
  useEffect(() => setIsRenew(isRenewing), [isRenewing, setIsRenew]);

  const endDate = validity?.endDate;
  const choice = chooseCard({ status, isRenewing, savings, endDate });
  // Stands after the hooks, so the renewal flag is kept up to date even when no card is shown.
  if (!choice) return null;
  const { card, state, action } = choice;
  const isDisabled = status === 'disabled';

  // The event reports the state and action that belong to the card on the screen, as they come
  // from the same choice.
  function openDetails() {
    postOrvanaWEGEvent(patient, state, action, validity, isMember);
    // For a disabled membership isExpired is true; otherwise the key is left out altogether, since
    // spreading false adds nothing. The caller's route is named for a disabled or renewing
    // membership, and a fixed text for the others.
    navigation.navigate(AppRoutes.MembershipDetails, {
      membershipType: 'ORVANA PLAN',
      isActive: !isDisabled,
      ...(isDisabled && { isExpired: true }),
      comingFrom: isDisabled || isRenewing ? comingFrom : 'Orvana Benifits(Home Screen)',
      orvanaEventSource: 'Landing Home Page',
    });
  }

  // Whichever card is chosen gets the same props, so this component need not know which of them a
  // card uses.
  const Card = cards[card];
  const drawn = (
    <Card
      savings={savings}
      credits={healthCredits}
      expiry={validity?.expiry}
      expired={endDate ? dayText(storedDayRead(endDate)) : ''}
      renew={isRenewing}
      onButtonPress={openDetails}
    />
  );
  // A disabled or renewing membership is drawn straight on the white box; the others get the peach
  // ground and its border.
  return <View style={styles.box}>{isDisabled || isRenewing ? drawn : <PeachBox>{drawn}</PeachBox>}</View>;
}

const styles = StyleSheet.create({
  box: { marginTop: 12, marginHorizontal: 16, borderRadius: 8, backgroundColor: colors.WHITE },
});
