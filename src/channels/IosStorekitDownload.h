/*
 * Declares the listener as an IFileDownload that isn't a Component.
 */
#pragma once

#include "core/FileDownloadManager.h"

namespace QuvSP {

struct IosStorekitDownload : ZVTools::IFileDownload {
  DESCRIBED(IosStorekitDownload)
};

}  // namespace QuvSP
