import { useRef, type ComponentRef } from 'react';
import { StyleSheet, type ScrollView as NativeScrollView } from 'react-native';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { fullName } from '@/helpers/text';
import type { Patient } from '@/providers/appCommonValues';
import { useAllCurrentPatients } from '@/providers/patients';

type FamilyTabsProps = { chosenId: string | undefined; onChoose: (patient: Patient) => void };

/** Of whom of the family a list tells. Looking at another's leaves the patient of the application as they are. */
export function FamilyTabs({ chosenId, onChoose }: FamilyTabsProps) {
  const { allCurrentPatients: family } = useAllCurrentPatients();
  const bar = useRef<ComponentRef<typeof NativeScrollView>>(null);
  if (family.length < 2) return null;
  return (
    <ScrollView
      ref={bar}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
      contentContainerStyle={styles.tabs}
    >
      {family.map((patient) => {
        const isChosen = patient.id === chosenId;
        return (
          <Touchable
            key={patient.id}
            {...generateTestID(`button-family-${patient.firstName}`)}
            accessibilityLabel={fullName(patient)}
            isChosen={isChosen}
            onPress={() => onChoose(patient)}
            // The page may have been opened for somebody at the end of a large family.
            onLayout={({ nativeEvent: { layout } }) => {
              if (isChosen) bar.current?.scrollTo({ x: layout.x - PEEK, animated: false });
            }}
            style={[styles.tab, isChosen && styles.chosen]}
          >
            <Text style={[styles.name, isChosen && styles.chosenName]}>{fullName(patient)}</Text>
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

/** So much of the one before the chosen one shows that there are more. */
const PEEK = 48;

const styles = StyleSheet.create({
  // A long list below would take its height.
  bar: { flexGrow: 0, flexShrink: 0 },
  tabs: { gap: 8, paddingHorizontal: 16, paddingVertical: 10 },
  tab: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: colors.SHERPA_BLUE,
    backgroundColor: colors.WHITE,
  },
  chosen: { backgroundColor: colors.SHERPA_BLUE },
  name: { ...fonts.IBMPlexSansMedium(13), color: colors.SHERPA_BLUE },
  chosenName: { color: colors.WHITE },
});
