/*
 * Fills the requests that report a player's status or the end of his shield, and hands hero soul
 * data from the reply to its manager. The uid comes from PlayerManager, so the player or opponent
 * concerned must be set first. The name sent is that of the member api_name, which is how the
 * alliance war's class redirects the same request.
 */
#include "battle_session/requests/ChangeStatusEvent.h"

#include "core/json/JsonDataReflector.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "heroes/data/HeroSoulManager.h"
#include "heroes/data/ZVHeroDataEvent.h"

DESCRIBE_ENUM(UserStatus) { MEMBERS(US_Online, US_Offline, US_Shield, US_OnAttack); }

DESCRIBE(ChangeStatusEvent, ZVSnsEvent) {}

void ChangeStatusEvent::setData(UserStatus status, bool isPlayer, bool isWorldBattle) {
  // Ordered like UserStatus, which serves as the index: US_Shield is 2 and gives "shield". A value
  // outside the enum leaves the field out.
  static constexpr const char* names[] = {"online", "offline", "shield", "onattack"};
  addJsonData("api_name", api_name);
  if (status >= US_Online && status <= US_OnAttack) addJsonData("status", names[status]);
  const PlayerManager* manager = PlayerManager::instance();
  if (isPlayer) {
    addJsonData("uid", manager->Player->GUID);
  } else if (manager->Opponent == manager->Player) {
    // Both names lead to the same data here, so no uid is added and the player is not reported as
    // his own opponent.
    Log::error("Opponent == Player");
  } else {
    addJsonData("uid", manager->Opponent->GUID);
  }
  addJsonData("is_world_battle", int(isWorldBattle));
}

std::shared_ptr<QuvData::ServerHeroSoulData> ChangeStatusEvent::HeroSoulData() {
  return VqJson::JsonDataReflector::Instance()
      ->getCustomObjectFromJsonData<QuvData::ServerHeroSoulData>(RecvData());
}

void ChangeStatusEvent::SyncHeroSoulStatus() {
  QuvData::HeroSoulManager::Instance()->SyncHeroSoulData(HeroSoulData());
}

DESCRIBE(EWarChangeStatusEvent, ChangeStatusEvent) {}

DESCRIBE(ChangeShieldEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void ChangeShieldEvent::setData(bool isPlayer, int timestamp) {
  const PlayerManager* manager = PlayerManager::instance();
  addJsonData("api_name", api_name);
  addJsonData("timestamp", timestamp);
  addJsonData("uid", (isPlayer ? manager->Player : manager->Opponent)->GUID);
}
