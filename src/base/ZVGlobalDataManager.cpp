/*
 * Describes ZVGlobalDataManager, which lists no entries of its own. Extra data is read and set by
 * the same two flags, isPlayer and isReplay.
 */
#include "base/ZVGlobalDataManager.h"

namespace QuvData {

DESCRIBE(ZVGlobalDataManager) {}

bool ZVGlobalDataManager::InTheHome() const { NOT_BUILT(); }

void ZVGlobalDataManager::ClearTombstone() { NOT_BUILT(); }

// Returns a reference to the stored pointer type and not a new pointer; a caller that must outlast
// a later SetExtraData should take a copy.
const ZVGlobalDataManager::ExtraDataPtr& ZVGlobalDataManager::GetExtraData(
    bool /*isPlayer*/, bool /*isReplay*/) const {
  NOT_BUILT();
}

void ZVGlobalDataManager::SetExtraData(const ExtraDataPtr& /*data*/, bool /*isPlayer*/,
                                       bool /*isReplay*/) {
  NOT_BUILT();
}

bool ZVGlobalDataManager::IsCorvuNull(const Value& /*object*/) { NOT_BUILT(); }

std::string ZVGlobalDataManager::GetDateTimeString(std::int64_t /*unixTime*/,
                                                   const std::string& /*format*/) {
  NOT_BUILT();
}

}  // namespace QuvData
