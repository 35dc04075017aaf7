import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import type { WebPageProps } from './types';

/** A web page inside the application. */
export function WebPage(props: WebPageProps) {
  const { ref, title = 'Page', url = 'about:blank', userAgent } = props;
  const { onMessage, onNavigate, mayOpen, onFailed } = props;
  // The library's own type argument: the additional properties, none here.
  const view = useRef<WebView<object>>(null);
  const run = (script: string) => {
    view.current?.injectJavaScript(`${script};true;`);
    return view.current !== null;
  };
  useImperativeHandle(ref, () => ({
    run,
    post: (text) =>
      void run(`window.dispatchEvent(new MessageEvent('message', { data: ${JSON.stringify(text)} }))`),
    goBack: () => view.current?.goBack(),
    stopLoading: () => view.current?.stopLoading(),
  }));
  return (
    <WebView<object>
      ref={view}
      testID="webview"
      accessibilityLabel={title}
      source={{ uri: url }}
      userAgent={userAgent}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      onNavigationStateChange={({ url: address, canGoBack, loading }) =>
        onNavigate?.({ address, canGoBack, isLoading: loading })
      }
      // What a page embeds is the page's own affair. Android asks for whole pages only, and does not say so.
      onShouldStartLoadWithRequest={
        mayOpen &&
        (({ url: address, isTopFrame }: { url: string; isTopFrame?: boolean }) =>
          isTopFrame === false || mayOpen(address))
      }
      // The pages know the user by the token in their address: no session of theirs outlives the screen.
      incognito
      onError={onFailed}
      style={{ flex: 1 }}
    />
  );
}

export type { PageState, WebPageRef } from './types';
