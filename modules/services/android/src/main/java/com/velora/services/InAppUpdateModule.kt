package com.velora.services

import com.google.android.play.core.appupdate.AppUpdateInfo
import com.google.android.play.core.appupdate.AppUpdateManager
import com.google.android.play.core.appupdate.AppUpdateManagerFactory
import com.google.android.play.core.appupdate.AppUpdateOptions
import com.google.android.play.core.install.InstallStateUpdatedListener
import com.google.android.play.core.install.model.AppUpdateType
import com.google.android.play.core.install.model.InstallStatus
import com.google.android.play.core.install.model.UpdateAvailability
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

private const val INSTALLED = "onInstallFinishSuccessfully"

/** The store's update of the running application. */
class InAppUpdateModule : Module() {
  private var manager: AppUpdateManager? = null

  private val listener = InstallStateUpdatedListener { state ->
    if (state.installStatus() == InstallStatus.DOWNLOADED) sendEvent(INSTALLED)
  }

  override fun definition() = ModuleDefinition {
    Name("InAppUpdate")
    Events(INSTALLED)

    Function("checkUpdate") { staleDays: Int ->
      check(staleDays)
    }

    Function("restartAppCompletely") {
      restart()
    }

    OnDestroy {
      manager?.unregisterListener(listener)
    }
  }

  private fun updates(): AppUpdateManager = manager ?: AppUpdateManagerFactory
    .create(appContext.reactContext ?: throw Exceptions.ReactContextLost())
    .also {
      it.registerListener(listener)
      manager = it
    }

  private fun check(staleDays: Int) {
    val updates = updates()
    updates.appUpdateInfo.addOnSuccessListener { info -> offer(updates, info, staleDays) }
  }

  private fun restart() {
    updates().completeUpdate()
  }

  /** An update that has waited for so many days must be taken; a younger one is offered. */
  private fun offer(updates: AppUpdateManager, info: AppUpdateInfo, staleDays: Int) {
    if (info.installStatus() == InstallStatus.DOWNLOADED) {
      sendEvent(INSTALLED)
      return
    }
    val activity = appContext.currentActivity ?: return
    val isAvailable = info.updateAvailability() == UpdateAvailability.UPDATE_AVAILABLE
    val isStale = staleDays > 0 && (info.clientVersionStalenessDays() ?: 0) >= staleDays
    val type = if (isStale) AppUpdateType.IMMEDIATE else AppUpdateType.FLEXIBLE
    if (isAvailable && info.isUpdateTypeAllowed(type)) {
      updates.startUpdateFlow(info, activity, AppUpdateOptions.newBuilder(type).build())
    }
  }
}
