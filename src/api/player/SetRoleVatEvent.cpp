#include "api/player/SetRoleVatEvent.h"

#include "battle_session/scenes/ReinforceArmy.h"
#include "core/json/JsonDataReflector.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerCastleArmy.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "heroes/data/HeroData.h"

namespace {

void addFlagged(JsonMap& map, bool& changed, const char* key, const Value& value) {
  if (std::exchange(changed, false)) ZVSnsEvent::SetJsonData(map, key, value);
}

std::string soldierLevels(const PlayerData& owner) {
  std::vector<std::string> levels;
  for (int i = 0; i < PlayerData::SoliderTypeCount; ++i) {
    levels.push_back(std::to_string(owner.GetSoldierLevel(AID_Footman + i)));
  }
  return text::join(levels, ";");
}

JsonList changedHeroes(const PlayerData& owner) {
  JsonList list;
  for (const auto& [id, hero] : owner.heroDict) {
    if (!hero->IsDirty()) continue;
    hero->IsDirty(false);
    list.push_back(JsonMap{{"hero_id", hero->objectID},
                           {"level", hero->level},
                           {"slot_index", hero->slotIndex},
                           {"hp", hero->hp},
                           {"exp", hero->exp},
                           {"recover_start_time", hero->recoverEndTime},
                           {"position", hero->defencePos},
                           {"star", hero->star}});
  }
  return list;
}

void addAmounts(JsonMap& map, PlayerData& owner) {
  if (owner.NeedUpdateNickName) ZVSnsEvent::SetJsonData(map, "role_name", owner.roleName);
  addFlagged(map, owner.NeedUpdateNickName, "nickname", owner.GetNickName());
  addFlagged(map, owner.NeedUpdateFood, "oil", owner.GetFood());
  addFlagged(map, owner.NeedUpdateGold, "gold", owner.GetGold());
  addFlagged(map, owner.NeedUpdateIron, "iron", owner.GetIron());
  addFlagged(map, owner.NeedUpdateExp, "exp", owner.GetExp());
  addFlagged(map, owner.NeedUpdateAcheivePoint, "achieve_point", owner.GetAcheivePoint());
}

void addProgress(JsonMap& map, PlayerData& owner) {
  auto* const reflector = VqJson::JsonDataReflector::Instance();
  addFlagged(map, owner.NeedUpdateCastleStatus, "castle", owner.GetCastleStatus());
  if (owner.NeedUpdateSoldierLevel) {
    ZVSnsEvent::SetJsonData(map, "solider_levels", soldierLevels(owner));
  }
  addFlagged(map, owner.NeedUpdateSoldierLevel, "magic_levels",
             reflector->getArrayFromGenericObject(owner.MagicLevels()));
  addFlagged(map, owner.NeedUpdateNatureUpdateTime, "obstacle_update_ts",
             text::number(owner.GetNatureTime()));
  addFlagged(map, owner.NeedUpdateTownCenterLevel, "town",
             std::to_string(owner.GetTownCenterLevel()));
  addFlagged(map, owner.NeedUpdateTutorial, "tutorial", std::to_string(owner.GetTutorial()));
  const JsonList heroes = changedHeroes(owner);
  if (!heroes.empty()) ZVSnsEvent::SetJsonData(map, "hero_list", heroes);
  addFlagged(map, owner.NeedUpdateVaultCapacity, "vault_capacity", owner.GetVaultCapacity());
  addFlagged(map, owner.NeedUpdateArchLevel, "honor_town", owner.GetArchLevel());
  addFlagged(map, owner.reinforcements->IsDirty, "castle_soldiers",
             reflector->getArrayFromGenericObject(owner.reinforcements->militaryList));
  addFlagged(map, owner.NeedUpdateHeroExtraHp, "hero_extra_hp", owner.GetHeroExtraHp());
}

}  // namespace

DESCRIBE(SetRoleVatEvent, ZVSnsEvent) {
  STATICS(sReceived);
  CONSTANTS(api_name);
}

bool SetRoleVatEvent::setData(bool isPlayer) { return SetSetRoleVat(*SendData(), isPlayer); }

bool SetRoleVatEvent::SetSetRoleVat(JsonMap& map, bool isPlayer) {
  const PlayerManager& players = *PlayerManager::instance();
  PlayerData& owner = *(isPlayer ? players.Player : players.Opponent);
  if (owner.GUID == "-1") return false;
  SetJsonData(map, "uid", owner.GUID);
  addAmounts(map, owner);
  addProgress(map, owner);
  return true;
}

std::shared_ptr<JsonMap> SetRoleVatEvent::NewSetRoleVat(bool isPlayer) {
  auto map = std::make_shared<JsonMap>();
  SetSetRoleVat(*map, isPlayer);
  return map;
}

void SetRoleVatEvent::encode() {
  ZVSnsEvent::encode();
  *sReceived = false;
}

void SetRoleVatEvent::decode() {
  ZVSnsEvent::decode();
  *sReceived = true;
}
