/*
 * Draws the form on which a stored document gets another type: its pages in a strip, a group of
 * radio buttons and a button that saves. The hook holds the state and does the work, so the
 * component keeps none of its own. A press on a type hands its word to choose, which draws the
 * group again with that type marked. Nothing is sent before the button at the bottom is pressed.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { PageStrip } from '../PageStrip';
import { storedType } from '../types';
import { recordTypes } from './recordTypes';
import { useDocumentType } from './useDocumentType';

/** Lets the user say what a stored document is. */
export function AddClinicalDocumentDetails() {
  // Until the first press type is the word that came with the document; afterwards it is a word
  // from recordTypes. It can therefore hold either spelling of a test report.
  const { files, type, choose, save, leave, isBusy } = useDocumentType();
  return (
    <View style={viewStyles.container}>
      <Header leftIcon="backArrow" onPressLeftIcon={leave} title="EDIT RECORD" />
      <ScrollView>
        <PageStrip files={files} size={[72, 72]} />
        <Text
          {...generateTestID('Record Type')}
          accessibilityLabel="Record Type, required"
          style={styles.label}
        >
          Record Type <Text style={styles.star}>*</Text>
        </Text>
        <View role="radiogroup" aria-label="Record Type" style={styles.types}>
          {recordTypes.map((one) => {
            // Both sides go through storedType because a document may arrive as LabTest while its
            // entry here says Test Reports. That entry becomes LabTest, as does the choice after a
            // press, so the two match either way. An empty type marks no entry.
            const isChosen = storedType(one.type) === storedType(type);
            const Icon = isChosen ? one.ChosenIcon : one.Icon;
            return (
              <Touchable
                key={one.type}
                {...generateTestID(`button-${one.label}`)}
                role="radio"
                aria-checked={isChosen}
                onPress={() => choose(one.type)}
                style={styles.type}
              >
                <Icon style={styles.icon} />
                <Text style={[styles.name, isChosen && styles.chosen]}>{one.label}</Text>
              </Touchable>
            );
          })}
        </View>
        <Button title="EDIT RECORD" onPress={save} style={styles.save} />
      </ScrollView>
      <Spinner visible={isBusy} />
    </View>
  );
}

/**
 * Each type takes half the width of a row that wraps, so the four entries stand in two rows of
 * two.
 */
const styles = StyleSheet.create({
  label: { ...fonts.IBMPlexSansMedium(14), marginHorizontal: 20, color: colors.SHERPA_BLUE },
  star: { color: colors.REMOVE_RED },
  types: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: 12, marginVertical: 12 },
  type: { width: '50%', alignItems: 'center', gap: 8, paddingVertical: 16 },
  icon: { width: 30, height: 30 },
  name: { ...fonts.IBMPlexSansMedium(14), textAlign: 'center', color: colors.TEXT_LIGHT_BLUE },
  chosen: { color: colors.BLACK_COLOR },
  save: { alignSelf: 'center', width: '80%', marginVertical: 20 },
});
