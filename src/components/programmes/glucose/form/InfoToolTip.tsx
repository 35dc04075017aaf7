import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnchoredPopover } from '@/components/ui/AnchoredPopover';
import { GreyInfoIcon } from '@/components/ui/icons/GreyInfoIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable, TouchArea } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';

type InfoToolTipProps = { arrayData: readonly { heading: string; description: string }[] };

/** An icon that explains the page. */
export function InfoToolTip({ arrayData }: InfoToolTipProps) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const icon = (
    <Touchable
      {...generateTestID('button-info')}
      accessibilityLabel="What the fields mean"
      aria-expanded={isOpen}
      onPress={() => setIsOpen(true)}
    >
      <GreyInfoIcon style={styles.icon} />
    </Touchable>
  );
  return (
    <AnchoredPopover hasArrow anchor={icon} isOpen={isOpen} onClose={close} style={styles.card}>
      <TouchArea opacity={1} onPress={close} style={styles.list}>
        {arrayData.map(({ heading, description }) => (
          <View key={heading} style={styles.item}>
            <Text style={styles.heading}>{heading}</Text>
            <Text style={styles.description}>{description}</Text>
          </View>
        ))}
      </TouchArea>
    </AnchoredPopover>
  );
}

const styles = StyleSheet.create({
  icon: { width: 20, height: 20 },
  card: { borderRadius: 5, backgroundColor: colors.Grey7 },
  list: { gap: 16, width: 240, padding: 20, borderWidth: 1, borderRadius: 5, borderColor: colors.Grey5 },
  item: { gap: 4 },
  heading: { ...fonts.IBMPlexSansMedium(10), color: colors.Grey1 },
  description: { ...fonts.IBMPlexSansRegular(10), lineHeight: 14, color: colors.Grey1 },
});
