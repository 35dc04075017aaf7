import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';

type HubCardProps = { heading?: string; children: ReactNode };

export const HubCard = ({ heading, children }: HubCardProps) => (
  <View>
    {heading && (
      <Text {...generateTestID(heading)} role="heading" aria-level={2} style={styles.heading}>
        {heading}
      </Text>
    )}
    <View style={styles.card}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  heading: { ...fonts.IBMPlexSansSemiBold(16), marginBottom: 12, color: colors.LIGHT_BLUE },
  card: { ...viewStyles.cardViewStyle, paddingHorizontal: 12 },
});
