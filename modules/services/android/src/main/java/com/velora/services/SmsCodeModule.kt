package com.velora.services

import android.content.BroadcastReceiver
import android.content.Context
import android.content.Intent
import android.content.IntentFilter
import android.content.pm.PackageManager
import android.content.pm.Signature
import android.os.Build
import android.util.Base64
import androidx.core.content.ContextCompat
import androidx.core.os.bundleOf
import com.google.android.gms.auth.api.phone.SmsRetriever
import com.google.android.gms.common.api.CommonStatusCodes
import com.google.android.gms.common.api.Status
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.security.MessageDigest

private const val SMS = "onSms"
private const val HASH_LENGTH = 11

/** Receives the one SMS that ends with this application's hash; needs no permission to read others. */
class SmsCodeModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  private var receiver: BroadcastReceiver? = null

  override fun definition() = ModuleDefinition {
    Name("SmsCode")
    Events(SMS)

    AsyncFunction<List<String>>("getAppSignatures") {
      return@AsyncFunction signatures().map { hashOf("${context.packageName} ${it.toCharsString()}") }
    }

    AsyncFunction("startListening") { promise: Promise ->
      start(promise)
    }

    Function("stopListening") {
      stop()
    }

    OnDestroy {
      stop()
    }
  }

  private fun start(promise: Promise) {
    stop()
    listen()
    SmsRetriever.getClient(context).startSmsRetriever()
      .addOnSuccessListener { promise.resolve() }
      .addOnFailureListener { error ->
        stop()
        promise.reject("ERR_SMS_CODE", error.message, error)
      }
  }

  private fun listen() {
    val created = object : BroadcastReceiver() {
      override fun onReceive(context: Context, intent: Intent) {
        @Suppress("DEPRECATION")
        val status = intent.extras?.get(SmsRetriever.EXTRA_STATUS) as? Status
        val text = intent.getStringExtra(SmsRetriever.EXTRA_SMS_MESSAGE)
        stop()
        if (status?.statusCode == CommonStatusCodes.SUCCESS && text != null) sendEvent(SMS, bundleOf("text" to text))
      }
    }
    ContextCompat.registerReceiver(
      context,
      created,
      IntentFilter(SmsRetriever.SMS_RETRIEVED_ACTION),
      SmsRetriever.SEND_PERMISSION,
      null,
      ContextCompat.RECEIVER_EXPORTED
    )
    receiver = created
  }

  private fun stop() {
    val registered = receiver ?: return
    receiver = null
    appContext.reactContext?.unregisterReceiver(registered)
  }

  @Suppress("DEPRECATION")
  private fun signatures(): List<Signature> {
    val packages = context.packageManager
    val found = if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.P) {
      packages.getPackageInfo(context.packageName, PackageManager.GET_SIGNING_CERTIFICATES)
        .signingInfo?.apkContentsSigners
    } else {
      packages.getPackageInfo(context.packageName, PackageManager.GET_SIGNATURES).signatures
    }
    return found?.toList() ?: emptyList()
  }

  private fun hashOf(text: String): String {
    val digest = MessageDigest.getInstance("SHA-256").digest(text.toByteArray())
    return Base64.encodeToString(digest, Base64.NO_PADDING or Base64.NO_WRAP).take(HASH_LENGTH)
  }
}
