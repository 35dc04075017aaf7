package com.velora.services

import android.Manifest.permission.CAMERA
import android.app.Notification
import android.app.PendingIntent
import android.app.Service
import android.content.Intent
import android.content.pm.PackageManager
import android.content.pm.ServiceInfo
import android.os.Build
import android.os.IBinder
import androidx.core.app.NotificationChannelCompat
import androidx.core.app.NotificationCompat
import androidx.core.app.NotificationManagerCompat
import androidx.core.app.ServiceCompat
import androidx.core.content.ContextCompat

private const val CHANNEL = "calls"
private const val NOTIFICATION = 4711
internal const val TITLE = "title"
internal const val TEXT = "text"

/** While it runs, Android leaves a call its microphone and camera although other applications are in front. */
class OngoingCallService : Service() {
  override fun onBind(intent: Intent?): IBinder? = null

  override fun onStartCommand(intent: Intent?, flags: Int, startId: Int): Int {
    try {
      ServiceCompat.startForeground(this, NOTIFICATION, notification(intent), types())
    } catch (error: RuntimeException) {
      // Refused to an application that has just gone behind others, or lost its permission.
      stopSelf()
    }
    return START_NOT_STICKY
  }

  override fun onTaskRemoved(rootIntent: Intent?) {
    stopSelf()
  }

  private fun types(): Int {
    if (Build.VERSION.SDK_INT < Build.VERSION_CODES.R) return 0
    val hasCamera = ContextCompat.checkSelfPermission(this, CAMERA) == PackageManager.PERMISSION_GRANTED
    val microphone = ServiceInfo.FOREGROUND_SERVICE_TYPE_MICROPHONE
    return if (hasCamera) microphone or ServiceInfo.FOREGROUND_SERVICE_TYPE_CAMERA else microphone
  }

  private fun notification(intent: Intent?): Notification {
    val channel = NotificationChannelCompat.Builder(CHANNEL, NotificationManagerCompat.IMPORTANCE_LOW)
      .setName(applicationInfo.loadLabel(packageManager))
      .build()
    NotificationManagerCompat.from(this).createNotificationChannel(channel)
    val opening = packageManager.getLaunchIntentForPackage(packageName)
    return NotificationCompat.Builder(this, CHANNEL)
      .setSmallIcon(notificationIcon(this))
      .setContentTitle(intent?.getStringExtra(TITLE))
      .setContentText(intent?.getStringExtra(TEXT))
      .setContentIntent(PendingIntent.getActivity(this, 0, opening, PendingIntent.FLAG_IMMUTABLE))
      .setCategory(NotificationCompat.CATEGORY_CALL)
      .setOngoing(true)
      .build()
  }
}
