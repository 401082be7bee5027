/*
 * Answers questions that don't depend on the running scene and holds one set of extra data for
 * each side. Reading and writing choose the slot by the same rule, so data stored with a pair of
 * flags is found with that pair.
 */
#include "base/scene/ZVGlobalDataManager.h"

#include "base/nature/TombstoneData.h"
#include "base/scene/BuildSceneManager.h"
#include "base/scene/MapExtraData.h"
#include "base_ui/simulators/SimulatorManager.h"
#include "engine/time/Clock.h"
#include "game/scenes/QELCamera.h"
#include "l10n/LangMappingKeys.h"

namespace QuvData {

DESCRIBE(ZVGlobalDataManager) {}

bool ZVGlobalDataManager::InTheHome() const {
  const QELCamera* const camera = QELCamera::instance();
  // Without a camera there is no other scene to be in, so that counts as home. A simulator's
  // virtual scene counts as well, although another manager is active then.
  if (!camera || camera->activeSceneManager() == camera->buildSceneManager()) return true;
  return ZVTools::SimulatorManager::Instance()->IsInVirtualScene();
}

void ZVGlobalDataManager::ClearTombstone() {
  // Emptied before it is let go, since others may still share the data.
  if (mTsData) mTsData->Clear();
  mTsData = nullptr;
}

// Returns the slot itself, which may hold null and which follows later changes by SetExtraData.
const ZVGlobalDataManager::ExtraDataPtr& ZVGlobalDataManager::GetExtraData(bool isPlayer,
                                                                           bool isReplay) const {
  return !isPlayer ? mOppoData : isReplay ? mLogData : mPlayerData;
}

void ZVGlobalDataManager::SetExtraData(const ExtraDataPtr& data, bool isPlayer, bool isReplay) {
  (!isPlayer ? mOppoData : isReplay ? mLogData : mPlayerData) = data;
}

// Reaches only the player's and the opponent's slot, never the one for replays. The result is
// never null.
MapExtraData& ZVGlobalDataManager::ExtraToChange(bool isPlayer) {
  ExtraDataPtr& data = isPlayer ? mPlayerData : mOppoData;
  if (!data) data = std::make_shared<MapExtraData>();
  return *data;
}

bool ZVGlobalDataManager::IsCorvuNull(const Value& object) {
  const auto* const held = object.get<Value::Instance>();
  // A value that still holds an instance counts as null too when the object behind it is gone.
  return object.isNone() || (held && !object.instance());
}

std::string ZVGlobalDataManager::GetDateTimeString(std::int64_t unixTime,
                                                   const std::string& format) {
  return Clock::localDate(unixTime, Conf::LangMappingKeys::GetStringEx(format));
}

}  // namespace QuvData
