import { type ReactElement, type Ref, useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';
import type { ShouldStartLoadRequest } from 'react-native-webview/lib/WebViewTypes';

export interface PageState {
  readonly url: string;
  readonly canGoBack: boolean;
}

export interface PageHandle {
  goBack(): void;
}

export interface PageProps {
  readonly address: string;
  readonly headers: { readonly [name: string]: string };
  /** Asked before the page leads elsewhere; false keeps it where it is. */
  readonly onRequest: (address: string) => boolean;
  readonly onNavigate: (state: PageState) => void;
  /** Given the texts that the page posts to the app. */
  readonly onMessage?: (text: string) => void;
  /** Stands in for the page until it has come. */
  readonly renderLoading?: () => ReactElement;
  readonly renderError: () => ReactElement;
  readonly style?: StyleProp<ViewStyle>;
  readonly ref?: Ref<PageHandle>;
}

/** What may lead out of a page; the system opens other schemes itself. */
const ASKED_ABOUT = ['https://*', 'http://*', 'tel:*', 'mailto:*'];

/**
 * What goes on inside a frame is the page's own affair, and a form that is being sent can't be asked
 * for a second time. Android names neither: it asks about whole pages only, and about no form.
 */
const isLeftAlone = ({ isTopFrame, navigationType }: Partial<ShouldStartLoadRequest>): boolean =>
  isTopFrame === false || navigationType === 'formsubmit';

/** A web page. */
export const Page = (page: PageProps) => {
  const view = useRef<WebView>(null);
  useImperativeHandle(page.ref, () => ({ goBack: () => view.current?.goBack() }), []);
  return (
    <View style={[styles.page, page.style]}>
      <WebView
        // Pages drawn by the graphics chip can take the app down while a screen moves.
        androidLayerType="software"
        onMessage={({ nativeEvent }) => page.onMessage?.(nativeEvent.data)}
        onNavigationStateChange={page.onNavigate}
        onShouldStartLoadWithRequest={(request) =>
          isLeftAlone(request) || page.onRequest(request.url)
        }
        originWhitelist={ASKED_ABOUT}
        ref={view}
        renderError={page.renderError}
        renderLoading={page.renderLoading}
        source={{ uri: page.address, headers: { ...page.headers } }}
        startInLoadingState={Boolean(page.renderLoading)}
      />
    </View>
  );
};

export interface FileProps {
  readonly address: string;
}

/** A file of another site: it gets nothing of the app's, and runs no script. */
export const RemoteFile = ({ address }: FileProps) => (
  <WebView
    domStorageEnabled={false}
    incognito
    javaScriptEnabled={false}
    originWhitelist={['https://*', 'http://*']}
    source={{ uri: address }}
  />
);

const styles = StyleSheet.create({ page: { flex: 1 } });
