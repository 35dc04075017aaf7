/*
 * Draws the body of the Orvana plan's page: banner, savings, a card per benefit, questions and
 * terms. The benefits come from the subscription in the app's common data, while the expiry flag
 * and the tap handler come from the parent. A tapped card passes through benefitUse, which reduces
 * the benefit to the type, action and message that the handler acts on.
 */
import { StyleSheet, View } from 'react-native';
import { FAQComponent } from '@/components/shared/plans/faq/FAQComponent';
import { SectionName } from '@/components/ui/SectionName';
import { viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { Orvana } from '@/config/strings/membership';
import { generateTestID } from '@/helpers/testId';
import { useAppCommonData } from '@/providers/AppCommonData';
import { benefitUse, type BenefitUse } from './benefits/model';
import { CardContent } from './sections/CardContent';
import { MembershipBanner } from './sections/MembershipBanner';
import { OrvanaSavings } from './sections/OrvanaSavings';
import { sectionText } from './sections/sectionText';
import { TermsAndConditions } from './sections/TermsAndConditions';

type OrvanaViewProps = { isExpired: boolean; comingFrom?: string; onPressBenefit: (use: BenefitUse) => void };

export function OrvanaView({ isExpired, comingFrom, onPressBenefit }: OrvanaViewProps) {
  const { orvanaSubscription } = useAppCommonData();
  // With no subscription the list is empty, so the section heading stands without cards and the
  // rest of the page still draws.
  const benefits = orvanaSubscription?.benefits ?? [];
  // Cards of an expired plan stay on the page, but the isExpired check inside onPress keeps them
  // from being followed, however Touchable treats aria-disabled. The index serves as key where a
  // benefit has no _id.
  return (
    <>
      <MembershipBanner membershipType={Orvana.planName} isExpired={isExpired} />
      <OrvanaSavings isExpired={isExpired} comingFrom={comingFrom} />
      <View style={styles.sections}>
        <SectionName leftText="AVAILABLE BENEFITS" leftTextStyle={isExpired && sectionText.ended} isInside />
        {benefits.map((benefit, at) => (
          <Touchable
            key={benefit._id ?? at}
            {...generateTestID(`button-benefit-${benefit._id}`)}
            aria-disabled={isExpired}
            onPress={() => !isExpired && onPressBenefit(benefitUse(benefit))}
            style={styles.card}
          >
            <CardContent
              heading={benefit.headerContent}
              bodyText={benefit.description}
              icon={benefit.icon}
              isActivePlan
              isExpired={isExpired}
            />
          </Touchable>
        ))}
      </View>
      <FAQComponent data={Orvana.FAQ} />
      <View style={styles.sections}>
        <TermsAndConditions isOrvanaPlan />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  sections: { gap: 12, marginHorizontal: 20, marginVertical: 16 },
  card: { ...viewStyles.cardViewStyle, padding: 16 },
});
