import { StyleSheet } from 'react-native';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import type { MenuEntry } from './model';

export const MENU_HEIGHT = 49;

type MenuBarProps = {
  entries: readonly MenuEntry[];
  /** The index of the chosen entry. */
  chosen: number;
  onPress: (entry: MenuEntry, index: number) => void;
};

export const MenuBar = ({ entries, chosen, onPress }: MenuBarProps) => (
  <ScrollView
    role="tablist"
    horizontal
    bounces={false}
    showsHorizontalScrollIndicator={false}
    style={styles.bar}
    contentContainerStyle={styles.entries}
  >
    {entries.map((entry, index) => (
      <Touchable
        key={index}
        {...generateTestID('button-menuItems')}
        role="tab"
        accessibilityLabel={entry.name}
        aria-selected={index === chosen}
        onPress={() => onPress(entry, index)}
        style={[styles.entry, index === chosen && styles.chosen]}
      >
        <Text style={[styles.name, index === chosen && styles.chosenName]}>{entry.name}</Text>
      </Touchable>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  bar: { flexGrow: 0, height: MENU_HEIGHT, backgroundColor: colors.WHITE },
  entries: { gap: 24, paddingHorizontal: 20 },
  entry: { justifyContent: 'center', borderBottomWidth: 2, borderBottomColor: colors.CLEAR },
  chosen: { borderBottomColor: colors.SUCCESS_TEXT },
  name: { ...fonts.IBMPlexSansMedium(14), color: colors.SHERPA_BLUE },
  chosenName: fonts.IBMPlexSansBold(14),
});
