/*
 * Describes a record, an asset and a helper whose entry points take an instruction or a resource
 * use.
 */
#include "core/DataAsyncHelper.h"

namespace ZVTools {

DESCRIBE(DataAsyncConf) { FIELDS(cmd, res, num); }

DESCRIBE(DataAsyncAssets, DataAsset) { FIELDS(cmds); }

DESCRIBE(DataAsyncHelper) {}

void DataAsyncHelper::Init() { NOT_BUILT(); }

// The pointer comes by const reference, so keeping the record beyond the call takes a copy.
void DataAsyncHelper::OnInstanceReceived(const std::shared_ptr<Sns::BsInstruction>& /*record*/) {
  NOT_BUILT();
}

void DataAsyncHelper::CheckCmd(StatisticsLog::USE_RESOURCE_WHERE_LIST /*c*/, Resource /*r*/,
                               int /*n*/) {
  NOT_BUILT();
}

}  // namespace ZVTools
