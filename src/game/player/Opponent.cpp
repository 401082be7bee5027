/*
 * Puts fresh opponent and battle records in place and resets what other managers hold beside them:
 * battle pets, blessing items, opponent skins and extra global data. nextBattle decides what
 * outlives the last battle: the battle id and both sides' pets if a LowLimitSceneManager is still
 * the active scene, otherwise nothing. The PlayerManager and its battleData must already exist.
 */
#include "game/player/Opponent.h"

#include "api/items/SendGetEquipsEvent.h"
#include "base/scene/ZVGlobalDataManager.h"
#include "battle_session/replay/BattleData.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/LowLimitSceneManager.h"
#include "game/scenes/QELCamera.h"
#include "heroes/data/SkinDataManager.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "pets/collection/PetManager.h"

// Which battle is seen again, and whose pets fight, was chosen in the city that is left.
static std::shared_ptr<BattleData> nextBattle(const BattleData& last) {
  auto next = std::make_shared<BattleData>();
  if (!QELCamera::ActiveScene<LowLimitSceneManager>()) return next;
  next->BattleID = last.BattleID;
  next->BattlePets(last.BattlePets());
  next->OppoPets(last.OppoPets());
  return next;
}

void forgetOpponent() {
  PlayerManager& players = *PlayerManager::instance();
  players.Opponent = std::make_shared<PlayerData>();
  // The old record is read before the assignment lets go of it.
  players.battleData = nextBattle(*players.battleData);
  QelPet::PetManager::Instance()->ClearBattleRoleVarPetData();
  BlessingItemManager::Instance()->UpdateItems(SendGetEquipsEvent_EquipsData(), false);
  QuvData::SkinDataManager::Instance()->SetOppoRoleVarSkinData(std::make_shared<JsonMap>());
  QuvData::ZVGlobalDataManager::Instance()->SetExtraData(nullptr, false, false);
}
