// A won attack on the city that is shown, up to the way home.
#pragma once

#include "battle_session/scenes/BattleSceneManager.h"
#include "core/QELUtility.h"
#include "engine/widgets/Driver.h"
#include "game/scenes/QELCamera.h"

inline void attackWithTitans() {
  Driver::waitFor("End battle", 20);
  Driver::wait(5);  // the enemy's city comes later
  auto& battle = *QELCamera::ActiveScene<BattleSceneManager>();
  battle.military()[AID_Titan] = 10;
  battle.CalculateArmyCount();
  battle.curArmyID(AID_Titan);
  for (int i = 0; i < 10; ++i) {
    battle.OnPress(nullptr, QELUtility::MapPosToWorldPos({2, 2}, OT_Avatar));
    Driver::wait(0.1f);
  }
  Driver::waitFor("Return home", 200);
  Driver::wait(1);
  Driver::click("Return home");
}
