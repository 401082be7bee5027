#include "engine/store/BundleDownload.h"

BundleDownload::BundleDownload(std::string /*address*/, int /*version*/, std::uint32_t /*crc*/) {
  NOT_BUILT();
}

BundleDownload::~BundleDownload() { NOT_BUILT(); }

bool BundleDownload::done() { NOT_BUILT(); }
