/*
 * Draws a labelled box that can be ticked. It keeps no state: a press only calls onPress, and the
 * box changes when the caller passes a new isTicked.
 */
import { StyleSheet } from 'react-native';
import { PhrCheckboxIcon } from '@/components/ui/icons/PhrCheckboxIcon';
import { PhrUncheckboxIcon } from '@/components/ui/icons/PhrUncheckboxIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type TickBoxProps = { label: string; isTicked: boolean; isRadio?: boolean; onPress: () => void };

/**
 * isRadio changes the role told to screen readers, not the icons. That at most one of a group is
 * ticked has to be seen to by the caller.
 */
export function TickBox({ label, isTicked, isRadio, onPress }: TickBoxProps) {
  const Icon = isTicked ? PhrCheckboxIcon : PhrUncheckboxIcon;
  return (
    <Touchable
      {...generateTestID(`button-${label}`)}
      role={isRadio ? 'radio' : 'checkbox'}
      aria-checked={isTicked}
      onPress={onPress}
      style={styles.box}
    >
      <Icon style={styles.icon} />
      <Text style={styles.text}>{label}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, paddingRight: 12 },
  icon: { width: 20, height: 20 },
  text: { ...fonts.IBMPlexSansMedium(14), color: colors.SHERPA_BLUE },
});
