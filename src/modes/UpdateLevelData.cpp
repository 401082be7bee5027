/*
 * Describes UpdateLevelData as a kind of CommonSnsEvent and ties it to api.setSingleLevelData, the
 * call name its constructor hands to the base.
 */
#include "modes/UpdateLevelData.h"

namespace SinglePlayEvents {

DESCRIBE(UpdateLevelData, CommonSnsEvent) {}

UpdateLevelData::UpdateLevelData(int /*g*/, int /*f*/, int /*s*/,
                                 const std::shared_ptr<LevelSaveData_Challenge>& /*challenge*/)
    : CommonSnsEvent("api.setSingleLevelData") {
  NOT_BUILT();
}

void UpdateLevelData::response(int /*code*/) { NOT_BUILT(); }

void UpdateLevelData::setRes() { NOT_BUILT(); }

}  // namespace SinglePlayEvents
