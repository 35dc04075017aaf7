/*
 * Draws the line above a field: its label, a star if it is required, a pencil and whatever the
 * caller puts at the end. It also shares the bare pencil icon for places where the icon itself is
 * not a button.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PhrEditIcon } from '@/components/ui/icons/PhrEditIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type FieldLabelProps = {
  label: string;
  isRequired?: boolean;
  /** Called by the pencil, which only shows if this is given. */
  onEdit?: () => void;
  /** Stands behind the pencil. */
  right?: ReactNode;
};

/** Only shows that there is something to fill. */
export const pencil = <PhrEditIcon style={{ width: 16, height: 16 }} />;

/**
 * The pencil becomes a button only through onEdit. A caller may also pass the bare pencil as
 * right, or false, which draws nothing.
 */
export const FieldLabel = ({ label, isRequired, onEdit, right }: FieldLabelProps) => (
  <View style={styles.row}>
    <Text {...generateTestID(label)} style={styles.label}>
      {label}
      {isRequired && <Text style={styles.star}> *</Text>}
    </Text>
    {onEdit && (
      <Touchable
        {...generateTestID(`button-edit${label}`)}
        accessibilityLabel={`Edit ${label}`}
        onPress={onEdit}
      >
        {pencil}
      </Touchable>
    )}
    {right}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 20 },
  label: { ...fonts.IBMPlexSansMedium(14), flex: 1, color: colors.SHERPA_BLUE },
  star: { color: colors.FAILURE_TEXT },
});
