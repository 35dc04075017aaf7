/*
 * Draws the parts that a clinic visit's page is put together from: where the hospital is, how long
 * the wait is and what there is to pay. The components share nothing but the appointment they are
 * given; they hold no state and fetch nothing. The money comes from the model, which counts paid
 * payments as the advance and subtracts them from the price. A tap on the directions button hands
 * the hospital's name and city to openDirections.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Directions } from '@/components/ui/icons/Directions';
import { readable } from '@/components/ui/readable';
import { SectionName } from '@/components/ui/SectionName';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { common } from '@/config/strings/common';
import { rupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { osName } from '@/platform/os';
import type { AppointmentRecord } from '../record';
import { Bill } from './Bill';
import { advanceOf, balanceOf } from './model';
import { openDirections } from './openDirections';

type SectionProps = { appointment: AppointmentRecord };

export function Hospital({ appointment }: SectionProps) {
  // The first entry stands for the doctor's hospital. With an empty list or an unknown doctor this
  // is undefined, and the section then shows its title alone.
  const hospital = appointment.doctorInfo?.doctorHospital?.[0]?.facility;
  const { name, streetLine1, city } = hospital ?? {};
  return (
    <Section title="Location">
      {hospital && <Text style={styles.text}>{`${name ?? ''}, ${streetLine1 ?? ''}\n${city ?? ''}`}</Text>}
      {hospital && osName === 'android' && (
        <Touchable
          {...generateTestID('button-directions')}
          accessibilityLabel="GET DIRECTIONS"
          onPress={() => void openDirections(name ?? '', city ?? '')}
          style={styles.directions}
        >
          <Directions />
          <Text style={viewStyles.yellowTextStyle}>GET DIRECTIONS</Text>
        </Touchable>
      )}
    </Section>
  );
}

export const WaitingTime = () => (
  <Section title="Average Waiting Time">
    <Text style={styles.text}>40 mins</Text>
  </Section>
);

/**
 * A price of 500 with 200 paid gives the rows 200 and 300. A cancelled visit loses the whole
 * section, but its bill stays as long as something was paid, because advanceOf does not look at
 * the status.
 */
export function Charges({ appointment }: SectionProps) {
  // Undefined hides the card, whereas 0 is shown: a visit paid in full still has its row. Hence
  // the comparison with undefined further down, not a test for truth.
  const balance = balanceOf(appointment);
  const advance = advanceOf(appointment);
  return (
    <>
      {appointment.status !== 'CANCELLED' && (
        <Section title={common.totalCharges}>
          {balance !== undefined && (
            <View style={styles.card}>
              {advance > 0 && <Amount name="Advance Paid" amount={advance} />}
              <Amount name={common.toPay} amount={balance} />
            </View>
          )}
          <Text style={styles.faded}>{common.oneTimePhysicalCharge}</Text>
        </Section>
      )}
      {advance > 0 && <Bill appointment={appointment} />}
    </>
  );
}

const Amount = ({ name, amount }: { name: string; amount: number }) => (
  <View style={styles.amount}>
    <Text style={styles.text}>{name}</Text>
    <Text style={styles.text}>{rupees(amount)}</Text>
  </View>
);

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <SectionName leftText={title} isInside />
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 8, marginHorizontal: 16 },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  faded: { ...fonts.IBMPlexSansMedium(13), lineHeight: 19, color: readable.faded },
  directions: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 10,
  },
  card: { ...viewStyles.cardViewStyle, gap: 8, padding: 16 },
  amount: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
});
