import { StyleSheet, View } from 'react-native';
import { RadioButtonIcon } from '@/components/ui/icons/RadioButtonIcon';
import { RadioButtonUnselectedIcon } from '@/components/ui/icons/RadioButtonUnselectedIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import type { OrderOption } from './options';

type OptionListProps = {
  /** What the choice is about. */
  name: string;
  options: readonly OrderOption[];
  selectedId: string;
  onSelect: (id: string) => void;
};

export const OptionList = ({ name, options, selectedId, onSelect }: OptionListProps) => (
  <View role="radiogroup" aria-label={name}>
    {options.map(({ id, title, subTitle }, index) => {
      const isSelected = id === selectedId;
      const Mark = isSelected ? RadioButtonIcon : RadioButtonUnselectedIcon;
      return (
        <Touchable
          key={id}
          {...generateTestID(`button-${title}`)}
          role="radio"
          aria-checked={isSelected}
          onPress={() => onSelect(id)}
          style={[styles.row, index < options.length - 1 && viewStyles.lightSeparatorStyle]}
        >
          <Mark />
          <View style={styles.texts}>
            <Text style={styles.title}>{title}</Text>
            {!!subTitle && <Text style={styles.subtitle}>{subTitle}</Text>}
          </View>
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingVertical: 12 },
  texts: { flex: 1, gap: 2 },
  title: { ...fonts.IBMPlexSansMedium(15), lineHeight: 21, color: colors.SHERPA_BLUE },
  subtitle: { ...fonts.IBMPlexSansRegular(12), lineHeight: 17, color: colors.TEXT_LIGHT_BLUE },
});
