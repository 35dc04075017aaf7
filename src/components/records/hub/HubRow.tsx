/*
 * Draws one tappable row: icon, title on a single line, an optional tag with the count of new
 * records, and an arrow. The tag's text is worked out once and serves both the tag and the
 * accessibility label, so what is seen and what is read out stay the same.
 */
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import type { IconProps } from '@/components/ui/icons/IconBase';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { NewTag } from './NewTag';

type HubRowProps = {
  title: string;
  Icon: ComponentType<IconProps>;
  /** How many of its records are new. */
  count?: number;
  /**
   * Leaves out the separator line below the row.
   */
  isLast?: boolean;
  onPress: () => void;
};

/** A row of the health records' first page, which leads to one kind of record. */
export function HubRow({ title, Icon, count, isLast, onPress }: HubRowProps) {
  // Undefined and 0 both give no text, so the tag and the label's second part disappear together.
  // A count of 3 on Bills gives the label "Bills, 3 New".
  const news = count ? `${count} New` : undefined;
  return (
    <Touchable
      {...generateTestID(`button-${title}`)}
      accessibilityLabel={[title, news].filter(Boolean).join(', ')}
      onPress={onPress}
      style={[styles.row, !isLast && viewStyles.lightSeparatorStyle]}
    >
      <Icon style={styles.icon} resizeMode="contain" />
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      {news && <NewTag text={news} />}
      <ArrowRight style={styles.arrow} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    gap: 8,
    minHeight: 56,
  },
  icon: { width: 26, height: 26 },
  title: { ...fonts.IBMPlexSansMedium(15), flex: 1, minWidth: 90, color: colors.SHERPA_BLUE },
  arrow: { width: 24, height: 24 },
});
