import { CodeGenerator, type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

const ON_CREATE = `    // What the recent apps or a restored app start with was opened before.
    val isOld = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (isOld || savedInstanceState != null) {
      setIntent(android.content.Intent(android.content.Intent.ACTION_MAIN))
    }`;

const ON_NEW_INTENT = `  override fun onNewIntent(intent: android.content.Intent) {
    // A restored app gets the tapped link here, before anything in it listens.
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

const ADDED = [
  { tag: 'fresh-links-start', anchor: /super\.onCreate\(/, offset: 0, newSrc: ON_CREATE },
  { tag: 'fresh-links-tap', anchor: /^class MainActivity /, offset: 1, newSrc: ON_NEW_INTENT },
];

/**
 * Android starts an app that it had ended, or that is opened from the recent apps, with the link or
 * message of its first start. Only one that was tapped just now may open.
 */
const withFreshLinks: ConfigPlugin = (plain) =>
  withMainActivity(plain, (mod) => {
    for (const added of ADDED) {
      const src = mod.modResults.contents;
      mod.modResults.contents = CodeGenerator.mergeContents({
        ...added,
        src,
        comment: '//',
      }).contents;
    }
    return mod;
  });

export default withFreshLinks;
