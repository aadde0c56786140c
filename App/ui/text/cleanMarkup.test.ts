/*
 * Compares markup with what cleaning leaves of it: plain formatting stays, while handlers, styles,
 * scripts and images go, and a bare "<" within the text comes out escaped.
 */
import { cleanMarkup } from './cleanMarkup';

test.each([
  ['<p>Road <b>works</b></p><ul><li>1</li></ul>', '<p>Road <b>works</b></p><ul><li>1</li></ul>'],
  ['<a href="https://a.in" onclick="steal()">More</a>', '<a href="https://a.in">More</a>'],
  ['<a href="jav&#x09;ascript:steal()">More</a>', '<a href>More</a>'],
  ['<script>steal()</script>Pipes<img src=x onerror=steal()>', 'Pipes'],
  ['<p style="position:fixed" class="x">Pipes</p>', '<p>Pipes</p>'],
  ['width < 5 m and height > 2 m', 'width &lt; 5 m and height &gt; 2 m'],
])('%s', (markup, clean) => {
  expect(cleanMarkup(markup)).toBe(clean);
});
