/*
 * Tells how many buildings of a kind the town centre allows, when that number next grows and which
 * rule belongs to an object. The counts depend on the active scene, so the same rule can answer
 * differently after a change of scene. Rules are found through a dictionary made at the first
 * lookup.
 */
#include "unmade/config/TownCenterLevelPreData.h"

#include "base/buildings/TownCenter.h"
#include "game/objects/QELObjectID.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"

DESCRIBE(BuildingCountPreData) { FIELDS(objectID, id, allowCounts); }

// Of the town centre that the active scene shows, as far as there are rules.
static int presentLevel(int levels) {
  const Ref<TownCenter> town = QELCamera::ActiveScene()->townCenter();
  // Without a town centre level 1 applies. With ten rules, level 12 counts as 10. The inner
  // maximum keeps the upper bound from falling below 1 when there are no rules.
  return num::clamp(town ? town->level() : 1, 1, std::max(levels, 1));
}

// The level must have a row: level 1 reads the first, and nothing here checks the bounds.
int BuildingCountPreData::allowed(int level) const {
  return allowCounts[static_cast<std::size_t>(level - 1)].allowCount;
}

int BuildingCountPreData::count() const { return allowed(presentLevel(levels())); }

// Compares counts and not levels: with counts 1, 2, 2 the maximum is already reached at level 2.
bool BuildingCountPreData::isMax() const { return count() == allowed(levels()); }

// The next town level that allows more than now. With counts 1, 1, 2, 2, level 1 gives 3. From
// level 3 on there is no growth left and the result is just the next level, so isMax has to tell
// the two cases apart.
int BuildingCountPreData::requirement() const {
  const int present = presentLevel(levels());
  for (int level = present; level <= levels(); ++level) {
    if (allowed(level) > allowed(present)) return level;
  }
  return present + 1;
}

DESCRIBE(TownCenterLevelPreData, DataAsset) { FIELDS(buildingCountPreData); }

TownCenterLevelPreData::Entry TownCenterLevelPreData::GetData(int objectID) {
  constexpr int timedTraps = 50;  // their ids lie so far above those of plain ones
  // Timed traps are known by their enum name and share the rule of the plain trap: a timed one
  // with id 1250 is looked up as 1200.
  const bool timed = enumText(QELObjectID(objectID)).find("_Time") != std::string::npos;
  return CenterDict().get(timed ? objectID - timedTraps : objectID);
}

const Dictionary<int, TownCenterLevelPreData::Entry>& TownCenterLevelPreData::CenterDict() {
  // Filled once and then kept, so rules changed later aren't picked up. Null entries are skipped,
  // and of two rules for one object the later wins.
  if (mDict.empty()) {
    for (const Entry& entry : buildingCountPreData) {
      if (entry) mDict[entry->objectID] = entry;
    }
  }
  return mDict;
}
