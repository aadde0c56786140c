package engagement

import android.os.Bundle
import com.clevertap.android.sdk.CleverTapAPI
import com.google.firebase.messaging.RemoteMessage
import expo.modules.notifications.service.ExpoFirebaseMessagingService
import expo.modules.notifications.service.delegates.ExpoHandlingDelegate

/**
 * Android hands every message to one listener alone, so this one serves both: the app's own, which
 * shows nothing of the engagement service while the app is away, and that service.
 */
class EngagementMessagingService : ExpoFirebaseMessagingService() {
  override fun onMessageReceived(remoteMessage: RemoteMessage) {
    val isEngagement = remoteMessage.data.containsKey("wzrk_pn")
    if (!isEngagement || ExpoHandlingDelegate(this).isAppInForeground()) {
      super.onMessageReceived(remoteMessage)
      return
    }
    val extras = Bundle()
    for ((name, value) in remoteMessage.data) extras.putString(name, value)
    CleverTapAPI.createNotification(applicationContext, extras)
  }

  override fun onNewToken(token: String) {
    super.onNewToken(token)
    CleverTapAPI.getDefaultInstance(applicationContext)?.pushFcmRegistrationId(token, true)
  }
}
