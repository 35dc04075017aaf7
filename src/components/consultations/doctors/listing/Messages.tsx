import { StyleSheet } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Mascot } from '@/components/ui/icons/Mascot';
import { News } from '@/components/ui/News';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { doctor_search_listing as texts } from '@/config/strings/consultations';
import { general } from '@/config/strings/general';
import { generateTestID } from '@/helpers/testId';
import { nobodyFoundText } from './model';
import type { Criteria, ListingParams } from './params';

export const Waiting = () => (
  <News role="status" style={styles.waiting}>
    <Mascot resizeMode="contain" style={styles.picture} />
    <Text {...generateTestID(texts.pleaseWait)} style={styles.heading}>
      {texts.pleaseWait}
    </Text>
    <Text style={[styles.text, styles.centred]}>{texts.lookingForBestDoctors}</Text>
  </News>
);

type NobodyCardProps = {
  mode: Criteria['mode'];
  specialities: ListingParams['specialities'];
  onTryOtherMode: () => void;
};

export function NobodyCard({ mode, specialities, onTryOtherMode }: NobodyCardProps) {
  const text = nobodyFoundText(mode, specialities);
  return (
    <News role="alert" style={styles.card}>
      <Text {...generateTestID(general.genericErrorTitle)} style={styles.heading}>
        {general.genericErrorTitle}
      </Text>
      <Text {...generateTestID(text)} style={styles.text}>
        {text}
      </Text>
      <Button
        testID="tryOtherMode"
        title={mode === 'PHYSICAL' ? 'TRY VIDEO CONSULT' : 'TRY HOSPITAL VISIT'}
        onPress={onTryOtherMode}
      />
    </News>
  );
}

const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 10, padding: 24 },
  picture: { width: 110, height: 110 },
  card: { ...viewStyles.pageCard, gap: 12 },
  heading: { ...fonts.IBMPlexSansSemiBold(18), color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  centred: { textAlign: 'center' },
});
