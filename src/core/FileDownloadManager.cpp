/*
 * Defines a download manager that takes files by name with optional bytes, form, listener and
 * arguments, and that is described as an IDownloadRunner.
 */
#include "core/FileDownloadManager.h"

namespace ZVTools {

DESCRIBE(IFileDownload) {}

DESCRIBE(IDownloadRunner) {}

DESCRIBE(FileDownloadManager, IDownloadRunner) {}

// The listener is a bare pointer, which does not keep it alive; its owner has to.
void FileDownloadManager::AddFile(const std::string& /*fName*/, IFileDownload* /*dlg*/,
                                  const Value& /*args*/) {
  NOT_BUILT();
}

void FileDownloadManager::AddFile(const std::string& /*fName*/, const std::string& /*bts*/,
                                  IFileDownload* /*dlg*/, const Value& /*args*/) {
  NOT_BUILT();
}

void FileDownloadManager::AddFile(const std::string& /*fName*/,
                                  const std::shared_ptr<Form>& /*form*/, IFileDownload* /*dlg*/,
                                  const Value& /*args*/) {
  NOT_BUILT();
}

// The widest overload: bytes are optional here, so absent bytes differ from an empty string, and
// only this one takes a retry count.
void FileDownloadManager::AddFile(const std::string& /*fName*/,
                                  const std::shared_ptr<Form>& /*form*/,
                                  const std::optional<std::string>& /*bts*/, IFileDownload* /*dlg*/,
                                  const Value& /*args*/, int /*retryTimes*/) {
  NOT_BUILT();
}

void FileDownloadManager::DeleteFile(const std::string& /*fName*/) { NOT_BUILT(); }

void FileDownloadManager::OnUpdate() { NOT_BUILT(); }

}  // namespace ZVTools
