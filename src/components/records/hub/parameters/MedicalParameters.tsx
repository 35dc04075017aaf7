/*
 * Shows three areas side by side with the values from the patient's medical history and opens a
 * popup for the one that is tapped. Only the choice of popup is kept here; the unit and the typed
 * texts belong to the inputs that come from outside. Closing a popup keeps what was typed, while
 * finishing it clears that first.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BloodIcon } from '@/components/ui/icons/BloodIcon';
import { HeightIcon } from '@/components/ui/icons/HeightIcon';
import { PhrArrowRightIcon } from '@/components/ui/icons/PhrArrowRightIcon';
import { WeightIcon } from '@/components/ui/icons/WeightIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import type { Patient } from '@/providers/appCommonValues';
import { parameterText, recorded, type Parameter } from './model';
import { ParameterPopup } from './ParameterPopup';
import type { ParameterInputs } from './useParameterInputs';

/**
 * The const assertion keeps the parameter names as literals; as plain strings they would not fit
 * setOpened and parameterText, which take a Parameter.
 */
const areas = [
  { parameter: 'height', label: 'Height', Icon: HeightIcon },
  { parameter: 'weight', label: 'Weight', Icon: WeightIcon },
  { parameter: 'bloodGroup', label: 'Blood', Icon: BloodIcon },
] as const;

type MedicalParametersProps = { patient: Patient; inputs: ParameterInputs };

/** Somebody's height, weight and blood group, each of which a tap corrects. */
export function MedicalParameters({ patient, inputs }: MedicalParametersProps) {
  const { unit, setUnit, typed, setTyped } = inputs;
  // Undefined while no popup is open. Each render's close remembers the parameter opened at that
  // time: if the height popup was left while saving and the weight popup is open now, the late
  // call compares 'weight' with 'height' and changes nothing.
  const [opened, setOpened] = useState<Parameter>();
  // A popup that was left while it saved must not close the next one.
  const close = () => setOpened((now) => (now === opened ? undefined : now));

  // The popup starts from the typed text and takes the recorded one only where nothing is held. An
  // emptied field is held as an empty text, so it stays empty and does not fill up again from the
  // record. The key gives each parameter a popup with its own saving state.
  return (
    <View style={styles.card}>
      {areas.map(({ parameter, label, Icon }, index) => {
        // A value that is missing or unknown comes back as "-", so the area stays in place and can
        // be tapped to add one.
        const text = parameterText(patient.patientMedicalHistory, parameter);
        return (
          <Touchable
            key={parameter}
            {...generateTestID(`button-${label}`)}
            accessibilityLabel={`${label}, ${text}`}
            onPress={() => setOpened(parameter)}
            style={[styles.area, index > 0 && styles.line]}
          >
            <View style={styles.row}>
              <Text style={styles.label}>{label}</Text>
              <PhrArrowRightIcon style={styles.arrow} />
            </View>
            <View style={styles.row}>
              <Icon style={styles.icon} resizeMode="contain" />
              <Text numberOfLines={1} style={styles.value}>
                {text}
              </Text>
            </View>
          </Touchable>
        );
      })}
      {opened && (
        <ParameterPopup
          key={opened}
          patient={patient}
          parameter={opened}
          unit={unit}
          onUnit={setUnit}
          text={typed[opened] ?? recorded(patient.patientMedicalHistory, opened)}
          onText={(text) => setTyped({ ...typed, [opened]: text })}
          onDone={() => {
            // Clears the texts of all three parameters, so that the next popup starts from what is
            // on record.
            setTyped({});
            close();
          }}
          onClose={close}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, flexDirection: 'row', paddingVertical: 12 },
  area: { flex: 1, gap: 6, paddingLeft: 12, paddingRight: 4 },
  line: { borderLeftWidth: 0.5, borderLeftColor: colors.SEPARATOR_LINE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  label: { ...fonts.IBMPlexSansMedium(12), color: colors.SHERPA_BLUE },
  arrow: { width: 12, height: 12 },
  icon: { width: 14, height: 18 },
  value: { ...fonts.IBMPlexSansSemiBold(14), flexShrink: 1, color: colors.SHERPA_BLUE },
});
