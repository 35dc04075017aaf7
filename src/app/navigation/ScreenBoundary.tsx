import { Component, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { fetchFailedAnew } from '@/common/screenEntry';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { colors, getTextStyle } from '@/components/ui/theme';
import { getNetStatus } from '@/helpers/netStatus';
import { CommonBugFender } from '@/platform/logging';
import { onConnectionChanged } from '@/platform/network';
import { restartApp } from '@/platform/updates';

type Props = PropsWithChildren<{
  /** Called to leave the failed screen, which has lost its header and may fail again. */
  onLeave?: () => void;
}>;

/** Keeps a screen that fails, or whose code cannot be loaded, from taking the application down. */
export class ScreenBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false };
  hasTriedAgain = false;
  stopWaiting = () => {};

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: unknown) {
    void CommonBugFender('ScreenBoundary', error);
    this.stopWaiting();
    this.stopWaiting = onConnectionChanged((isConnected) => isConnected && this.showAnew());
  }

  componentWillUnmount() {
    this.stopWaiting();
  }

  showAnew() {
    this.stopWaiting();
    fetchFailedAnew();
    this.setState({ hasFailed: false });
  }

  /** The screen is kept where it can be: a restart loses the user's place, and without network the application. */
  tryAgain = async () => {
    const isConnected = Boolean(await getNetStatus());
    if (isConnected && this.hasTriedAgain) return restartApp();
    this.hasTriedAgain = isConnected;
    this.showAnew();
  };

  render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <View style={styles.screen}>
        <Text style={styles.text}>Oops! seems like we are having an issue. Please try again.</Text>
        <Button title="TRY AGAIN" style={styles.button} onPress={() => void this.tryAgain()} />
        {this.props.onLeave && (
          <Button title="GO TO HOME" isOutlined style={styles.button} onPress={this.props.onLeave} />
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 32,
    backgroundColor: colors.WHITE,
    // Above the screens in front of the navigator, which stay until it has been drawn.
    zIndex: 1,
  },
  text: { ...getTextStyle('M', 16, colors.LIGHT_BLUE, 1, 24), textAlign: 'center' },
  button: { marginTop: 24, width: 200 },
});
