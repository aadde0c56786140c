/** Fails to compile when a browser form lacks what its phone form offers, or types it differently. */
type Form<Phone, Browser extends Phone> = Browser;

/**
 * Each entry compares the values that two modules export; the tuple exists for the compiler alone
 * and loads none of them. A browser form may export more than its phone form: './engagement.web'
 * adds sentToEngagement and passes, but without setEngagementList it would fail here. Exported
 * types aren't compared, since typeof import sees only values. A pair is checked only if it is
 * listed, so a new browser form needs its own entry.
 */
export type BrowserForms = [
  Form<typeof import('./alert'), typeof import('./alert.web')>,
  Form<typeof import('./appUpdates'), typeof import('./appUpdates.web')>,
  Form<typeof import('./backKey'), typeof import('./backKey.web')>,
  Form<typeof import('./choiceMenu'), typeof import('./choiceMenu.web')>,
  Form<typeof import('./cookies'), typeof import('./cookies.web')>,
  Form<typeof import('./crashReporting'), typeof import('./crashReporting.web')>,
  Form<typeof import('./datePicker'), typeof import('./datePicker.web')>,
  Form<typeof import('./deviceInfo'), typeof import('./deviceInfo.web')>,
  Form<typeof import('./engagement'), typeof import('./engagement.web')>,
  Form<typeof import('./eventStream'), typeof import('./eventStream.web')>,
  Form<typeof import('./fonts'), typeof import('./fonts.web')>,
  Form<typeof import('./inAppReview'), typeof import('./inAppReview.web')>,
  Form<typeof import('./keyValueStore'), typeof import('./keyValueStore.web')>,
  Form<typeof import('./linkOpener'), typeof import('./linkOpener.web')>,
  Form<typeof import('./mailComposer'), typeof import('./mailComposer.web')>,
  Form<typeof import('./modalLayer'), typeof import('./modalLayer.web')>,
  Form<typeof import('./motion'), typeof import('./motion.web')>,
  Form<typeof import('./olderKeyValueStore'), typeof import('./olderKeyValueStore.web')>,
  Form<typeof import('./webView'), typeof import('./webView.web')>,
  Form<typeof import('./share'), typeof import('./share.web')>,
  Form<typeof import('./spaceKey'), typeof import('./spaceKey.web')>,
  Form<typeof import('./smsCode'), typeof import('./smsCode.web')>,
];
