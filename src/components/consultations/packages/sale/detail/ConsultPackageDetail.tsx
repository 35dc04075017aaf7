/*
 * Shows one package on sale with its description, its plans as a radio group, the benefits of the
 * chosen plan and the general sections below. The hook of the page holds the load, the choice and
 * the patient chooser, and this component turns them into views. A press on a plan changes the
 * selected index, which in turn decides the benefits shown and the plan that is bought. In the
 * foot a buyer with a profile gets the purchase button, and others get the sign-up form in its
 * place.
 */
import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SignUpForm } from '@/components/shared/people/signUpForm/SignUpForm';
import { Button, ButtonStyles } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { HtmlText, regularFace } from '@/components/ui/HtmlText';
import { ScrollView } from '@/components/ui/ScrollView';
import {
  renderConsultPackageDeatilShimmerTop,
  renderConsultPackagePostPurchaseShimmerBottom,
} from '@/components/ui/shimmer/packages';
import { Text } from '@/components/ui/Text';
import { colors, viewStyles } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import { consultPackageList as texts } from '@/config/strings/consultPackages';
import { inCompleteRegistrationFlow } from '@/config/strings/signUp';
import { ConsultPatientSelector } from '../../booking/ConsultPatientSelector';
import { goBack } from '../../leaving';
import { ConsultPackageFAQ } from '../../sections/ConsultPackageFAQ';
import { ConsultPackageHowItWorks } from '../../sections/ConsultPackageHowItWorks';
import { ConsultPackageTnc } from '../../sections/ConsultPackageTnc';
import { packageBanner } from '../../sections/packageBanner';
import { PlanBenefits } from './PlanBenefits';
import { PlanCard } from './PlanCard';
import { useConsultPackageDetail, type PackageDetailParams } from './useConsultPackageDetail';

/** One package before it is bought: what it is, and its plans to choose from. */
export function ConsultPackageDetail() {
  const { params } = useRoute<RouteProp<{ ConsultPackageDetail: PackageDetailParams }>>();
  // A link may lead from one package to another while the page is open.
  return <PackageOnSale key={params.planId} {...params} />;
}

/**
 * The key given above mounts this anew for another planId, so a chosen plan or an open chooser
 * does not carry over. Otherwise index 2, chosen in a package with three plans, would point past
 * the end of one with a single plan.
 */
function PackageOnSale(params: PackageDetailParams) {
  const page = useConsultPackageDetail(params);
  // The HTML text needs its width in numbers. The description has a margin of 20 on both sides, so
  // a window 390 wide leaves 350.
  const { width } = useWindowDimensions();
  const { chooser } = page;
  // Back from another page this would be asked before the chooser, which has the key for itself.
  useBackPress(useIsFocused() && !chooser.isOpen, goBack);
  // One title serves both the purchase button and the look-alike inside the sign-up form, so the
  // foot reads the same with and without a profile.
  const title = page.isOneTap ? texts.bookOneTap : texts.prodeedToPay;

  // Called once loading has ended, which includes a failed load. Details are then undefined, the
  // plan list falls back to an empty array, and the sections that depend on them get undefined.
  function content() {
    const { Packagedata: about, Plandata: plans = [] } = page.details ?? {};
    // May be empty, in which case the frame with its margins is left out as well.
    const banner = packageBanner(about?.PackageMobileBanner);
    return (
      <>
        {banner && <View style={styles.banner}>{banner}</View>}
        {!!about?.PackageLongDescription && (
          <View style={styles.about}>
            <HtmlText
              html={about.PackageLongDescription}
              contentWidth={width - 40}
              baseStyle={descriptionStyle}
            />
          </View>
        )}
        <View role="radiogroup" aria-label="Plans">
          {plans.map((plan, index) => (
            <PlanCard
              key={plan.PlanCMSIdentifier ?? index}
              plan={plan}
              isChosen={index === page.selected}
              onPress={() => page.select(index)}
            />
          ))}
        </View>
        <PlanBenefits benefits={page.plan?.planBenefitData} />
        <ConsultPackageHowItWorks />
        <ConsultPackageFAQ faq={about?.PackageFaq} />
        <ConsultPackageTnc tncText={about?.PackageTermConditions} />
      </>
    );
  }

  // The button stays disabled while no plan is chosen or the first plan lists no benefits. The
  // chooser is mounted for as long as it is open but shown just while this page has focus, so it
  // keeps its state when a screen opened from it lies on top.
  return (
    <View style={viewStyles.container}>
      <Header title={texts.packageDetail} leftIcon="backArrow" onPressLeftIcon={goBack} />
      <ScrollView contentContainerStyle={styles.page}>
        {page.isLoading ? (
          <>
            {renderConsultPackageDeatilShimmerTop()}
            <ConsultPackageHowItWorks />
            {renderConsultPackagePostPurchaseShimmerBottom()}
          </>
        ) : (
          content()
        )}
      </ScrollView>
      <View style={styles.foot}>
        {page.hasProfile ? (
          <Button
            title={title}
            disabled={!page.plan || !page.details?.Plandata?.[0]?.planBenefitData?.length}
            onPress={page.buy}
          />
        ) : (
          <SignUpForm
            open
            title={inCompleteRegistrationFlow.addPatientdetails}
            navSrc="Consult Package"
            btn={
              <View style={ButtonStyles.containerStyles}>
                <Text style={ButtonStyles.titleTextStyle}>{title}</Text>
              </View>
            }
          />
        )}
      </View>
      {chooser.isOpen && (
        <ConsultPatientSelector
          visiblity={chooser.isShown}
          setPatient={chooser.choose}
          onCloseClicked={chooser.close}
          onOutboundClicked={chooser.close}
        />
      )}
    </View>
  );
}

/**
 * Marked as const so that textAlign keeps the literal type 'center', which a text style asks for,
 * instead of widening to string.
 */
const descriptionStyle = {
  fontFamily: regularFace,
  fontSize: 14,
  lineHeight: 20,
  color: colors.SHERPA_BLUE,
  textAlign: 'center',
} as const;

/**
 * The horizontal margin of about is counted in the width given to the description, so the two
 * change together. In foot the vertical padding of 12 wins over the general 20, which remains for
 * the sides.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: 20 },
  banner: { overflow: 'hidden', marginTop: 16, marginHorizontal: 20, borderRadius: 5 },
  about: { marginTop: 12, marginHorizontal: 20 },
  foot: { padding: 20, paddingVertical: 12, backgroundColor: colors.WHITE },
});
