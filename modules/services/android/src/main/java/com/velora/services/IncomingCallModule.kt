package com.velora.services

import android.content.Context
import android.content.Intent
import android.os.Bundle
import androidx.core.os.bundleOf
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** A doctor's call while the application is closed or behind others, and how the user answers it. */
class IncomingCallModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  private var isHeard = false
  private var held: Intent? = null

  override fun definition() = ModuleDefinition {
    Name("IncomingCall")
    Events(ACCEPT, REJECT)

    Function("show") { appointment: String, callType: String, title: String, text: String ->
      IncomingCallNotification(context).show(appointment, callType, title, text)
    }

    Function("dismiss") { appointment: String ->
      IncomingCallNotification(context).dismiss(appointment)
    }

    // The answer that has opened the application comes before anybody can listen.
    Function("startListening") {
      isHeard = true
      val answer = held ?: appContext.currentActivity?.intent
      held = null
      tell(answer)
    }

    OnNewIntent { intent ->
      if (isHeard) tell(intent) else held = intent
    }
  }

  private fun tell(intent: Intent?) {
    if (intent == null) return
    val name = intent.action
    if (name != ACCEPT && name != REJECT) return
    // Whoever comes back by the list of recent applications answers nothing.
    val isOld = intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    intent.action = Intent.ACTION_MAIN
    if (isOld || intent.getStringExtra(KEY) != answerKey(context)) return
    IncomingCallNotification(context).dismiss(intent.getStringExtra(APPOINTMENT))
    sendEvent(if (name == ACCEPT) ACCEPT else REJECT, answerOf(intent))
  }

  private fun answerOf(intent: Intent): Bundle =
    bundleOf(APPOINTMENT to intent.getStringExtra(APPOINTMENT), CALL_TYPE to intent.getStringExtra(CALL_TYPE))
}
