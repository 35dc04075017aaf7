import { StyleSheet, View } from 'react-native';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { HospitalVisit } from '@/components/ui/icons/HospitalVisit';
import { VideoConsult } from '@/components/ui/icons/VideoConsult';
import { SectionTitleHeader } from '@/components/ui/SectionTitleHeader';
import { Text } from '@/components/ui/Text';
import { colors, getTextStyle } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { tileStyles } from '../widgets/tileStyles';
import { useConsultShortcuts } from '../widgets/useConsultShortcuts';

export function ConsultShortcuts() {
  const { onHospitalVisitPress, onVideoConsultPress } = useConsultShortcuts();
  const shortcuts = [
    { title: 'Hospital Visit', Icon: HospitalVisit, onPress: onHospitalVisitPress },
    { title: 'Video Consult', Icon: VideoConsult, onPress: onVideoConsultPress },
  ];
  return (
    <>
      <SectionTitleHeader title="Book Doctor Consult" />
      <View style={styles.row}>
        {shortcuts.map(({ title, Icon, onPress }) => (
          <Touchable key={title} {...generateTestID(`button-${title}`)} onPress={onPress} style={styles.card}>
            <Icon />
            <Text {...generateTestID(title)} style={styles.title}>
              {title}
            </Text>
            <ArrowRight style={tileStyles.arrow} />
          </Touchable>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, marginTop: 12, marginHorizontal: 16 },
  card: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 58,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: colors.BORDER_COLOR,
    borderRadius: 8,
    backgroundColor: colors.WHITE,
  },
  title: { ...getTextStyle('SB', 13, colors.LIGHT_BLUE, 1, 18), flex: 1 },
});
