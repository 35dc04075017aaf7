/*
 * Lays a sheet over the screen in which one of the family is picked, and holds the pick until the
 * sheet hands it on. For an order whose change succeeded, the message of success takes the place
 * of the list. Whether the user may leave without choosing depends on whether a patient was
 * selected from outside.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CrossPopup } from '@/components/ui/icons/CrossPopup';
import { Overlay } from '@/components/ui/Overlay';
import { viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useWindowEdges } from '@/components/ui/windowEdges';
import { AppRoutes } from '@/common/routes';
import { generateTestID } from '@/helpers/testId';
import { PatientChanged } from './PatientChanged';
import { PatientSheet, type PatientListOverlayProps } from './PatientSheet';

/** Lets the user pick one of the family. */
export function PatientListOverlay(props: PatientListOverlayProps) {
  const { patientSelected, source, responseMessage } = props;
  // The prop only gives the first value: if it changes while the overlay is open, the pick stays
  // as it is. A null becomes undefined here.
  const [selected, setSelected] = useState(patientSelected ?? undefined);
  const { height } = useWindowDimensions();
  const { bottom } = useWindowEdges();
  const isForOrder = source === AppRoutes.YourOrdersTest;
  // Both conditions are needed: with any other source the list stays, even when the response is
  // 'success'.
  const isChanged = isForOrder && responseMessage === 'success';
  // Taken from the prop and not from the pick, so tapping a row does not unlock the way out.
  // Without a patient from outside, taps on the backdrop are ignored and closing goes to
  // `onPressAndroidBack` instead of `onPressClose`.
  const mayLeave = Boolean(patientSelected?.id);

  return (
    <Overlay
      darkness={0.6}
      backdropID="button-patientListOverlayMsg"
      name="Select a patient"
      onClose={mayLeave ? props.onPressClose : props.onPressAndroidBack}
      ignoresTaps={!mayLeave}
      style={styles.layer}
    >
      {props.showCloseIcon && responseMessage !== 'success' && (
        <View style={styles.above}>
          <Touchable
            {...generateTestID('button-cross')}
            accessibilityLabel="Close"
            onPress={props.onCloseIconPress}
          >
            <CrossPopup style={styles.crossIcon} />
          </Touchable>
        </View>
      )}
      <View style={[styles.sheet, { maxHeight: height * 0.85, paddingBottom: bottom }]}>
        {isChanged ? (
          <PatientChanged onEnd={props.refetchResult} />
        ) : (
          <PatientSheet {...props} isForOrder={isForOrder} selected={selected} onSelect={setSelected} />
        )}
      </View>
    </Overlay>
  );
}

/**
 * With `box-none` the strip around the cross takes no touches itself, while the cross still does.
 * The hidden overflow cuts the content off at the edges of the sheet.
 */
const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end' },
  above: { ...viewStyles.sheetColumn, alignItems: 'flex-end', padding: 16, pointerEvents: 'box-none' },
  crossIcon: { width: 28, height: 28 },
  sheet: {
    ...viewStyles.sheet,
    overflow: 'hidden',
  },
});
