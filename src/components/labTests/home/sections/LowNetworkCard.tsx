import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { LowNetworkIcon } from '@/components/ui/icons/LowNetworkIcon';
import { News } from '@/components/ui/News';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';

type LowNetworkCardProps = { heading1: string; heading2: string; buttonTitle: string; onPress: () => void };

/** The page could not be loaded, or not all of it. */
export function LowNetworkCard({ heading1, heading2, buttonTitle, onPress }: LowNetworkCardProps) {
  const { width, height } = useWindowDimensions();
  return (
    <News role="alert" style={styles.card}>
      <View style={styles.row}>
        <LowNetworkIcon resizeMode="contain" style={styles.picture} />
        <View style={styles.words}>
          <Text style={styles.heading}>{heading1}</Text>
          <Text style={styles.text}>{heading2}</Text>
        </View>
      </View>
      <Button
        title={buttonTitle}
        onPress={onPress}
        style={[styles.button, { width: width * 0.35, height: height * 0.05 }]}
      />
    </News>
  );
}

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, gap: 12, marginHorizontal: 20, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  picture: { width: 72, height: 72 },
  words: { flex: 1, gap: 6 },
  heading: { ...fonts.IBMPlexSansMedium(17), lineHeight: 24, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, opacity: 0.7, color: colors.SHERPA_BLUE },
  button: { alignSelf: 'flex-end', minHeight: 36 },
});
