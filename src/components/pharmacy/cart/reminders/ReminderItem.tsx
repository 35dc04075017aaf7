/*
 * Edits the reminder of one cart item: a checkbox to switch it on, and how long the quantity will
 * last, picked from a menu or typed in days. The entry belongs to the parent; each change goes up
 * through `onEdit` and returns as new props. The only local state is whether the user is typing,
 * which keeps the field for days in place until it loses focus or a menu choice is made.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckBox } from '@/components/ui/icons/CheckBox';
import { CheckBoxFilled } from '@/components/ui/icons/CheckBoxFilled';
import { DropdownGreen } from '@/components/ui/icons/DropdownGreen';
import { MaterialMenu } from '@/components/ui/MaterialMenu';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Text, TextInput } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import {
  choiceOf,
  daysOfChoice,
  lasting,
  OTHER,
  typedDays,
  type DurationChoice,
  type ReminderEntry,
} from './model';

type ReminderItemProps = {
  entry: ReminderEntry;
  choices: DurationChoice[];
  /**
   * Takes just the changed fields. The sku is left out because it identifies the entry to the
   * parent.
   */
  onEdit: (edited: Partial<Omit<ReminderEntry, 'sku'>>) => void;
};

export function ReminderItem({ entry, choices, onEdit }: ReminderItemProps) {
  const { name, isOn, days, quantity } = entry;
  // While the user types "75", "7" is not yet "1 week".
  const [isTyping, setIsTyping] = useState(false);
  // 0 matches no duration, so `choiceOf` returns the last choice, and the field is drawn only if
  // that one is "Other". Without this, typing the 7 of 75 would select a 7 day choice and remove
  // the field under the user's fingers. After the blur, a plain 7 does turn into that choice.
  const choice = choiceOf(isTyping ? 0 : days, choices);
  const Box = isOn ? CheckBoxFilled : CheckBox;

  return (
    <View style={styles.item}>
      <View style={styles.row}>
        <Touchable
          {...generateTestID(`button-remind-${entry.sku}`)}
          accessibilityLabel={name}
          role="checkbox"
          aria-checked={isOn}
          onPress={() => onEdit({ isOn: !isOn })}
        >
          <Box style={styles.box} />
        </Touchable>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
      </View>
      <View style={[styles.row, styles.duration, !isOn && styles.faded]}>
        <Text style={styles.text}>{`${quantity} ${entry.pack} will last`}</Text>
        {isOn && quantity > 0 ? (
          <MaterialMenu
            options={choices}
            selectedText={choice?.key}
            onPress={(chosen) => {
              // On phones the field keeps the focus below the menu.
              setIsTyping(false);
              // Sets both durations together: 30 days for 2 units gives 15 per unit. "Other"
              // becomes 0 days, which leaves a switched-on entry incomplete until a number is
              // typed.
              onEdit(lasting(daysOfChoice(chosen), quantity));
            }}
          >
            <Duration label={choice?.value} />
          </MaterialMenu>
        ) : (
          <Duration label={choice?.value} />
        )}
        {choice?.value === OTHER && (
          <>
            <TextInput
              accessibilityLabel={`Days that ${name} will last`}
              testID="textInput-reminderDays"
              value={String(days)}
              placeholder="0"
              placeholderTextColor={colors.BLUE_BAYOUX}
              inputMode="numeric"
              editable={isOn}
              selectTextOnFocus
              onBlur={() => setIsTyping(false)}
              onChangeText={(text) => {
                // An emptied field gives 0, while a fourth digit or a letter gives undefined. That
                // must be told apart from 0, so the check below compares with undefined; a refused
                // text changes nothing and the field keeps showing `days`.
                const typed = typedDays(text);
                if (typed === undefined) return;
                setIsTyping(true);
                onEdit(lasting(typed, quantity));
              }}
              style={styles.field}
            />
            <Text style={styles.text}>days</Text>
          </>
        )}
      </View>
    </View>
  );
}

/**
 * Looks the same inside the menu and without it. With the reminder off or a quantity of 0 it
 * stands alone and opens nothing, as no duration per unit can be worked out from 0 units.
 */
const Duration = ({ label }: { label?: string }) => (
  <View style={styles.choice}>
    <Text style={styles.text}>{label}</Text>
    <DropdownGreen style={styles.arrow} />
  </View>
);

const styles = StyleSheet.create({
  item: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  duration: { flexWrap: 'wrap', gap: 8, marginLeft: 30 },
  faded: { opacity: 0.5 },
  box: { width: 20, height: 20, resizeMode: 'contain' },
  name: { ...fonts.IBMPlexSansMedium(14), flex: 1, lineHeight: 19, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 32,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: pharmaColors.defaultBorderColor,
  },
  arrow: { width: 16, height: 16, resizeMode: 'contain' },
  field: {
    ...fonts.IBMPlexSansMedium(13),
    width: 32,
    height: 32,
    padding: 0,
    borderBottomWidth: 1,
    borderColor: pharmaColors.green,
    color: colors.SHERPA_BLUE,
    textAlign: 'center',
  },
});
