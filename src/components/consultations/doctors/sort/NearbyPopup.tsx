/*
 * Shows a bottom sheet with the name of the selected place and two buttons, one to keep it and one
 * to detect the position. The progress of the question lives in `useSorting`; this component only
 * reads it and calls back.
 */
import { StyleSheet, View } from 'react-native';
import { useAppCommonData } from '@/providers/AppCommonData';
import { BottomPopUp } from '@/components/ui/BottomPopUp';
import { Button } from '@/components/ui/Button';
import type { NearbyQuestion } from './useSorting';

type NearbyPopupProps = {
  question: NearbyQuestion;
  stayHere: () => void;
  detect: () => void;
};

/** Asks near which place to look for doctors: the last known one, or the user's present position. */
export function NearbyPopup({ question, stayHere, detect }: NearbyPopupProps) {
  const { locationDetails } = useAppCommonData();
  const name = locationDetails?.displayName;
  // Both buttons are off during detection, so neither a second detection nor `stayHere` can start
  // meanwhile. A failure sets the question back to 'open', which enables them again.
  const isBusy = question === 'detecting';
  return (
    <BottomPopUp
      description={`Your selected location is ${name ? `${name}. ` : '-'}Do you wish to go ahead with the same? `}
      descriptionStyle={styles.question}
      removeTopIcon
    >
      <View style={styles.content}>
        <View style={styles.buttons}>
          <Button title="YES, GO AHEAD" disabled={isBusy} onPress={stayHere} style={styles.button} />
          <Button title="ALLOW AUTO DETECT" disabled={isBusy} onPress={detect} style={styles.button} />
        </View>
      </View>
    </BottomPopUp>
  );
}

const styles = StyleSheet.create({
  question: { marginTop: 12 },
  content: { gap: 12, paddingHorizontal: 20, paddingTop: 20 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, width: 'auto' },
});
