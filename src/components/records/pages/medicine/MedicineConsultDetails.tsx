/*
 * Shows one medicine with its prescription files and lets the user download them or order the
 * medicine again. The route parameters feed usePrescriptionFiles, whose addresses go on to the
 * list, to the download and to useReorder. One spinner covers all three kinds of work: loading,
 * saving and ordering. The download button needs both a usable address and prescription ids in the
 * parameters, so files given by address alone are shown without it.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { Download } from '@/components/ui/icons/Download';
import { MedicineRxIcon } from '@/components/ui/icons/MedicineRxIcon';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { useStoragePermission } from '../../useStoragePermission';
import { medicineOf, type MedicineConsultParams } from './model';
import { PrescriptionFile } from './PrescriptionFile';
import { useDownloads } from './useDownloads';
import { usePrescriptionFiles } from './usePrescriptionFiles';
import { useReorder } from './useReorder';

/** One medicine of a record, with the prescriptions that go with it. */
export function MedicineConsultDetails() {
  const navigation = useNavigation();
  // The default covers a route that was opened without parameters.
  const { params = {} } = useRoute<RouteProp<{ Page: MedicineConsultParams | undefined }>>();
  const { bottom } = useSafeAreaInsets();
  const files = usePrescriptionFiles(params);
  const downloads = useDownloads();
  // The unfiltered list is passed on, so that its first address still belongs to the first id,
  // even when that address is empty.
  const { isBusy, reorder } = useReorder(params, files.addresses);
  // Plain text as data has no SKU, which disables the order button. An empty SKU leaves it
  // enabled, and the tap is then answered by an alert.
  const { medicineSKU, medicineName } = medicineOf(params);
  // An id without any address is an empty string in the list. Such places are dropped before files
  // are drawn or saved: ['', 'b'] becomes ['b'].
  const known = files.addresses.filter(Boolean);
  useStoragePermission('MedicineConsultDetails');

  return (
    <View style={viewStyles.container}>
      <Header
        leftIcon="backArrow"
        onPressLeftIcon={() => navigation.goBack()}
        title="RECORD DETAILS"
        rightComponent={
          known.length > 0 &&
          !!params.lumyxPrescriptionFileId && (
            <Touchable
              {...generateTestID('button-download')}
              accessibilityLabel="Download"
              onPress={() => void downloads.download(known)}
            >
              <Download />
            </Touchable>
          )
        }
      />
      <View style={styles.medicine}>
        <MedicineRxIcon />
        <Text numberOfLines={1} style={styles.name}>
          {medicineName}
        </Text>
        {!!params.medicineDate && <Text style={styles.date}>{params.medicineDate}</Text>}
      </View>
      <ScrollView bounces={false} style={styles.files}>
        {known.map((address) => (
          <PrescriptionFile key={address} address={address} />
        ))}
      </ScrollView>
      <View style={[styles.bottom, { paddingBottom: bottom + 12 }]}>
        <Button
          title="RE-ORDER MEDICINES"
          disabled={medicineSKU === undefined || medicineSKU === null}
          onPress={() => void reorder()}
        />
      </View>
      <Spinner visible={files.state === 'loading' || downloads.isBusy || isBusy} />
    </View>
  );
}

const styles = StyleSheet.create({
  medicine: { ...viewStyles.lightSeparatorStyle, gap: 6, padding: 20, backgroundColor: colors.WHITE },
  name: { ...fonts.IBMPlexSansSemiBold(18), lineHeight: 24, color: colors.SHERPA_BLUE },
  date: { ...fonts.IBMPlexSansRegular(13), color: colors.TEXT_LIGHT_BLUE },
  files: { flex: 1 },
  bottom: { paddingTop: 12, paddingHorizontal: 20 },
});
