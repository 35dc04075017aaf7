import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import type { WebPageProps } from './types';

/** The address that a page of another origin tells of itself; an address of a third origin does not count. */
function toldAddress({ data, origin }: MessageEvent<unknown>) {
  const isTold = typeof data === 'object' && data !== null && 'pageAddress' in data;
  const address = isTold ? String(data.pageAddress) : '';
  return address.startsWith(`${origin}/`) ? address : undefined;
}

export function WebPage(props: WebPageProps) {
  const { ref, url, onMessage, onNavigate, mayOpen } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const seen = useRef<string[]>([]);
  /** Whether the page that is loading has told its address itself. */
  const hasTold = useRef(false);
  // A page of another origin does not show what it calls itself.
  const [ownTitle, setOwnTitle] = useState<string>();
  const page = () => frame.current?.contentWindow;

  function arrive(address: string) {
    if (seen.current.at(-1) === address) return;
    if (mayOpen && !mayOpen(address)) {
      history.back();
      return;
    }
    seen.current.push(address);
    onNavigate?.({ address, canGoBack: seen.current.length > 1, isLoading: false });
  }
  const hear = useEffectEvent((event: MessageEvent<unknown>) => {
    const address = toldAddress(event);
    if (address) {
      hasTold.current = true;
      arrive(address);
    } else if (typeof event.data === 'string') onMessage?.(event.data);
  });
  useEffect(() => {
    const listen = (event: MessageEvent<unknown>) => {
      if (event.source === page()) hear(event);
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  useImperativeHandle(ref, () => ({
    post: (text) => page()?.postMessage(text, '*'),
    run: (script) => {
      const document = frame.current?.contentDocument;
      const element = document?.createElement('script');
      if (!element) return false;
      element.textContent = script;
      document?.head.append(element);
      return true;
    },
    goBack: () => {
      seen.current.splice(-2);
      // A step of the frame is a step in the history of the whole tab.
      history.back();
    },
    // A page of another origin cannot be stopped from here; it ends with its frame.
    stopLoading: () => frame.current?.contentDocument && page()?.stop(),
  }));

  return (
    <iframe
      ref={frame}
      title={props.title || ownTitle || 'Page'}
      src={url}
      onLoad={() => {
        const document = frame.current?.contentDocument;
        setOwnTitle(document?.title);
        if (document || !hasTold.current) arrive(document?.location.href ?? url ?? '');
        hasTold.current = false;
      }}
      allow="camera; microphone; geolocation; payment; clipboard-write"
      style={{ border: 0, flex: 1, width: '100%' }}
    />
  );
}
