/*
 * Draws an employer's benefit page: a banner with a greeting, the benefit cards and the questions.
 * The content comes from `page`, and a part without data is left out, so without a page just the
 * greeting remains. `plan` plays no part in the drawing; when a card is pressed, `pageItemUse`
 * combines it with the item, and the result goes to `onPressBenefit`.
 */
import { StyleSheet, View } from 'react-native';
import { FAQComponent } from '@/components/shared/plans/faq/FAQComponent';
import type { PartnerSubscription } from '@/helpers/membership/heldPlans';
import { CachedImage } from '@/components/ui/CachedImage';
import { SectionName } from '@/components/ui/SectionName';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import { useCurrentPatient } from '@/providers/patients';
import type { CorporatePage } from '../loads/corporatePage';
import { pageItemUse, type BenefitUse } from './benefits/model';
import { CardContent } from './sections/CardContent';
import { sectionText } from './sections/sectionText';

type CorporateViewProps = {
  page?: CorporatePage;
  plan?: PartnerSubscription;
  /**
   * Decides what a press leads to; the view itself opens nothing.
   */
  onPressBenefit: (use: BenefitUse) => void;
};

/** What an employer gives, on the page that was written for its staff. */
export function CorporateView({ page, plan, onPressBenefit }: CorporateViewProps) {
  const patient = useCurrentPatient();
  // The defaults cover a missing page as well as missing lists, so the length checks below need no
  // further guard.
  const { packageBenefitData: items = [], packFAQs: questions = [] } = page ?? {};
  // The `!!` turns an empty text into false: React Native fails on a bare string outside a `Text`.
  // Cards are keyed by their identifier, or by their position where there is none. They are drawn
  // as active and not expired whatever the state of `plan` is.
  return (
    <>
      <View style={styles.banner}>
        <View style={styles.greeting}>
          {!!page?.corporateLogo && (
            <CachedImage
              source={{ uri: page.corporateLogo }}
              accessibilityLabel={page.corporateName}
              resizeMode="contain"
              contentPosition="left"
              style={styles.logo}
            />
          )}
          <Text style={styles.name}>{`Hi${ifKnown` ${patient?.firstName}`}!`}</Text>
          {!!page?.bannerText && <Text style={sectionText.body}>{page.bannerText}</Text>}
          {!!page?.packageName && <Text style={sectionText.heading}>{page.packageName}</Text>}
        </View>
        {!!page?.bannerImage && (
          <CachedImage source={{ uri: page.bannerImage }} resizeMode="contain" style={styles.picture} />
        )}
      </View>
      {items.length > 0 && (
        <View style={styles.benefits}>
          <SectionName leftText="Dedicated benefits for You" isInside />
          {items.map((item, at) =>
            item.benefitCTALabel ? (
              <Touchable
                key={item.benefitIdentifier ?? at}
                {...generateTestID(`button-benefit-${item.benefitIdentifier}`)}
                onPress={() => onPressBenefit(pageItemUse(item, plan))}
                style={styles.card}
              >
                <CardContent
                  heading={item.benefitName}
                  bodyText={item.benefitShortDesc}
                  icon={item.benefitImage}
                  imageStyle={styles.benefitPicture}
                  isActivePlan
                  isExpired={false}
                  isCorporateCard
                />
                <Text style={sectionText.action}>{item.benefitCTALabel}</Text>
              </Touchable>
            ) : (
              <View key={item.benefitIdentifier ?? at} style={styles.card} />
            ),
          )}
        </View>
      )}
      {questions.length > 0 && <FAQComponent data={questions} />}
    </>
  );
}

/**
 * Pictures loaded from an address need a set width and height to show up. The greeting takes the
 * width that the picture leaves: on a screen 360 wide that is 360 - 40 padding - 12 gap - 130 =
 * 178, and 320 without a picture.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 20,
    backgroundColor: colors.LIGHT_BLUE_BGK,
  },
  greeting: { flex: 1, alignItems: 'flex-start', gap: 6 },
  logo: { width: 80, height: 40 },
  name: { ...fonts.IBMPlexSansBold(20), lineHeight: 27, color: colors.SHERPA_BLUE },
  picture: { width: 130, height: 100 },
  benefits: { gap: 12, margin: 20 },
  card: { ...viewStyles.cardViewStyle, gap: 10, padding: 16 },
  benefitPicture: { width: 100, height: 65 },
});
