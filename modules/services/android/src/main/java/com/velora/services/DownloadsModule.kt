package com.velora.services

import android.app.DownloadManager
import android.content.ActivityNotFoundException
import android.content.ContentValues
import android.content.Context
import android.content.Intent
import android.database.Cursor
import android.net.Uri
import android.os.Build
import android.os.Environment
import android.os.SystemClock
import android.provider.MediaStore
import android.webkit.MimeTypeMap
import androidx.annotation.RequiresApi
import androidx.core.net.toFile
import androidx.core.net.toUri
import expo.modules.kotlin.exception.CodedException
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Coroutine
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.io.File
import java.io.IOException
import kotlinx.coroutines.Dispatchers
import kotlinx.coroutines.delay
import kotlinx.coroutines.withContext

private const val PAUSE = 300L

/** Milliseconds in which a download has to begin: without a network Android would wait for days. */
private const val BEGINNING = 15_000L
private const val DESCRIPTION = "File downloaded by download manager."

/** Files for the user, in the folder of downloads that all applications show. */
class DownloadsModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  private val manager: DownloadManager
    get() = context.getSystemService(Context.DOWNLOAD_SERVICE) as DownloadManager

  override fun definition() = ModuleDefinition {
    Name("Downloads")

    AsyncFunction("fetch") Coroutine { address: String, name: String, headers: Map<String, String> ->
      withContext(Dispatchers.IO) { fetch(address, name, headers) }
    }

    AsyncFunction("keep") Coroutine { uri: String, name: String ->
      withContext(Dispatchers.IO) {
        val file = uri.toUri().toFile()
        if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.Q) keep(file, name) else keepInFolder(file, name)
      }
    }

    Function("open") { uri: String, type: String ->
      view(uri.toUri(), type)
    }
  }

  private suspend fun fetch(address: String, name: String, headers: Map<String, String>): String {
    val request = DownloadManager.Request(address.toUri())
      .setTitle(name)
      .setDescription(DESCRIPTION)
      .setMimeType(typeOf(name))
      .setNotificationVisibility(DownloadManager.Request.VISIBILITY_VISIBLE_NOTIFY_COMPLETED)
      .setDestinationInExternalPublicDir(Environment.DIRECTORY_DOWNLOADS, name)
    headers.forEach { (header, value) -> request.addRequestHeader(header, value) }
    val id = manager.enqueue(request)
    val latest = SystemClock.elapsedRealtime() + BEGINNING
    while (!isDone(id, latest)) delay(PAUSE)
    return addressOf(id)
  }

  /** Fails for a download that has failed, or that would wait for a network while the user waits for it. */
  private fun isDone(id: Long, latest: Long): Boolean {
    val (status, reason) = manager.query(DownloadManager.Query().setFilterById(id)).use { found ->
      if (!found.moveToFirst()) throw CodedException("The download was cancelled")
      found.number(DownloadManager.COLUMN_STATUS) to found.number(DownloadManager.COLUMN_REASON)
    }
    val isStuck = when (status) {
      DownloadManager.STATUS_FAILED, DownloadManager.STATUS_PAUSED -> true
      DownloadManager.STATUS_PENDING -> SystemClock.elapsedRealtime() > latest
      else -> false
    }
    if (isStuck) {
      manager.remove(id)
      throw CodedException("The response has status $reason")
    }
    return status == DownloadManager.STATUS_SUCCESSFUL
  }

  private fun addressOf(id: Long): String =
    manager.getUriForDownloadedFile(id)?.toString() ?: throw CodedException("The download is gone")

  @RequiresApi(Build.VERSION_CODES.Q)
  private fun keep(file: File, name: String): String {
    val files = context.contentResolver
    val values = ContentValues().apply {
      put(MediaStore.MediaColumns.DISPLAY_NAME, name)
      put(MediaStore.MediaColumns.MIME_TYPE, typeOf(name))
      put(MediaStore.MediaColumns.IS_PENDING, 1)
    }
    val kept = files.insert(MediaStore.Downloads.EXTERNAL_CONTENT_URI, values)
      ?: throw IOException("The folder of downloads takes no file")
    try {
      val target = files.openOutputStream(kept) ?: throw IOException("The file cannot be written")
      target.use { file.inputStream().use { source -> source.copyTo(it) } }
    } catch (error: IOException) {
      files.delete(kept, null, null)
      throw error
    }
    files.update(kept, ContentValues().apply { put(MediaStore.MediaColumns.IS_PENDING, 0) }, null, null)
    return kept.toString()
  }

  @Suppress("DEPRECATION")
  private fun keepInFolder(file: File, name: String): String {
    val folder = Environment.getExternalStoragePublicDirectory(Environment.DIRECTORY_DOWNLOADS)
    folder.mkdirs()
    val kept = file.copyTo(File(folder, name), overwrite = true)
    return addressOf(
      manager.addCompletedDownload(name, DESCRIPTION, true, typeOf(name), kept.path, kept.length(), true)
    )
  }

  private fun view(uri: Uri, type: String) {
    val activity = appContext.currentActivity ?: throw Exceptions.MissingActivity()
    val viewing = Intent(Intent.ACTION_VIEW)
      .setDataAndType(uri, type)
      .addFlags(Intent.FLAG_GRANT_READ_URI_PERMISSION)
    try {
      activity.startActivity(viewing)
    } catch (error: ActivityNotFoundException) {
      // No application here shows such files, but the file is there.
      activity.startActivity(Intent(DownloadManager.ACTION_VIEW_DOWNLOADS))
    }
  }
}

private fun Cursor.number(column: String) = getInt(getColumnIndexOrThrow(column))

private fun typeOf(name: String): String {
  val extension = name.substringAfterLast('.', "").lowercase()
  return MimeTypeMap.getSingleton().getMimeTypeFromExtension(extension) ?: "application/octet-stream"
}
