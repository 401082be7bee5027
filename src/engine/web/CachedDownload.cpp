/*
 * Both functions consist of NOT_BUILT() alone and use no argument.
 */
#include "engine/web/CachedDownload.h"

#include "engine/time/Routine.h"

std::shared_ptr<CachedDownload> CachedDownload::start(std::string, int, std::uint32_t) {
  NOT_BUILT();
}
Wait CachedDownload::finished() { NOT_BUILT(); }
