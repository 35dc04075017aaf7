/*
 * Draws the dashed box that orders medicines or tests, and the lines of text inside it. The whole
 * box is one touchable with the caller's content above the title. DeliveryLines turns an estimate
 * into such content, and BoxText leaves out a line that has no text.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import type { Estimate } from './useDelivery';

type OrderBoxProps = {
  /**
   * Serves as the visible text and as part of the test ID, so a new wording changes both.
   */
  title: string;
  onPress: () => void;
  /** Stands below the title. */
  note?: string;
  children?: ReactNode;
};

/** Orders what stands above it, wherever it is tapped. */
export const OrderBox = ({ title, onPress, note, children }: OrderBoxProps) => (
  <Touchable {...generateTestID(`button-${title}`)} onPress={onPress} style={styles.box}>
    {children}
    <Text style={styles.order}>{title}</Text>
    {!!note && <Text style={styles.note}>{note}</Text>}
  </Touchable>
);

/**
 * The double negation turns an empty string into false, which React skips. A bare string outside a
 * Text is an error in React Native.
 */
export const BoxText = ({ text }: { text?: string }) => !!text && <Text style={styles.text}>{text}</Text>;

/** Which of the medicines can be delivered, and when. */
export function DeliveryLines({ texts, zipcode, delivery, isWaiting }: Estimate) {
  // The first entry marked for medicines supplies the wording, and without one no line shows. A
  // known delivery and zipcode give the whole or partial text with the place and time. Lacking
  // either, the noPincode text shows, but not while the answer is still awaited. The discount line
  // does not depend on delivery.
  const text = texts.find(({ isMedicine }) => isMedicine);
  if (!text) return null;
  return (
    <>
      {delivery && zipcode ? (
        <Text style={styles.text}>
          {delivery.isWhole ? text.isAllMedicineAtPincode : text.isPartialMedicineAtPincode}
          {' at '}
          <Text style={styles.place}>{`(${zipcode}) by ${delivery.at}`}</Text>
        </Text>
      ) : (
        !isWaiting && <BoxText text={text.noPincode} />
      )}
      <BoxText text={text.discount} />
    </>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: 4,
    marginTop: 10,
    padding: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.APP_GREEN,
    borderRadius: 5,
  },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  place: { ...fonts.IBMPlexSansSemiBold(13), color: colors.APP_GREEN },
  order: { ...fonts.IBMPlexSansBold(14), textAlign: 'right', color: colors.APP_YELLOW },
  note: { ...fonts.IBMPlexSansMedium(12), textAlign: 'right', color: colors.FAILURE_TEXT },
});
