import { StyleSheet, View } from 'react-native';
import { CheckIcon } from '@/components/ui/icons/CheckIcon';
import { Down } from '@/components/ui/icons/Down';
import { Up } from '@/components/ui/icons/Up';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type ReasonListProps = {
  heading: string;
  names: string[];
  chosen?: string;
  isOpen: boolean;
  onToggle: () => void;
  onChoose: (at: number) => void;
};

/** A question with its answers, or with the chosen one alone while the list is closed. */
export function ReasonList({ heading, names, chosen, isOpen, onToggle, onChoose }: ReasonListProps) {
  return (
    <View>
      <Touchable
        {...generateTestID(`button-${heading}`)}
        accessibilityLabel={heading}
        aria-expanded={isOpen}
        onPress={onToggle}
        style={styles.row}
      >
        <Text style={styles.heading}>
          {heading}
          <Text style={styles.star}>*</Text>
        </Text>
        {isOpen ? <Down /> : <Up />}
      </Touchable>
      {isOpen ? (
        names.map((name, at) => (
          <Row key={name} name={name} isChosen={name === chosen} onPress={() => onChoose(at)} />
        ))
      ) : chosen ? (
        <Row name={chosen} isChosen onPress={onToggle} />
      ) : null}
    </View>
  );
}

const Row = ({ name, isChosen, onPress }: { name: string; isChosen: boolean; onPress: () => void }) => (
  <Touchable
    {...generateTestID(`button-${name}`)}
    accessibilityLabel={name}
    role="radio"
    aria-checked={isChosen}
    onPress={onPress}
    style={styles.row}
  >
    <Text style={styles.name}>{name}</Text>
    <CheckIcon style={[styles.check, !isChosen && styles.grey]} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 44,
  },
  heading: { ...fonts.IBMPlexSansSemiBold(16), flexShrink: 1, color: colors.SHERPA_BLUE },
  star: { color: colors.APP_RED },
  name: { ...fonts.IBMPlexSansMedium(14), flexShrink: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  check: { width: 18, height: 18 },
  grey: { opacity: 0.2 },
});
