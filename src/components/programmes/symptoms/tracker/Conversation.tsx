/*
 * Shows the symptom checker as a web page and swaps it for a card with a retry button when it
 * fails. The address, the loading state and the reactions to messages and navigation come from
 * useConversation, which also receives onReport. This component only decides which of the views is
 * drawn.
 */
import { StyleSheet, View } from 'react-native';
import { KeyboardRoom } from '@/components/ui/KeyboardRoom';
import { RetryCard } from '@/components/ui/RetryCard';
import { Spinner } from '@/components/ui/Spinner';
import { symptomChecker } from '@/config/strings/symptomChecker';
import { mayOpenAddress } from '@/helpers/ownHosts';
import { isAndroid } from '@/platform/logging';
import { WebPage } from '@/platform/webPage';
import type { Patient } from '@/providers/appCommonValues';
import type { Finding } from './model';
import { TrackerHeader } from './TrackerHeader';
import { useConversation } from './useConversation';

type ConversationProps = { patient?: Patient; onReport: (finding: Finding) => void };

/** The page of the symptom checker, over the whole screen. */
export function Conversation({ patient, onReport }: ConversationProps) {
  const { address, hasFailed, isLoading, ...page } = useConversation(patient, onReport);
  // Returning here takes the web page off the screen, so a retry mounts a new one instead of
  // reviving the one that failed.
  if (hasFailed)
    return (
      <>
        <TrackerHeader title={symptomChecker.symptomChecker} />
        <RetryCard text="The symptom checker could not be opened." onPressRetry={page.tryAgain} />
      </>
    );
  // Without an address there is no web page yet, and the spinner can show on its own. It comes
  // after the page so that it is drawn above it. Room for the keyboard is made on Android only.
  return (
    <View style={styles.page}>
      {address && (
        <KeyboardRoom enabled={isAndroid()} style={styles.page}>
          <WebPage
            title={symptomChecker.symptomChecker}
            url={address}
            onMessage={page.hear}
            onNavigate={page.move}
            mayOpen={mayOpenAddress}
            onFailed={page.fail}
          />
        </KeyboardRoom>
      )}
      <Spinner visible={isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
