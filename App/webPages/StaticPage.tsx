/*
 * Shows a web page as a screen, with its address, title and callbacks taken from the route's
 * params. Without a title there, the text that the page sends is written back into the params as
 * one. If shouldHandleUrl is set, links to the front end go to openScreen first, and those it
 * takes leave the page as it stands.
 */
import {
  type NavigationProp,
  type RouteProp,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { navigateToUrlIfExist } from '../links/navigateToUrl';
import { getStackForUrl } from '../links/resolveLink';
import type { RootParams } from '../navigation/routes';
import { Colors } from '../Themes/Colors';
import { useFootInset } from '../ui/footInset';
import { useScreenTitle } from '../ui/useScreenTitle';
import { WebView } from './WebView';

/** What the app can show itself opens above the page. */
const openScreen = (url: string): boolean => {
  const target = getStackForUrl(url);
  // False leaves the link to the WebView, which loads it in place. Without the check on the name,
  // a link to a further web page would put one StaticPage above another.
  if (!target || ('route' in target && target.route.name === 'StaticPage')) return false;
  navigateToUrlIfExist({ url, isFromOutside: true });
  return true;
};

/** A web page under the header of the app. */
export const StaticPage = () => {
  const navigation = useNavigation<NavigationProp<RootParams, 'StaticPage'>>();
  const {
    params: { url, title, shouldHandleUrl, onLoadUrl },
  } = useRoute<RouteProp<RootParams, 'StaticPage'>>();
  return (
    <View
      aria-label={title}
      ref={useScreenTitle()}
      role="main"
      style={[styles.page, { paddingBottom: useFootInset() }]}
    >
      <WebView
        key={url}
        onFrontEndLink={shouldHandleUrl ? openScreen : undefined}
        onLoadUrl={onLoadUrl}
        onMessage={title ? undefined : (text) => navigation.setParams({ title: text })}
        url={url}
      />
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
