import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Button } from '@/components/ui/Button';
import { FailureCard } from '@/components/ui/FailureCard';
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
    <ActivityIndicator color={colors.APP_GREEN} accessibilityLabel="Loading" />
  </News>
);

type MessageCardProps = { heading: string; text: string; children: ReactNode };

const MessageCard = ({ heading, text, children }: MessageCardProps) => (
  <News role="alert" style={styles.card}>
    <Text {...generateTestID(heading)} style={styles.heading}>
      {heading}
    </Text>
    <Text {...generateTestID(text)} style={styles.text}>
      {text}
    </Text>
    {children}
  </News>
);

type NobodyCardProps = {
  mode: Criteria['mode'];
  specialities: ListingParams['specialities'];
  onTryOtherMode: () => void;
};

export const NobodyCard = ({ mode, specialities, onTryOtherMode }: NobodyCardProps) => (
  <MessageCard heading={general.genericErrorTitle} text={nobodyFoundText(mode, specialities)}>
    <Button
      testID="tryOtherMode"
      title={mode === 'PHYSICAL' ? 'TRY VIDEO CONSULT' : 'TRY HOSPITAL VISIT'}
      onPress={onTryOtherMode}
    />
  </MessageCard>
);

type FailedCardProps = {
  /** The list below still shows the doctors of the last successful search. */
  isOutdated?: boolean;
  onRetry: () => void;
};

export const FailedCard = ({ isOutdated, onRetry }: FailedCardProps) => (
  <FailureCard
    heading={general.genericErrorTitle}
    text={
      isOutdated
        ? 'The doctors could not be loaded. Below is the list from before.'
        : 'The doctors could not be loaded.'
    }
    onPress={onRetry}
  />
);

const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 10, padding: 24 },
  picture: { width: 110, height: 110 },
  card: { ...viewStyles.cardViewStyle, margin: 16, padding: 16, gap: 12 },
  heading: { ...fonts.IBMPlexSansSemiBold(18), color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  centred: { textAlign: 'center' },
});
