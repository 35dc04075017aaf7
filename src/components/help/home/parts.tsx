/*
 * Holds two small building blocks: a section heading and a link with an arrow. Both bring their
 * own side margin of 20, so they fit a container without side padding; inside a padded one they
 * would be indented twice.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ArrowOrange } from '@/components/ui/icons/ArrowOrange';
import { readable } from '@/components/ui/readable';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

/**
 * The heading role lets assistive technology announce the label as a heading, which its looks
 * alone would not do.
 */
export const SectionLabel = ({ children }: { children: ReactNode }) => (
  <Text role="heading" aria-level={2} style={styles.label}>
    {children}
  </Text>
);

/** Leads to more of what stands above it. */
export const MoreLink = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Touchable {...generateTestID(title)} onPress={onPress} style={styles.more}>
    <Text style={styles.moreText}>{title}</Text>
    <ArrowOrange style={styles.arrow} resizeMode="contain" />
  </Touchable>
);

/**
 * The link sits at the end of its row and stays as narrow as its content.
 */
const styles = StyleSheet.create({
  label: { ...fonts.IBMPlexSansSemiBold(13), marginBottom: 12, marginHorizontal: 20, color: readable.faded },
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    gap: 6,
    marginHorizontal: 20,
    paddingVertical: 10,
  },
  moreText: { ...fonts.IBMPlexSansBold(13), color: colors.APP_YELLOW },
  arrow: { width: 16, height: 16 },
});
