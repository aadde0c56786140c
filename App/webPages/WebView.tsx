import { type ReactElement, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { loginActions } from '../accounts/loginActions';
import { getIsLoggedIn } from '../accounts/session/sessionSelectors';
import { getFeUrl } from '../core/getFeUrl';
import { appStore, processSlots } from '../core/store/processSlots';
import { onBackKey } from '../platform/input/backKey';
import { Page, type PageHandle, type PageState } from '../platform/pages/webView';
import { reportError } from '../platform/services/crashReporting';
import { openLink } from '../platform/services/linkOpener';
import { clearCookies, readCookie } from '../platform/storage/cookies';
import { Colors } from '../Themes/Colors';
import { Fonts } from '../Themes/Fonts';
import { Spinner } from '../ui/states/Spinner';
import { Text } from '../ui/text/Text';
import { answerRequest, type Headers, headersFor, isFrontEndPage, isWebAddress } from './ownPages';

const isSignedIn = (): boolean => getIsLoggedIn(appStore().getState());

/** A sign-in that happens on a page of the front end is the app's, too. */
const takeOverSession = async (): Promise<void> => {
  if (isSignedIn()) return;
  const token = await readCookie(getFeUrl(), 'auth-token');
  if (!token || isSignedIn()) return;
  appStore().dispatch(
    loginActions.loginFromWebView({
      token,
      accountExists: false,
      askToLogOutFromOtherDevice: false,
      profileIncomplete: false,
    }),
  );
};

const Loading = () => (
  <View style={styles.centred}>
    <Spinner size="large" />
  </View>
);

const Failure = () => (
  <View style={styles.centred}>
    <Text role="alert" style={styles.failure}>
      This page could not be opened. Please check your connection and try again.
    </Text>
  </View>
);

interface Props {
  /** The page to begin with: an address, or a path of the web front end. */
  readonly url: string;
  readonly headers?: Headers;
  readonly style?: StyleProp<ViewStyle>;
  /** Told of every page of the web front end that is shown after the first. */
  readonly onLoadUrl?: (url: string) => void;
  readonly onNavigationStateChange?: (state: PageState) => void;
  /**
   * Asked about the pages of the web front end that the first page leads to. Those that it opens in
   * another way aren't shown here.
   */
  readonly onFrontEndLink?: (url: string) => boolean;
  readonly onMessage?: (text: string) => void;
  readonly renderLoading?: () => ReactElement;
}

/** A web page inside the app. */
export const WebView = ({
  url: first,
  headers,
  style,
  onLoadUrl,
  onNavigationStateChange,
  onFrontEndLink,
  onMessage,
  renderLoading = () => <Loading />,
}: Props) => {
  const [url, setUrl] = useState(first.startsWith('/') ? getFeUrl() + first : first);
  const [isClean, setIsClean] = useState(false);
  /** The page that stands there, to which the back key may have led. */
  const shown = useRef(url);
  const page = useRef<PageHandle>(null);
  const [canGoBack, setCanGoBack] = useState(false);

  useEffect(() => {
    // The front end knows the user by the session alone, not by what an earlier page left.
    clearCookies()
      .catch(reportError)
      .finally(() => setIsClean(true));
  }, []);

  useEffect(() => {
    if (!canGoBack) return;
    return onBackKey(() => {
      page.current?.goBack();
      return true;
    });
  }, [canGoBack]);

  const onRequest = (address: string): boolean => {
    const answer = answerRequest(address, shown.current);
    if (answer === 'leave to another app') void openLink(address).catch(reportError);
    if (answer !== 'ask anew') return answer === 'load';
    if (isFrontEndPage(address) && onFrontEndLink?.(address)) return false;
    shown.current = address;
    // Only another address than the last one is asked for, with its headers.
    setUrl(address === url ? `${address}#` : address);
    if (isFrontEndPage(address)) onLoadUrl?.(address);
    return false;
  };

  if (!isWebAddress(url)) return <Failure />;
  if (!isClean) return renderLoading();
  return (
    <Page
      address={url}
      headers={headersFor(url, processSlots.apiHeaders ?? {}, headers)}
      onMessage={onMessage}
      onNavigate={(state) => {
        shown.current = state.url;
        setCanGoBack(state.canGoBack);
        onNavigationStateChange?.(state);
        takeOverSession().catch(reportError);
      }}
      onRequest={onRequest}
      ref={page}
      renderError={() => <Failure />}
      renderLoading={renderLoading}
      style={style}
    />
  );
};

const styles = StyleSheet.create({
  centred: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: Colors.white,
  },
  failure: { ...Fonts.make({ size: 16 }), textAlign: 'center', color: Colors.textBlack },
});
