package com.velora.services

import android.content.Context
import android.media.AudioManager
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import kotlin.math.roundToInt

/** The phone's media volume as a fraction of its loudest. */
class MediaVolumeModule : Module() {
  private val audio: AudioManager
    get() {
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      return context.getSystemService(Context.AUDIO_SERVICE) as AudioManager
    }

  override fun definition() = ModuleDefinition {
    Name("MediaVolume")

    Function("get") {
      val loudest = audio.getStreamMaxVolume(AudioManager.STREAM_MUSIC)
      return@Function audio.getStreamVolume(AudioManager.STREAM_MUSIC).toDouble() / loudest
    }

    Function("set") { volume: Double ->
      val loudest = audio.getStreamMaxVolume(AudioManager.STREAM_MUSIC)
      audio.setStreamVolume(AudioManager.STREAM_MUSIC, (volume * loudest).roundToInt(), 0)
    }
  }
}
