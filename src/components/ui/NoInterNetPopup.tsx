/*
 * Tells the user in a bottom popup that there is no internet connection. It keeps no state of its
 * own: the caller draws it while it is needed and takes it away in onClickClose.
 */
import { StyleSheet } from 'react-native';
import { failures } from '@/config/strings/failures';
import { generateTestID } from '@/helpers/testId';
import { BottomPopUp } from './BottomPopUp';
import { Text } from './Text';
import { viewStyles } from './theme';
import { Touchable } from './Touchable';

export function NoInterNetPopup({ onClickClose }: { onClickClose: () => void }) {
  // Going back and pressing the button both end in onClickClose, so the caller cannot tell them
  // apart.
  return (
    <BottomPopUp title="Oops!" description={failures.noInternet} onPressBack={onClickClose}>
      <Touchable
        {...generateTestID('button-okGotIt')}
        accessibilityLabel="OK, GOT IT"
        onPress={onClickClose}
        style={styles.button}
      >
        <Text {...generateTestID('GotIt')} style={viewStyles.yellowTextStyle}>
          OK, GOT IT
        </Text>
      </Touchable>
    </BottomPopUp>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-end', marginTop: 16, marginRight: 20, paddingVertical: 10 },
});
