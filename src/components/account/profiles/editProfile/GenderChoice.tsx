import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { genderTitles, type GenderKey } from './model';

type GenderChoiceProps = {
  chosen?: GenderKey;
  /** Stands before the offered ones and cannot be changed. */
  fixed?: GenderKey;
  offered: GenderKey[];
  onChoose?: (gender: GenderKey) => void;
  onPressFixed?: () => void;
};

export const GenderChoice = ({ chosen, fixed, offered, onChoose, onPressFixed }: GenderChoiceProps) => (
  <View role="radiogroup" aria-label="Gender" style={styles.row}>
    {fixed && <GenderButton gender={fixed} isChosen={fixed === chosen} onPress={onPressFixed} />}
    {offered
      .filter((gender) => gender !== fixed)
      .map((gender) => (
        <GenderButton
          key={gender}
          gender={gender}
          isChosen={gender === chosen}
          onPress={() => onChoose?.(gender)}
        />
      ))}
  </View>
);

type GenderButtonProps = { gender: GenderKey; isChosen: boolean; onPress?: () => void };

function GenderButton({ gender, isChosen, onPress }: GenderButtonProps) {
  const title = genderTitles[gender];
  return (
    <Touchable
      {...generateTestID(`button-${title}`)}
      accessibilityLabel={title}
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.button, isChosen && styles.chosen]}
    >
      <Text {...generateTestID(title)} style={[styles.text, isChosen && styles.chosenText]}>
        {title}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, marginTop: 8 },
  button: {
    minWidth: 80,
    height: 40,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.APP_GREEN,
    backgroundColor: colors.WHITE,
  },
  chosen: { backgroundColor: colors.APP_GREEN },
  text: { ...fonts.IBMPlexSansMedium(14), color: colors.APP_GREEN },
  chosenText: { color: colors.WHITE },
});
