/*
 * Shows one tab for each part of the day it is given, with an icon and a title. The selected title
 * comes from the parent and a tap only reports the new one, so the highlight moves when the parent
 * passes it back.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AfternoonSelected } from '@/components/ui/icons/AfternoonSelected';
import { AfternoonUnselected } from '@/components/ui/icons/AfternoonUnselected';
import { Evening } from '@/components/ui/icons/Evening';
import { EveningUnselected } from '@/components/ui/icons/EveningUnselected';
import { MorningSelected } from '@/components/ui/icons/MorningSelected';
import { MorningUnselected } from '@/components/ui/icons/MorningUnselected';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import type { Phase, PhaseTitle } from './model';

type PhaseTabsProps = {
  phases: readonly Phase[];
  /**
   * If this is undefined or not among `phases`, no tab is highlighted.
   */
  selected?: PhaseTitle;
  onSelect: (title: PhaseTitle) => void;
};

export const PhaseTabs = ({ phases, selected, onSelect }: PhaseTabsProps) => (
  <View role="tablist" style={styles.row}>
    {phases.map(({ title }) => {
      // Decides the icon, the colours and the state told to accessibility services together, so
      // these cannot disagree.
      const isSelected = title === selected;
      return (
        <Touchable
          key={title}
          {...generateTestID('button-slotSelection')}
          role="tab"
          isChosen={isSelected}
          onPress={() => onSelect(title)}
          style={[styles.tab, isSelected && styles.selected]}
        >
          {icons[title][isSelected ? 'selected' : 'other']}
          <Text style={[styles.title, isSelected && styles.selectedTitle]}>{title}</Text>
        </Touchable>
      );
    })}
  </View>
);

/**
 * Every tab carries the 4-point bottom border, clear until it is selected; adding the border only
 * on selection would shift the content. With a minimum width of 85, three tabs need 255 in a row
 * before they wrap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  tab: {
    flex: 1,
    minWidth: 85,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: 44,
    borderBottomWidth: 4,
    borderBottomColor: colors.CLEAR,
  },
  selected: { borderBottomColor: colors.APP_GREEN },
  title: { ...fonts.IBMPlexSansMedium(13), color: colors.TEXT_LIGHT_BLUE },
  selectedTitle: { color: colors.APP_GREEN },
});

const icon = { width: 20, height: 20 };
/**
 * The `Record` type demands an entry for each `PhaseTitle`, so a new part of the day fails type
 * checking until it has icons. The table stands below the component but is read only when a tab is
 * drawn, after the module has been evaluated.
 */
const icons: Record<PhaseTitle, { selected: ReactNode; other: ReactNode }> = {
  Morning: { selected: <MorningSelected style={icon} />, other: <MorningUnselected style={icon} /> },
  Afternoon: { selected: <AfternoonSelected style={icon} />, other: <AfternoonUnselected style={icon} /> },
  Evening: { selected: <Evening style={icon} />, other: <EveningUnselected style={icon} /> },
};
