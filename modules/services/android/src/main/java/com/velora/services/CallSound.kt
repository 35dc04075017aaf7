package com.velora.services

import android.content.Context
import android.media.AudioDeviceCallback
import android.media.AudioDeviceInfo
import android.media.AudioManager
import android.os.Build

private val headsets = listOf(
  AudioDeviceInfo.TYPE_BLE_HEADSET,
  AudioDeviceInfo.TYPE_BLUETOOTH_SCO,
  AudioDeviceInfo.TYPE_HEARING_AID,
  AudioDeviceInfo.TYPE_USB_HEADSET,
  AudioDeviceInfo.TYPE_WIRED_HEADSET,
  AudioDeviceInfo.TYPE_WIRED_HEADPHONES
)

/** Leads a call to a headset, also to one that comes later, and otherwise to the earpiece or the loudspeaker. */
class CallSound(context: Context, private val isLoud: Boolean) {
  private val audio = context.getSystemService(Context.AUDIO_SERVICE) as AudioManager
  private val wanted = headsets +
    if (isLoud) AudioDeviceInfo.TYPE_BUILTIN_SPEAKER else AudioDeviceInfo.TYPE_BUILTIN_EARPIECE

  private val devices = object : AudioDeviceCallback() {
    override fun onAudioDevicesAdded(added: Array<out AudioDeviceInfo>) = route()

    override fun onAudioDevicesRemoved(removed: Array<out AudioDeviceInfo>) = route()
  }

  fun start() {
    audio.mode = AudioManager.MODE_IN_COMMUNICATION
    // Tells at once what is there already.
    audio.registerAudioDeviceCallback(devices, null)
  }

  fun stop() {
    audio.unregisterAudioDeviceCallback(devices)
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.S) audio.clearCommunicationDevice() else lead(false)
    audio.mode = AudioManager.MODE_NORMAL
  }

  private fun route() {
    if (Build.VERSION.SDK_INT < Build.VERSION_CODES.S) {
      // One without a wire gets no sound by itself there.
      val byItself = headsets - AudioDeviceInfo.TYPE_BLUETOOTH_SCO
      val hasHeadset = audio.getDevices(AudioManager.GET_DEVICES_OUTPUTS).any { it.type in byItself }
      return lead(isLoud && !hasHeadset)
    }
    val present = audio.availableCommunicationDevices
    val device = wanted.firstNotNullOfOrNull { type -> present.find { it.type == type } } ?: return
    audio.setCommunicationDevice(device)
  }

  /** Before Android 12 the system itself chooses between a headset and the earpiece. */
  @Suppress("DEPRECATION")
  private fun lead(toLoudspeaker: Boolean) {
    audio.isSpeakerphoneOn = toLoudspeaker
  }
}
