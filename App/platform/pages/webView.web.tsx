import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FileProps, PageProps } from './webView';

const FILLED = { width: '100%', height: '100%', border: 0 } as const;

/**
 * A browser tells nothing of what goes on inside another site's page: it sends no headers for it,
 * doesn't ask before it leads elsewhere and has one history for all.
 */
export const Page = ({
  address,
  renderLoading,
  renderError,
  onNavigate,
  onMessage,
  style,
  ref,
}: PageProps) => {
  // The only failure that can be known, and only before the page is asked for.
  const [isOffline] = useState(() => !navigator.onLine);
  const frame = useRef<HTMLIFrameElement>(null);
  const [isLoading, setIsLoading] = useState(true);
  useImperativeHandle(ref, () => ({ goBack: () => {} }), []);
  useEffect(() => {
    const receive = ({ source, data }: MessageEvent<unknown>) => {
      if (source === frame.current?.contentWindow && typeof data === 'string') onMessage?.(data);
    };
    addEventListener('message', receive);
    return () => removeEventListener('message', receive);
  }, [onMessage]);
  if (isOffline) return renderError();
  return (
    <View style={[styles.page, style]}>
      <iframe
        onLoad={() => {
          setIsLoading(false);
          onNavigate({ url: address, canGoBack: false });
        }}
        ref={frame}
        sandbox="allow-forms allow-popups allow-scripts"
        src={address}
        style={FILLED}
        title={address}
      />
      {isLoading && renderLoading && <View style={StyleSheet.absoluteFill}>{renderLoading()}</View>}
    </View>
  );
};

/** Browsers show a PDF only in a frame that is free to do more. */
const isPdf = (address: string): boolean => /\.pdf$/i.test(new URL(address).pathname);

export const RemoteFile = ({ address }: FileProps) => (
  <iframe
    referrerPolicy="no-referrer"
    sandbox={isPdf(address) ? undefined : ''}
    src={address}
    style={FILLED}
    title={address}
  />
);

const styles = StyleSheet.create({ page: { flex: 1 } });
