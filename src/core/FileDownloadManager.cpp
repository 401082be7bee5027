#include "core/FileDownloadManager.h"

namespace ZVTools {

DESCRIBE(FileDownloadManager) {}

DESCRIBE_ENUM(FileDownloadManager::DLSk) { MEMBERS(); }

DESCRIBE(FileDownloadManager::DlgArgs) {}

DESCRIBE(IFileDownload) {}

}  // namespace ZVTools
