/*
 * Declares a scroll item that also receives file downloads.
 */
#pragma once

#include "core/FileDownloadManager.h"
#include "ui/ScrollItem.h"

namespace QelPet {

class UIPetPlayerCard : public ZVTools::ScrollItem, public ZVTools::IFileDownload {
 public:
  DESCRIBED(UIPetPlayerCard)
};

}  // namespace QelPet
