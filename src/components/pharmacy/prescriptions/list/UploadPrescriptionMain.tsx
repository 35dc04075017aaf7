/*
 * Forms the screen where an order by prescription starts, with a sample, the upload options and a
 * picker for past prescriptions. Files and records both go to useAddPrescriptions, which puts them
 * into the cart. The screen does not wait for an answer from these calls, but watches the cart in
 * the store and gives way to the list once the cart holds a prescription and nothing is under way.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { StackNavigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { SelectEPrescriptionModal } from '@/components/shared/prescriptions/records/SelectEPrescriptionModal';
import { FormScrollView } from '@/components/ui/FormScrollView';
import { Header } from '@/components/ui/Header';
import { Spinner } from '@/components/ui/Spinner';
import { viewStyles } from '@/components/ui/theme';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { goTo } from '@/helpers/goTo';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { useCartMessage } from '../../cart/shared/useCartMessage';
import { CustomToast } from './CustomToast';
import { PrescriptionUploadOptions } from './PrescriptionUploadOptions';
import { SamplePrescriptionView } from './SamplePrescriptionView';
import { TOO_MANY } from './texts';
import { useAddPrescriptions } from './useAddPrescriptions';

/** Begins an order by prescription. */
export function UploadPrescriptionMain() {
  const navigation = useNavigation<StackNavigation>();
  const isFocused = useIsFocused();
  const { cartPrescriptions } = useSelector(pharmacyCartSelector);
  const adding = useAddPrescriptions();
  const [isPicking, setIsPicking] = useState(false);
  useCartMessage();

  // Replaces this screen, which would only lead forward again when the user goes back.
  const goOn = useEffectEvent(() => navigation.replace(AppRoutes.UploadPrescriptionList));
  // Busy covers both the upload and the server call of the cart, so the screen stays until both
  // are done. A cart that already holds prescriptions on arrival leads on as well.
  const isFilled = cartPrescriptions.length > 0 && !adding.isBusy;
  // The check for focus keeps this screen from navigating while another one lies above it and
  // changes the cart. goOn is an effect event and therefore no dependency.
  useEffect(() => {
    if (isFocused && isFilled) goOn();
  }, [isFocused, isFilled]);

  return (
    <View style={viewStyles.container}>
      <Header
        title={pharmacyStrings.uploadPrescriptionHeader}
        leftIcon="backArrow"
        onPressLeftIcon={() => goTo({ name: AppRoutes.MEDICINES })}
      />
      <FormScrollView bounces={false} contentContainerStyle={styles.page}>
        <SamplePrescriptionView />
        <PrescriptionUploadOptions
          showBottomMessage
          onFiles={adding.addFiles}
          setSelectPrescriptionVisible={setIsPicking}
        />
      </FormScrollView>
      {adding.isFull && <CustomToast toastMsg={TOO_MANY} />}
      {isPicking && (
        <SelectEPrescriptionModal
          isVisible
          onSubmit={(records) => {
            // Closes the picker whatever addRecords answers; if the records are too many, the
            // toast appears on this page.
            setIsPicking(false);
            adding.addRecords(records);
          }}
        />
      )}
      <Spinner visible={adding.isBusy} />
    </View>
  );
}

/**
 * With flexGrow a short page fills the height, and space-between then moves the options to the
 * bottom; a longer page scrolls.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'space-between' },
});
