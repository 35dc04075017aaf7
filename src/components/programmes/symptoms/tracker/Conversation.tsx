import { StyleSheet, View } from 'react-native';
import { FailureCard } from '@/components/ui/FailureCard';
import { KeyboardRoom } from '@/components/ui/KeyboardRoom';
import { Spinner } from '@/components/ui/Spinner';
import { symptomChecker } from '@/config/strings/symptomChecker';
import { mayOpenAddress } from '@/helpers/ownHosts';
import { isAndroid } from '@/platform/logging';
import { WebPage } from '@/platform/webPage';
import type { Patient } from '@/providers/appCommonValues';
import type { Finding } from './model';
import { TrackerHeader } from './TrackerHeader';
import { useConversation } from './useConversation';

const NOT_OPENED = 'The symptom checker could not be opened.';
const NO_REPORT = 'Your report could not be loaded. Your answers are kept.';

type ConversationProps = { patient?: Patient; onReport: (finding: Finding) => void };

/** The page of the symptom checker, over the whole screen. */
export function Conversation({ patient, onReport }: ConversationProps) {
  const { status, move, hear, fail, tryAgain } = useConversation(patient, onReport);
  if (status.kind === 'notOpened' || status.kind === 'noReport')
    return (
      <>
        <TrackerHeader title={symptomChecker.symptomChecker} />
        <FailureCard text={status.kind === 'noReport' ? NO_REPORT : NOT_OPENED} onPress={tryAgain} />
      </>
    );
  return (
    <View style={styles.page}>
      {status.kind === 'page' && (
        <KeyboardRoom enabled={isAndroid()} style={styles.page}>
          <WebPage
            title={symptomChecker.symptomChecker}
            url={status.address}
            onMessage={hear}
            onNavigate={move}
            mayOpen={mayOpenAddress}
            onFailed={fail}
          />
        </KeyboardRoom>
      )}
      <Spinner visible={status.kind !== 'page' || status.isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
