package com.velora.services

import android.content.Context
import android.content.Intent
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** What Android wants to know of a call: that it goes on, and where its sound belongs. */
class OngoingCallModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  private var sound: CallSound? = null

  override fun definition() = ModuleDefinition {
    Name("OngoingCall")

    Function("show") { title: String, text: String ->
      show(title, text)
    }

    Function("dismiss") {
      dismiss()
    }

    Function("startSound") { isLoud: Boolean ->
      startSound(isLoud)
    }

    Function("stopSound") {
      stopSound()
    }

    OnDestroy {
      stopSound()
      dismiss()
    }
  }

  private fun show(title: String, text: String) {
    val service = Intent(context, OngoingCallService::class.java).putExtra(TITLE, title).putExtra(TEXT, text)
    try {
      context.startService(service)
    } catch (error: IllegalStateException) {
      // The application has just gone behind others; the call shows itself when it returns.
    }
  }

  private fun startSound(isLoud: Boolean) {
    stopSound()
    sound = CallSound(context, isLoud).also { it.start() }
  }

  private fun dismiss() {
    val context = appContext.reactContext ?: return
    context.stopService(Intent(context, OngoingCallService::class.java))
  }

  private fun stopSound() {
    sound?.stop()
    sound = null
  }
}
