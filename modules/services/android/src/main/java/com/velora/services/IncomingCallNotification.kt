package com.velora.services

import android.app.Notification
import android.app.PendingIntent
import android.content.Context
import android.content.Intent
import android.media.AudioAttributes
import android.media.RingtoneManager
import androidx.core.app.NotificationChannelCompat
import androidx.core.app.NotificationCompat
import androidx.core.app.NotificationManagerCompat
import java.util.UUID

private const val CHANNEL = "incoming_calls"
private const val NOTIFICATION = 4712

/** Milliseconds after which nobody waits for an answer any more. */
private const val WAITING = 120_000L

internal const val ACCEPT = "accept"
internal const val REJECT = "reject"
internal const val APPOINTMENT = "appointment_id"
internal const val CALL_TYPE = "call_type"
internal const val KEY = "key"

/** Other applications may open this one, too, but do not know what our own notifications carry. */
internal fun answerKey(context: Context): String {
  val kept = context.getSharedPreferences(CHANNEL, Context.MODE_PRIVATE)
  // Written at once: the answer may come to a process that starts anew.
  return kept.getString(KEY, null) ?: UUID.randomUUID().toString().also { kept.edit().putString(KEY, it).commit() }
}

/** Rings like a telephone call until it is answered, taken away or too old. Each appointment has one of its own. */
internal class IncomingCallNotification(private val context: Context) {
  private val manager = NotificationManagerCompat.from(context)

  fun show(appointment: String, callType: String, title: String, text: String) {
    // Without the permission Android drops it, and there is nobody to ask while the application is closed.
    if (!manager.areNotificationsEnabled()) return
    createChannel()
    val answer = Intent()
      .putExtra(APPOINTMENT, appointment)
      .putExtra(CALL_TYPE, callType)
      .putExtra(KEY, answerKey(context))
    val notification = NotificationCompat.Builder(context, CHANNEL)
      .setSmallIcon(notificationIcon(context))
      .setContentTitle(title)
      .setContentText(text)
      .setContentIntent(opening(Intent.ACTION_MAIN, answer))
      .addAction(0, "REJECT", opening(REJECT, answer))
      .addAction(0, "ACCEPT", opening(ACCEPT, answer))
      .setCategory(NotificationCompat.CATEGORY_CALL)
      .setPriority(NotificationCompat.PRIORITY_MAX)
      .setOngoing(true)
      .setTimeoutAfter(WAITING)
      .build()
    notification.flags = notification.flags or Notification.FLAG_INSISTENT
    try {
      manager.notify(appointment, NOTIFICATION, notification)
    } catch (error: SecurityException) {
      // The user has taken the permission back at this very moment.
    }
    RingingService.start(context)
  }

  fun dismiss(appointment: String?) {
    manager.cancel(appointment, NOTIFICATION)
    RingingService.stop(context)
  }

  private fun createChannel() {
    val ringtone = RingtoneManager.getDefaultUri(RingtoneManager.TYPE_RINGTONE)
    val usage = AudioAttributes.Builder().setUsage(AudioAttributes.USAGE_NOTIFICATION_RINGTONE).build()
    val channel = NotificationChannelCompat.Builder(CHANNEL, NotificationManagerCompat.IMPORTANCE_HIGH)
      .setName("Calls of doctors")
      .setSound(ringtone, usage)
      .setVibrationEnabled(true)
      .build()
    manager.createNotificationChannel(channel)
  }

  /** Both answers open the application: Android lets no notification do that by a detour. */
  private fun opening(action: String, answer: Intent): PendingIntent {
    val launch = context.packageManager.getLaunchIntentForPackage(context.packageName)
    val intent = Intent(answer)
      .setAction(action)
      .setComponent(launch?.component)
      .addFlags(Intent.FLAG_ACTIVITY_NEW_TASK)
    val flags = PendingIntent.FLAG_IMMUTABLE or PendingIntent.FLAG_UPDATE_CURRENT
    return PendingIntent.getActivity(context, answer.getStringExtra(APPOINTMENT).hashCode(), intent, flags)
  }
}
