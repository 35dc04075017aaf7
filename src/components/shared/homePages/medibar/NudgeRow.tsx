import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CrossGray } from '@/components/ui/icons/CrossGray';
import { MedibarConsult } from '@/components/ui/icons/MedibarConsult';
import { readable } from '@/components/ui/readable';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { subtitleOf, type Nudge } from './model';

type NudgeRowProps = { nudge: Nudge; onPress: () => void; onClose: () => void };

export function NudgeRow({ nudge, onPress, onClose }: NudgeRowProps) {
  const { width } = useWindowDimensions();
  const title = nudge.title ?? '';
  const subtitle = subtitleOf(nudge);
  return (
    <View style={{ width }}>
      <Touchable
        {...generateTestID(`button-${title}`)}
        accessibilityLabel={[title, subtitle, nudge.buttonTitle].filter(Boolean).join(', ')}
        opacity={0.6}
        onPress={onPress}
        style={styles.row}
      >
        <MedibarConsult style={styles.icon} />
        <View style={styles.texts}>
          <View style={styles.line}>
            <Text {...generateTestID(title)} numberOfLines={1} style={styles.title}>
              {title}
            </Text>
            <Text {...generateTestID(nudge.buttonTitle)} style={styles.action}>
              {nudge.buttonTitle}
            </Text>
          </View>
          <Text {...generateTestID(subtitle)} numberOfLines={2} style={styles.subtitle}>
            {subtitle}
          </Text>
        </View>
      </Touchable>
      <Touchable
        {...generateTestID('button-closeMedibar')}
        accessibilityLabel="Close"
        onPress={onClose}
        style={styles.close}
      >
        <CrossGray style={styles.cross} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 70,
    paddingTop: 6,
    // The last of it belongs to the dots.
    paddingBottom: 14,
    paddingLeft: 16,
    paddingRight: 44,
  },
  icon: { width: 30, height: 30 },
  texts: { flex: 1 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
  title: { ...fonts.IBMPlexSansMedium(16), flex: 1, minWidth: 90, lineHeight: 22, color: readable.green },
  subtitle: { ...fonts.IBMPlexSansRegular(13), lineHeight: 18, color: colors.BLACK_COLOR },
  action: { ...fonts.IBMPlexSansBold(14), lineHeight: 22, color: colors.APP_YELLOW },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cross: { width: 12, height: 12 },
});
