/** Fails to compile when a browser form lacks what its phone form offers, or types it differently. */
type Form<Phone, Browser extends Phone> = Browser;

/**
 * Each entry holds one pair to the constraint on Form, the phone module first and the browser
 * module second, so a new pair is compared only once it is listed here. The order within a pair
 * matters: a browser form may export more, as keepFocus.web does with CONTROLS and isLost, and
 * swapped round that pair would fail. Looser matches pass too: scrollFromSides.web gives back a
 * function or undefined where the phone form gives void, which TypeScript accepts. These are types
 * alone, so naming a module here loads nothing when the app runs, and the order of the entries has
 * no effect.
 */
export type BrowserForms = [
  Form<typeof import('../views/alert'), typeof import('../views/alert.web')>,
  Form<typeof import('../device/appUpdates'), typeof import('../device/appUpdates.web')>,
  Form<typeof import('./backKey'), typeof import('./backKey.web')>,
  Form<typeof import('../views/choiceMenu'), typeof import('../views/choiceMenu.web')>,
  Form<typeof import('../storage/cookies'), typeof import('../storage/cookies.web')>,
  Form<
    typeof import('../services/crashReporting'),
    typeof import('../services/crashReporting.web')
  >,
  Form<typeof import('../views/datePicker'), typeof import('../views/datePicker.web')>,
  Form<typeof import('../device/deviceInfo'), typeof import('../device/deviceInfo.web')>,
  Form<typeof import('../services/engagement'), typeof import('../services/engagement.web')>,
  Form<
    typeof import('../services/live/eventStream'),
    typeof import('../services/live/eventStream.web')
  >,
  Form<typeof import('../views/emailText'), typeof import('../views/emailText.web')>,
  Form<typeof import('../views/fonts'), typeof import('../views/fonts.web')>,
  Form<typeof import('../device/inAppReview'), typeof import('../device/inAppReview.web')>,
  Form<typeof import('../views/keptView'), typeof import('../views/keptView.web')>,
  Form<typeof import('../storage/keyValueStore'), typeof import('../storage/keyValueStore.web')>,
  Form<typeof import('./focusRing'), typeof import('./focusRing.web')>,
  Form<typeof import('./announce'), typeof import('./announce.web')>,
  Form<typeof import('./keepFocus'), typeof import('./keepFocus.web')>,
  Form<typeof import('./leadFocus'), typeof import('./leadFocus.web')>,
  Form<typeof import('./pressKeys'), typeof import('./pressKeys.web')>,
  Form<typeof import('../services/linkOpener'), typeof import('../services/linkOpener.web')>,
  Form<typeof import('./listPace'), typeof import('./listPace.web')>,
  Form<typeof import('../services/mailComposer'), typeof import('../services/mailComposer.web')>,
  Form<typeof import('../layers/modalWindow'), typeof import('../layers/modalWindow.web')>,
  Form<typeof import('../device/motion'), typeof import('../device/motion.web')>,
  Form<typeof import('../device/network'), typeof import('../device/network.web')>,
  Form<
    typeof import('../storage/olderKeyValueStore'),
    typeof import('../storage/olderKeyValueStore.web')
  >,
  Form<typeof import('../views/refreshControl'), typeof import('../views/refreshControl.web')>,
  Form<typeof import('../pages/webView'), typeof import('../pages/webView.web')>,
  Form<typeof import('./scrollFromSides'), typeof import('./scrollFromSides.web')>,
  Form<typeof import('../services/share'), typeof import('../services/share.web')>,
  Form<typeof import('../views/slidingView'), typeof import('../views/slidingView.web')>,
  Form<typeof import('../services/smsCode'), typeof import('../services/smsCode.web')>,
  Form<typeof import('../views/stack'), typeof import('../views/stack.web')>,
  Form<typeof import('../views/sideGradient'), typeof import('../views/sideGradient.web')>,
  Form<typeof import('./afterScript'), typeof import('./afterScript.web')>,
  Form<typeof import('./takeFocus'), typeof import('./takeFocus.web')>,
  Form<typeof import('./keyboardOnDrag'), typeof import('./keyboardOnDrag.web')>,
  Form<typeof import('./coveredEdges'), typeof import('./coveredEdges.web')>,
  Form<typeof import('../services/appLinks'), typeof import('../services/appLinks.web')>,
  Form<typeof import('../services/push'), typeof import('../services/push.web')>,
  Form<typeof import('../storage/documentPicker'), typeof import('../storage/documentPicker.web')>,
  Form<typeof import('../storage/downloads'), typeof import('../storage/downloads.web')>,
  Form<typeof import('../views/pulsingView'), typeof import('../views/pulsingView.web')>,
  Form<typeof import('../services/phoneNumbers'), typeof import('../services/phoneNumbers.web')>,
];
