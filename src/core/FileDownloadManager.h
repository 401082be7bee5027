/*
 * Declares the download manager singleton and the listener interface that its AddFile overloads
 * accept.
 */
#pragma once

#include "core/Singleton.h"

namespace ZVTools {

struct FileDownloadManager : Gof::Singleton<FileDownloadManager> {
  enum class DLSk : int {};
  struct DlgArgs {
    DESCRIBED(DlgArgs)
  };
  DESCRIBED(FileDownloadManager)
};

// The virtual destructor lets an implementation be deleted through this interface.
struct IFileDownload {
  virtual ~IFileDownload() = default;
  DESCRIBED(IFileDownload)
};

}  // namespace ZVTools
