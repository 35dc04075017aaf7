import { StyleSheet, View } from 'react-native';
import { CrossPopup } from '@/components/ui/icons/CrossPopup';
import { Overlay } from '@/components/ui/Overlay';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { returns } from '@/config/strings/returns';
import { generateTestID } from '@/helpers/testId';
import { Button } from './Button';

export type ReturnPolicyOverlayProps = {
  isVisible: boolean;
  onClose: () => void;
  /** The policy for this order. */
  returnPolicy: string;
  /** The text for all orders; the first "Return Policy" in it is a link to the whole policy. */
  commonText?: string | null;
  onReturnPolicyPress: () => void;
  buttonText: string;
  onButtonPress: () => void;
};

const LINK = / Return Policy\s+/;

/** The text before the link and after it; a text that does not name the policy stands before it. */
export function cutAtLink(text: string) {
  const found = LINK.exec(text);
  return found
    ? { before: text.slice(0, found.index), after: text.slice(found.index + found[0].length) }
    : { before: text, after: '' };
}

export function ReturnPolicyOverlay(props: ReturnPolicyOverlayProps) {
  if (!props.isVisible) return null;
  const { before, after } = cutAtLink(props.commonText ?? '');
  return (
    <Overlay name={returns.return_policy} ignoresTaps onClose={props.onClose}>
      <View style={styles.column}>
        <Touchable
          {...generateTestID('button-closePolicy')}
          accessibilityLabel="Close"
          onPress={props.onClose}
          style={styles.close}
        >
          <CrossPopup />
        </Touchable>
        <View style={styles.header}>
          <Text role="heading" aria-level={2} style={styles.title}>
            {returns.return_policy}
          </Text>
        </View>
        <ScrollView
          bounces={false}
          showsVerticalScrollIndicator={false}
          style={styles.body}
          contentContainerStyle={styles.content}
        >
          <Text style={styles.text}>{props.returnPolicy}</Text>
          <Text style={styles.text}>
            {before}
            <Text
              {...generateTestID('button-returnPolicy')}
              role="link"
              onPress={props.onReturnPolicyPress}
              style={styles.link}
            >
              {` ${returns.return_policy} `}
            </Text>
            {after}
          </Text>
        </ScrollView>
        <Button title={props.buttonText} onPress={props.onButtonPress} style={styles.button} />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  column: { width: '88.88%', maxWidth: 480, maxHeight: '80%' },
  close: { alignSelf: 'flex-end', marginBottom: 16 },
  header: {
    padding: 18,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: colors.WHITE,
  },
  title: { ...fonts.IBMPlexSansMedium(16), color: colors.LIGHT_BLUE, textAlign: 'center' },
  body: {
    flexGrow: 0,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: colors.WHITE,
  },
  content: { gap: 14, paddingBottom: 20 },
  text: { ...fonts.IBMPlexSansMedium(13), marginHorizontal: 20, lineHeight: 20, color: colors.LIGHT_BLUE },
  link: { ...fonts.IBMPlexSansBold(13), color: colors.APP_YELLOW },
  button: { alignSelf: 'center', width: '50%', marginTop: 16 },
});
