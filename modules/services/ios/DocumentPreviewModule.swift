import ExpoModulesCore
import QuickLook

/// The system's preview of a file, from which it can be printed and sent.
public class DocumentPreviewModule: Module {
  private var shown: PreviewedFile?

  public func definition() -> ModuleDefinition {
    Name("DocumentPreview")

    AsyncFunction("open") { (url: URL) in
      guard let front = self.appContext?.utilities?.currentViewController() else {
        throw NothingInFrontException()
      }
      let file = PreviewedFile(url)
      let preview = QLPreviewController()
      preview.dataSource = file
      // The preview itself does not keep it.
      self.shown = file
      front.present(preview, animated: true)
    }
    .runOnQueue(.main)
  }
}

private final class PreviewedFile: NSObject, QLPreviewControllerDataSource {
  private let url: URL

  init(_ url: URL) {
    self.url = url
  }

  func numberOfPreviewItems(in controller: QLPreviewController) -> Int {
    return 1
  }

  func previewController(_ controller: QLPreviewController, previewItemAt index: Int) -> QLPreviewItem {
    return url as NSURL
  }
}

private final class NothingInFrontException: Exception, @unchecked Sendable {
  override var reason: String {
    "The application is not in front"
  }
}
