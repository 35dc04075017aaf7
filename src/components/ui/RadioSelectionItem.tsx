/*
 * Draws one choice of a radio list: a pressable row with a mark, the texts and a separator, then
 * optionally an edit button and further content below. It holds no state. The caller passes
 * `isSelected`, hears the opposite value on a press and must render again with the new value for
 * the mark to change.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { generateTestID } from '@/helpers/testId';
import { EditIconNewOrange } from './icons/EditIconNewOrange';
import { RadioButtonIcon } from './icons/RadioButtonIcon';
import { RadioButtonUnselectedIcon } from './icons/RadioButtonUnselectedIcon';
import { Text } from './Text';
import { colors, fonts } from './theme';
import { Touchable } from './Touchable';

type RadioSelectionItemProps = {
  title: string;
  textStyle?: StyleProp<TextStyle>;
  /**
   * A press on a selected row reports false, one on an unselected row true; the caller decides
   * whether false may clear the choice.
   */
  isSelected: boolean;
  /** Called with what the press would make of the selection. */
  onPress: (isSelected: boolean) => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** Draws the subtitle above the title. */
  showMultiLine?: boolean;
  /**
   * Drawn and read out only together with `showMultiLine`; without it the subtitle is ignored.
   */
  subtitle?: string;
  subtitleStyle?: StyleProp<TextStyle>;
  hideSeparator?: boolean;
  separatorStyle?: StyleProp<ViewStyle>;
  /**
   * The edit button is a sibling of the radio, not inside it, so pressing it calls only
   * `onPressEdit` and leaves the selection alone.
   */
  showEditIcon?: boolean;
  onPressEdit?: () => void;
  /**
   * Comes after the row, outside `containerStyle` and outside the pressable part.
   */
  radioSubBody?: ReactNode;
};

export function RadioSelectionItem(props: RadioSelectionItemProps) {
  const { title, subtitle, isSelected } = props;
  const Mark = isSelected ? RadioButtonIcon : RadioButtonUnselectedIcon;
  return (
    <>
      <View style={[styles.row, props.containerStyle]}>
        <Touchable
          {...generateTestID('button-radioButton')}
          accessibilityLabel={props.showMultiLine && subtitle ? `${subtitle}, ${title}` : title}
          role="radio"
          aria-checked={isSelected}
          onPress={() => props.onPress(!isSelected)}
          style={styles.choice}
        >
          <Mark />
          <View style={styles.texts}>
            {props.showMultiLine && !!subtitle && (
              <Text style={[styles.text, props.subtitleStyle]}>{subtitle}</Text>
            )}
            <Text style={[styles.text, props.textStyle]}>{title}</Text>
            {!props.hideSeparator && <View style={[styles.separator, props.separatorStyle]} />}
          </View>
        </Touchable>
        {props.showEditIcon && (
          <Touchable
            {...generateTestID('button-edit')}
            accessibilityLabel={`Edit ${title}`}
            onPress={props.onPressEdit}
          >
            <EditIconNewOrange style={styles.editIcon} />
          </Touchable>
        )}
      </View>
      {props.radioSubBody}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 16 },
  choice: { flex: 1, flexDirection: 'row', alignItems: 'flex-start', gap: 16 },
  texts: { flex: 1, paddingTop: 2 },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  separator: { height: 1, marginTop: 8, opacity: 0.1, backgroundColor: colors.LIGHT_BLUE },
  editIcon: { width: 18, height: 18 },
});
