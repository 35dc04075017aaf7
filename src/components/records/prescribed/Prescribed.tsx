/*
 * Lists the medicines, tests and scans of a prescription, with an order box below the medicines
 * and another below the tests. The data comes in as props, while the estimate and both order
 * actions come from usePrescribed, called by the parent. Scans are first brought into the shape of
 * tests, so that one list and one title function serve both.
 */
import { capitalize } from 'es-toolkit/string/capitalize';
import { StyleSheet, View } from 'react-native';
import { LabTestIcon } from '@/components/ui/icons/LabTestIcon';
import { MedicineRxIcon } from '@/components/ui/icons/MedicineRxIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { BulletRow } from '../parts/BulletRow';
import { dosageOf, type PrescribedMedicine } from './dosage';
import { Finding, Label } from './Finding';
import { BoxText, DeliveryLines, OrderBox } from './OrderBox';
import type { PrescribedTest, usePrescribed } from './usePrescribed';

type PrescribedProps = {
  medicines?: readonly (PrescribedMedicine | null)[] | null;
  tests?: readonly (PrescribedTest | null)[] | null;
  radiology?: readonly ({ servicename?: string | null; testInstruction?: string | null } | null)[] | null;
  /** A junior doctor prescribes no medicines. */
  isJunior?: boolean;
  /** Says "Take" or "Apply" before how much. */
  hasVerb?: boolean;
  /**
   * The parent calls the hook and passes on its result, so this component starts no estimate of
   * its own.
   */
  orders: ReturnType<typeof usePrescribed>;
};

/** The medicines and tests of a prescription, and the way to order them. */
export function Prescribed({ medicines, tests, radiology, isJunior, hasVerb, orders }: PrescribedProps) {
  const { estimate, orderMedicines, bookTests } = orders;
  const text = estimate.texts.find(({ isTest }) => isTest);
  // A scan names itself in servicename, so that is copied to itemname, where titleOf looks;
  // testInstruction comes along with the spread. A null entry becomes an object without a name,
  // and a missing radiology leaves scans undefined, which the test for "No Tests" relies on. Scans
  // are listed after the tests but do not bring up the booking box, which needs at least one entry
  // in tests.
  const scans = radiology?.map((one) => ({ ...one, itemname: one?.servicename }));
  return (
    <>
      <Finding title="Medicines" Icon={MedicineRxIcon}>
        {medicines?.length && !isJunior ? (
          <>
            {medicines.map((medicine, at) => medicine && <Medicine key={at} {...{ medicine, hasVerb }} />)}
            <OrderBox title="ORDER MEDICINES NOW" onPress={orderMedicines}>
              <DeliveryLines {...estimate} />
            </OrderBox>
          </>
        ) : (
          <Label text="No Medicines" />
        )}
      </Finding>
      <Finding title="Tests" Icon={LabTestIcon}>
        {!tests && !scans && <Label text="No Tests" />}
        {[...(tests ?? []), ...(scans ?? [])].map((test, at) => (
          <BulletRow key={at} title={titleOf(test)} />
        ))}
        {!!tests?.length && (
          <OrderBox title="BOOK TESTS NOW" note="Slots filling fast!" onPress={bookTests}>
            <BoxText text={text?.discount} />
            <BoxText text={text?.reportTime} />
          </OrderBox>
        )}
      </Finding>
    </>
  );
}

/**
 * Puts the instruction on a second line: "X-ray" with "Empty stomach" gives "X-ray\nEmpty
 * stomach", and without an instruction there is no trailing line break. A test with no name gives
 * no title, even if it has an instruction.
 */
const titleOf = (test: PrescribedTest | null) =>
  test?.itemname && [test.itemname, test.testInstruction].filter(Boolean).join('\n');

function Medicine({ medicine, hasVerb }: { medicine: PrescribedMedicine; hasVerb?: boolean }) {
  const { medicineName, routeOfAdministration: way } = medicine;
  // A medicine without a name gets no row, though it still counts towards the length that brings
  // up the order box.
  if (!medicineName) return null;
  return (
    <View>
      <BulletRow title={medicineName} value={capitalize(way ?? '')} />
      <Text style={styles.dosage}>{dosageOf(medicine, hasVerb)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  dosage: {
    ...fonts.IBMPlexSansRegular(13),
    marginLeft: 13,
    paddingBottom: 6,
    lineHeight: 18,
    color: colors.SHERPA_BLUE,
  },
});
