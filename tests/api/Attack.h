// Attacks by players who have whatever soldiers they want.
#pragma once

#include "battle_session/scenes/BattleSceneManager.h"
#include "engine/widgets/Driver.h"
#include "game/QELUtility.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "net/session/SnsGameManager.h"

inline void putDown(QELObjectID kind) {
  const auto battle = QELCamera::ActiveScene<BattleSceneManager>();
  if (!battle) return;
  battle->military()[kind] = 1;
  battle->CalculateArmyCount();
  battle->curArmyID(kind);
  battle->OnPress(nullptr, QELUtility::MapPosToWorldPos({121, 60}, OT_Avatar));
  Driver::wait(0.3f);
}

// An attack on whom the server finds, with one of each.
inline void fight(const std::vector<QELObjectID>& kinds) {
  SnsGameManager::instance()->battleType = SnsGameManager::BattleType::NormalBattle;
  QuvGameManager::instance()->BuildToBattle();
  for (int i = 0; i < 60 && !Driver::sees("End battle"); ++i) Driver::wait(0.5f);
  Driver::wait(5);  // the enemy's city comes later
  for (const QELObjectID kind : kinds) putDown(kind);
  Driver::wait(20);
}

// Past whatever the game tells on the way.
inline bool comesHome() {
  for (int i = 0; i < 90; ++i) {
    if (Driver::sees("BuildUI/Attack") || Driver::sees("Attack")) return true;
    for (const char* const button :
         {"OK", "Yes", "End battle", "Return home", "Continue", "FastLogUI/Close"}) {
      if (!Driver::sees(button)) continue;
      Driver::click(button);
      break;
    }
    Driver::wait(1);
  }
  return false;
}

// A won attack on the city that is shown, up to the way home.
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
