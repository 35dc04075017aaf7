package com.velora.services

import android.app.Service
import android.content.Context
import android.content.Intent
import android.os.IBinder

/** While it runs, Android does not freeze the script of a closed application, which hears when the doctor gives up. */
class RingingService : Service() {
  override fun onBind(intent: Intent?): IBinder? = null

  override fun onStartCommand(intent: Intent?, flags: Int, startId: Int): Int = START_NOT_STICKY

  companion object {
    fun start(context: Context) {
      try {
        context.startService(Intent(context, RingingService::class.java))
      } catch (error: IllegalStateException) {
        // Allowed only for a while after an urgent message: without it the phone rings until the call is too old.
      }
    }

    fun stop(context: Context) {
      context.stopService(Intent(context, RingingService::class.java))
    }
  }
}
