package com.velora.services

import android.content.Context

/** The one that `expo-notifications` draws beside the operator's messages. */
internal fun notificationIcon(context: Context): Int {
  val icon = context.resources.getIdentifier("notification_icon", "drawable", context.packageName)
  return if (icon == 0) context.applicationInfo.icon else icon
}
