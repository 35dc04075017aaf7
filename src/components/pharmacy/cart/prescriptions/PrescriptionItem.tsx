/*
 * Shows one prescription as a row: a thumbnail that opens it, its name, and a mark at the end that
 * depends on where it came from. A prescription the system attached can also show its origin and,
 * under a separator, its medicines. The row holds no state; opening and removing are handed to the
 * callbacks of the list around it.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CrossYellow } from '@/components/ui/icons/CrossYellow';
import { GreenCircleTick } from '@/components/ui/icons/GreenCircleTick';
import { RxIc } from '@/components/ui/icons/RxIc';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import type { PrescriptionRow } from './model';
import { PrescriptionThumbnail } from './PrescriptionThumbnail';

type PrescriptionItemProps = {
  row: PrescriptionRow;
  /**
   * Decides the mark that `showDelete` brings: a green tick when set, a remove button when not. It
   * also lets the origin line appear.
   */
  isAutoUploaded?: boolean;
  showDelete?: boolean;
  /**
   * Hides the "Uploaded" label of the user's own files and the medicines of the attached ones. The
   * origin line stays.
   */
  hideUploadedText?: boolean;
  /**
   * Disables and fades the remove button alone; the thumbnail can still be opened meanwhile.
   */
  isBusy: boolean;
  onOpen: () => void;
  onRemove: () => void;
  style?: StyleProp<ViewStyle>;
};

export function PrescriptionItem({ row, isAutoUploaded, showDelete, ...props }: PrescriptionItemProps) {
  const { name, origin, medicines } = row;
  // Comparing the length with 0 matters: a bare 0 would reach the JSX below as a number, and React
  // Native fails on a number rendered outside a Text.
  const hasMedicines = isAutoUploaded && medicines.length > 0 && !props.hideUploadedText;
  return (
    <View style={[styles.item, props.style]}>
      <View style={styles.row}>
        <Touchable
          {...generateTestID('button-openPrescription')}
          accessibilityLabel={`Open ${name}`}
          onPress={props.onOpen}
        >
          <PrescriptionThumbnail row={row} />
        </Touchable>
        <View style={styles.texts}>
          <Text style={styles.name}>{name}</Text>
          {isAutoUploaded && !!origin && <Text style={styles.text}>{origin}</Text>}
        </View>
        {!isAutoUploaded && !props.hideUploadedText && <Text style={styles.uploaded}>Uploaded</Text>}
        {showDelete && isAutoUploaded && <GreenCircleTick style={styles.mark} />}
        {showDelete && !isAutoUploaded && (
          <Touchable
            {...generateTestID('button-removePrescription')}
            accessibilityLabel={`Remove ${name}`}
            aria-disabled={props.isBusy}
            disabled={props.isBusy}
            onPress={props.onRemove}
            style={props.isBusy && viewStyles.disabled}
          >
            <CrossYellow style={styles.mark} />
          </Touchable>
        )}
      </View>
      {hasMedicines && (
        <>
          <Separator />
          <View style={styles.row}>
            <RxIc style={styles.mark} />
            <Text style={styles.text}>Prescription for:</Text>
          </View>
          {medicines.map((medicine) => (
            <Text key={medicine} style={styles.text}>
              {`•  ${medicine}`}
            </Text>
          ))}
        </>
      )}
    </View>
  );
}

/**
 * `texts` takes the free width, which pushes the label and the mark to the end of the row.
 */
const styles = StyleSheet.create({
  item: { gap: 8, paddingVertical: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
  name: { ...fonts.IBMPlexSansMedium(14), lineHeight: 19, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(12), lineHeight: 17, color: colors.SHERPA_BLUE },
  uploaded: { ...fonts.IBMPlexSansMedium(12), color: colors.APP_GREEN },
  mark: { width: 22, height: 22, resizeMode: 'contain' },
});
