// All that lives on a battlefield, to compare a battle with its replay step by step.
#pragma once

#include "battle_session/scenes/HighLimitSceneManger.h"
#include "engine/object/Node.h"
#include "game/buildings/QELBuilding.h"
#include "game/objects/QELAvatar.h"
#include "game/scenes/QELCamera.h"

// Renders the active battle scene as text, one line for each living object, so that two moments
// can be compared as strings. The buildings and both armies are gathered into one list, ordered by
// unique id and written with health, place, state and target. A battle scene must be active before
// this is used.
struct FieldState {
  static HighLimitSceneManger& field() { return *QELCamera::ActiveScene<HighLimitSceneManger>(); }

  static std::vector<Ref<QELObject>> everybody() {
    std::vector<Ref<QELObject>> all;
    for (const auto& one : field().GetBattleBuildingList()) all.emplace_back(one.get());
    for (const auto& one : field().GetArmyList()) all.emplace_back(one.get());
    for (const auto& one : field().GetEnemyArmyList()) all.emplace_back(one.get());
    return all;
  }

  static std::string text() {
    std::string told;
    auto all = everybody();
    // Without this order the text would depend on how the three lists happen to be filled.
    std::ranges::sort(all, {}, [](const Ref<QELObject>& one) { return one->uID; });
    for (const auto& one : all) {
      if (!one->IsAlive()) continue;
      const Vec3 place = one->node().position();
      const Ref<QELObject> aim = one->target();
      told += fmt::format("{} {} {} at {},{} state {} target {}\n", enumText(one->objectID),
                          one->uID, one->curHP(), place.x, place.z, static_cast<int>(one->State()),
                          aim ? aim->uID : 0);
    }
    return told;
  }
};
