/*
 * Shows a held package, with placeholders while it loads and its cards, doctors, questions and
 * terms afterwards. useHeldPackage supplies the package, and useConsultedDoctors works from what
 * it returns. A booking takes two steps that share state: pressing a speciality stores it in
 * pending and opens the patient selector, and the patient chosen there completes the params for
 * the confirmation page. The menu leads to the cancellation page, but only for a package that is
 * marked as cancellable.
 */
import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { Header } from '@/components/ui/Header';
import { More } from '@/components/ui/icons/More';
import { ScrollView } from '@/components/ui/ScrollView';
import {
  renderConsultPackagePostPurchaseShimmerBottom,
  renderConsultPackagePostPurchaseShimmerTop,
} from '@/components/ui/shimmer/packages';
import { Spinner } from '@/components/ui/Spinner';
import { viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useBackPress } from '@/components/ui/useBackPress';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { consultPackageList as texts } from '@/config/strings/consultPackages';
import { navigateToHome } from '@/helpers/navigation';
import { generateTestID } from '@/helpers/testId';
import type { Patient } from '@/providers/appCommonValues';
import { MoreMenu } from '../../../appointments/online/MoreMenu';
import { ConsultPatientSelector } from '../../booking/ConsultPatientSelector';
import { goBack } from '../../leaving';
import { ConsultPackageFAQ } from '../../sections/ConsultPackageFAQ';
import { ConsultPackageHowItWorks } from '../../sections/ConsultPackageHowItWorks';
import { ConsultPackageTnc } from '../../sections/ConsultPackageTnc';
import type { HeldPackageParams, PackageCancellationParams } from '../../types';
import { ConsultedDoctors } from './ConsultedDoctors';
import { CustomerSupportDialer } from './CustomerSupportDialer';
import { bookingDetailsOf, specialitiesOf, type Speciality } from './model';
import { NameCard } from './NameCard';
import { SpecialitiesCard } from './SpecialitiesCard';
import { useConsultedDoctors } from './useConsultedDoctors';
import { useHeldPackage } from './useHeldPackage';

/** A package that the user holds: what is left of it, and the way to the next consultation. */
export function ConsultPackagePostPurchase() {
  // Both ids go into the key below, so a change in either mounts a new HeldPackage. An open menu
  // or a chosen speciality of the former package does not carry over.
  const { params } = useRoute<RouteProp<{ ConsultPackagePostPurchase: HeldPackageParams }>>();
  // A link may lead from one package to another while the page is open.
  return <HeldPackage key={`${params.subPlanId} ${params.subscriptionId}`} {...params} />;
}

/**
 * Knows three situations: loading, a package held, and neither of the two. In the last one the
 * cards receive an empty object, while the menu, booking and cancelling all check held itself.
 */
function HeldPackage(params: HeldPackageParams) {
  const { held, isLoading } = useHeldPackage(params);
  const { doctors, isAsking, bookAgain } = useConsultedDoctors(held);
  const navigation = useNavigation<Navigation>();
  const { showVelAlert } = useUIElements();
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const [isChoosing, setIsChoosing] = useState(false);
  // The speciality waiting for a patient. It stays set when the selector is closed without a
  // choice, which does no harm: the next press on a speciality replaces it before the selector
  // opens again.
  const [pending, setPending] = useState<Speciality>();
  /** Without the package its page still has what stands on every such page. */
  const shown = isLoading ? undefined : (held ?? {});
  // Back from another page this would be asked before the selector, which has the key for itself.
  useBackPress(useIsFocused() && !isChoosing, goBack);

  // The selector calls this with the chosen patient. It closes in any case, but without a package
  // or a waiting speciality nothing is booked. pending is cleared before leaving, so the page has
  // no old choice when the user returns.
  function book(patient: Patient) {
    setIsChoosing(false);
    if (!held || !pending) return;
    setPending(undefined);
    navigation.navigate(AppRoutes.ConfirmPackageConsult, {
      specialityName: pending.name,
      benefitId: pending.id,
      subscriptionId: held.subscription_id ?? '',
      subscriptionDetails: bookingDetailsOf(held),
      patient,
    });
  }

  function cancel() {
    setIsMenuOpen(false);
    // A missing package, missing cancellation details and a false flag all count as not
    // cancellable, so the cancellation page opens only on an explicit yes.
    if (!held?.cancellation?.is_cancellable) {
      showVelAlert({ title: common.uhOh, description: 'This subscription plan is not cancellable.' });
      return;
    }
    const cancellation: PackageCancellationParams = {
      subscriptionId: held.subscription_id ?? '',
      // Leads home and not back to this page, which would show a package that the user no longer
      // holds.
      onSubscriptionCancelled: () => navigateToHome(),
    };
    navigation.navigate(AppRoutes.ConsultPackageCancellation, cancellation);
  }

  const menuButton = (
    <Touchable
      {...generateTestID('button-packageMenu')}
      accessibilityLabel="Options"
      aria-expanded={isMenuOpen}
      onPress={() => setIsMenuOpen(!isMenuOpen)}
    >
      <More />
    </Touchable>
  );

  // The help line depends on the name in any case of letters: 'One Tap Doctor' goes without it,
  // 'OneTap' has no space and so gets it, and a package without a name gets none. The selector
  // stays mounted and is only shown or hidden through its prop.
  return (
    <View style={viewStyles.container}>
      <Header
        title={texts.packageDetail}
        leftIcon="backArrow"
        onPressLeftIcon={goBack}
        // The menu, which can cancel the package, waits until the package has loaded.
        rightComponent={held && !isLoading && menuButton}
      />
      <ScrollView>
        {isLoading && renderConsultPackagePostPurchaseShimmerTop()}
        {shown && (
          <>
            <NameCard held={shown} />
            <SpecialitiesCard
              specialities={specialitiesOf(shown)}
              onBook={(speciality) => {
                // Both updates come from one press and land in the same render, so the selector
                // does not open without a speciality to book.
                setPending(speciality);
                setIsChoosing(true);
              }}
            />
            {!!shown.name && !/one tap/i.test(shown.name) && <CustomerSupportDialer />}
            <ConsultedDoctors doctors={doctors} onPress={bookAgain} />
          </>
        )}
        <ConsultPackageHowItWorks />
        {isLoading && renderConsultPackagePostPurchaseShimmerBottom()}
        {shown && (
          <>
            <ConsultPackageFAQ faq={shown.meta?.freqeuntly_asked_questions} />
            <ConsultPackageTnc tncText={shown.meta?.terms_and_conditions} />
          </>
        )}
      </ScrollView>
      {isMenuOpen && (
        <MoreMenu
          title={texts.cancelSubscription}
          onPressCancel={cancel}
          onClose={() => setIsMenuOpen(false)}
        />
      )}
      <ConsultPatientSelector
        visiblity={isChoosing}
        setPatient={book}
        onCloseClicked={() => setIsChoosing(false)}
        onOutboundClicked={() => setIsChoosing(false)}
      />
      <Spinner visible={isAsking} />
    </View>
  );
}
