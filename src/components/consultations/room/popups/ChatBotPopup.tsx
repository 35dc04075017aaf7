import { StyleSheet, View } from 'react-native';
import { CrossPopup } from '@/components/ui/icons/CrossPopup';
import { Spinner } from '@/components/ui/Spinner';
import { colors } from '@/components/ui/theme';
import { TopLayer } from '@/components/ui/TopLayer';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { WebPage } from '@/platform/webPage';
import { useAssessment } from './useAssessment';
import { useWindowEdges } from '@/components/ui/windowEdges';

type ChatBotPopupProps = {
  visiblity: boolean;
  appointmentId: string;
  /** Called with the answers when the patient has come to the end of the page. */
  onCloseClicked: (msgData: unknown) => void;
  /** Called when the patient leaves before the end, or the page cannot be shown; they may want to come back. */
  onLeave: () => void;
};

/** The questions to a patient before a consultation, on a page that fills the screen. */
export const ChatBotPopup = ({ visiblity, ...props }: ChatBotPopupProps) =>
  visiblity ? <Assessment {...props} /> : null;

function Assessment({ appointmentId, onCloseClicked, onLeave }: Omit<ChatBotPopupProps, 'visiblity'>) {
  const insets = useWindowEdges();
  const page = useAssessment(appointmentId, { onEnd: onCloseClicked, onLeave });
  return (
    <TopLayer aria-label="Medical assessment" onRequestClose={onLeave}>
      <View
        // Takes the focus when the close button, which had it, goes.
        tabIndex={-1}
        style={[styles.screen, { paddingTop: insets.top, paddingBottom: insets.bottom }]}
      >
        {page.address && (
          <WebPage
            title="Medical assessment"
            url={page.address}
            onMessage={page.hear}
            onNavigate={page.move}
            onFailed={page.fail}
          />
        )}
        <Spinner visible={!page.isShown} backgroundColor={colors.CLEAR} />
        {/* Once the page has loaded it has a close button of its own. */}
        {!page.isShown && (
          <Touchable
            {...generateTestID('button-closeAssessment')}
            accessibilityLabel="Close"
            onPress={onLeave}
            style={[styles.close, { top: insets.top + 12 }]}
          >
            <CrossPopup style={styles.cross} />
          </Touchable>
        )}
      </View>
    </TopLayer>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, outlineStyle: 'solid', outlineWidth: 0, backgroundColor: colors.WHITE },
  close: { position: 'absolute', right: 16, zIndex: 11, elevation: 1001 },
  cross: { width: 28, height: 28 },
});
