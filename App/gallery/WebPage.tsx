/*
 * Shows sample markup above two web views, one given a path of the site and the other a file
 * address. It takes no props and keeps no state.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '../Themes/Colors';
import { MarkupText } from '../ui/text/MarkupText';
import { WebView } from '../webPages/WebView';

const DESCRIPTION = `<h3>Widening of the road</h3>
<p>Two lanes <b>from the bridge</b> to the <i>market</i>, with <a href="https://moxlet.example">drains</a>.</p>
<ul><li>Earthwork</li><li>Bitumen</li></ul>
<script>document.body.textContent = 'A script ran'</script><img src="x" onerror="alert(1)">`;

export const WebPage = () => (
  <>
    <MarkupText html={DESCRIPTION} />
    <View style={styles.page}>
      <WebView url="/terms-and-conditions" />
    </View>
    <View style={styles.box}>
      <WebView url="file:///etc/passwd" />
    </View>
  </>
);

/**
 * The component above reads these only when it renders, by which time the module has set them.
 */
const styles = StyleSheet.create({
  box: { height: 180, backgroundColor: Colors.white },
  page: { height: 300, backgroundColor: Colors.white },
});
