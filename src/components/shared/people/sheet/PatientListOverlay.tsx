import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View, type StyleProp, type TextStyle } from 'react-native';
import { CrossPopup } from '@/components/ui/icons/CrossPopup';
import { Overlay } from '@/components/ui/Overlay';
import { colors } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useWindowEdges } from '@/components/ui/windowEdges';
import { AppRoutes, type RouteName } from '@/common/routes';
import { generateTestID } from '@/helpers/testId';
import { PatientChanged } from './PatientChanged';
import { PatientSheet } from './PatientSheet';
import type { Patient } from '@/providers/appCommonValues';
import type { OrderedItem } from './patientRows';

export type PatientListOverlayProps = {
  /** Selected when the sheet opens. Without one the user cannot leave by a tap beside the sheet. */
  patientSelected?: Patient | null;
  onPressDone: (patient: Patient) => void;
  onPressAddNewProfile?: () => void;
  onPressClose?: () => void;
  onPressAndroidBack?: () => void;
  showCloseIcon?: boolean;
  onCloseIconPress?: () => void;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** An empty text hides it. */
  subTitle?: string;
  isAddMemberOptionDisable?: boolean;
  /** With the list of orders, patients who may not have the tests cannot be chosen. */
  source?: RouteName;
  removeAllSwitchRestrictions?: boolean;
  skuItem?: readonly OrderedItem[];
  showGenderSkuMsg?: boolean;
  skuGender?: string;
  /** What became of the change of patient: "success" or "fail". */
  responseMessage?: string;
  refetchResult?: () => void;
  onCloseError?: () => void;
};

/** Lets the user pick one of the family. */
export function PatientListOverlay(props: PatientListOverlayProps) {
  const { patientSelected, source, responseMessage } = props;
  const [selected, setSelected] = useState(patientSelected ?? undefined);
  const { height } = useWindowDimensions();
  const { bottom } = useWindowEdges();
  const isForOrder = source === AppRoutes.YourOrdersTest;
  const isChanged = isForOrder && responseMessage === 'success';
  const mayLeave = Boolean(patientSelected?.id);

  return (
    <Overlay
      name="Select a patient"
      onClose={mayLeave ? props.onPressClose : props.onPressAndroidBack}
      ignoresTaps={!mayLeave}
      style={styles.layer}
    >
      {props.showCloseIcon && responseMessage !== 'success' && (
        <Touchable
          {...generateTestID('button-cross')}
          accessibilityLabel="Close"
          onPress={props.onCloseIconPress}
          style={styles.cross}
        >
          <CrossPopup style={styles.crossIcon} />
        </Touchable>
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

const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end', backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  cross: { alignSelf: 'flex-end', margin: 16 },
  crossIcon: { width: 28, height: 28 },
  sheet: {
    width: '100%',
    maxWidth: 600,
    overflow: 'hidden',
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: colors.WHITE,
  },
});
