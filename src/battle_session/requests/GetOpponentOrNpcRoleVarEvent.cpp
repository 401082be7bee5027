/*
 * Loads the opponent's state from a server reply into PlayerManager's Opponent, who must be there
 * with his GUID before the request is filled. Two requests ask for the same keys under different
 * names, and both end in SetBattleData, which overwrites him piece by piece. The base and the
 * blessings are not applied here but handed out by BuildData and BlessingData. SetHeroData can
 * also read the player's own heroes; isPlayer then ties them to his inventory.
 */
#include "battle_session/requests/GetOpponentOrNpcRoleVarEvent.h"

#include "alliance/guild/GuildInfoData.h"
#include "alliance/guild/GuildManager.h"
#include "api/items/SendGetEquipsEvent.h"
#include "base/scene/ZVGlobalDataManager.h"
#include "core/json/JsonDataReflector.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerCastleArmy.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "heroes/data/HeroData.h"
#include "heroes/data/SkinDataManager.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemDataManager.h"
#include "pets/collection/PetManager.h"
#include "scripting/Player2PlayerProxy.h"

using VqJson::JsonDataReflector;

DESCRIBE(GetOpponentOrNpcRoleVarEvent, ZVSnsEvent) { CONSTANTS(api_name); }

namespace {

PlayerData& opponent() { return *PlayerManager::instance()->Opponent; }

// The middle part is computed from RoleOrNpcVarData; the keys written out here are the ones read
// by hand or by other managers.
std::string keysOfRequest() {
  return "union,status,solider_levels,obstacle_update_ts,town,tutorial,hero_list,star,"
         "w_achieve_point,map," +
         GetOpponentOrNpcRoleVarEvent::RoleOrNpcVarData::RoleOrNpcKeys() + ",castle_soldiers";
}

// The base is read once: the session asks for it several times.
const std::shared_ptr<JsonMap>& baseOf(const std::shared_ptr<JsonMap>& reply,
                                       std::shared_ptr<JsonMap>& cached) {
  // Without a reply nothing is kept, so a later call tries again. Callers share the object, and a
  // change that one makes is seen by the others.
  if (!cached && reply) cached = reply->get("map").as<std::shared_ptr<JsonMap>>();
  return cached;
}

// Converted anew at each call, unlike the base. Without a reply an empty value is converted.
std::shared_ptr<SendGetEquipsEvent_EquipsData> blessingsOf(const std::shared_ptr<JsonMap>& reply) {
  return JsonDataReflector::Instance()->getCustomObjectFromJsonData<SendGetEquipsEvent_EquipsData>(
      reply ? reply->get("opponent_bless") : JsonValue());
}

void setRecord(PlayerData& player, const GetOpponentOrNpcRoleVarEvent::RoleOrNpcVarData& data) {
  GetRoleVatEvent::CopyRecord(player, data);
  text::parse(data.Server_ID, player.SERVER_ID);
  player.groupId = data.group_id;
  player.productGold = data.product_gold;
  player.productOil = data.product_oil;
  // The reply calls this reduce.
  player.robRatio = data.reduce;
  player.InitMagicLevels(data.magic_levels);
}

// Piece i belongs to the kind AID_Footman + i, so the text must follow the order of the ids. From
// "3;0;5" the first kind gets 3, the second has its 0 raised to 1, the third gets 5 and the other
// eight get 1.
void setSoldierLevels(PlayerData& player, const std::string& levels) {
  constexpr int kinds = 11;  // that opponents' levels are told of
  const std::vector<std::string> pieces = text::split(levels, ';');
  for (int i = 0; i < kinds; ++i) {
    int level = 1;
    if (i < static_cast<int>(pieces.size())) text::parse(pieces[i], level);
    player.InitSoldierLevel(AID_Footman + i, std::max(level, 1));
  }
}

// What the reply may leave out, and then stays as it is.
void setOptional(PlayerData& player, const JsonMap& reply) {
  // Three cases: without the key the alliance stays as it is, a map replaces it, and a value that
  // is no map means that he has none, so the old one is cleared.
  if (const JsonValue* const alliance = reply.find("union")) {
    GuildManager* const alliances = GuildManager::instance();
    if (const auto map = alliance->as<std::shared_ptr<JsonMap>>()) {
      alliances->SetGuildInfo(player, map);
    } else {
      alliances->ClearGuildInfo(player);
    }
  }
  double natureTime = 0;
  // A text that can't be read as a number leaves the old time in place.
  if (text::parse(reply.get("obstacle_update_ts").text(), natureTime))
    player.InitNatureTime(natureTime);
  if (const JsonValue* const levels = reply.find("solider_levels"))
    setSoldierLevels(player, levels->text());
  if (const JsonValue* const town = reply.find("town"))
    player.InitTownCenterLevel(ZVSnsEvent::jsToInt(*town));
  if (const JsonValue* const step = reply.find("tutorial"))
    player.InitTutorial(ZVSnsEvent::jsToInt(*step));
  if (const JsonValue* const stars = reply.find("star"))
    player.EmpireChallengeStars = ZVSnsEvent::jsToInt(*stars);
}

}  // namespace

void GetOpponentOrNpcRoleVarEvent::setData() {
  addJsonData("api_name", api_name);
  addJsonData("uid", opponent().GUID);
  addJsonData("var_name", keysOfRequest());
}

void GetOpponentOrNpcRoleVarEvent::getData() {
  if (RecvData()) SetBattleData(*RecvData());
}

std::shared_ptr<JsonMap> GetOpponentOrNpcRoleVarEvent::BuildData() {
  return baseOf(RecvData(), mBuildData);
}

std::shared_ptr<SendGetEquipsEvent_EquipsData> GetOpponentOrNpcRoleVarEvent::BlessingData() {
  return blessingsOf(RecvData());
}

void GetOpponentOrNpcRoleVarEvent::SetBattleData(const JsonMap& reply) {
  // The readers below want a shared map, so the reply is copied once and used for both the record
  // and the skins.
  const auto map = std::make_shared<JsonMap>(reply);
  const auto data =
      JsonDataReflector::Instance()->getCustomObjectFromJsonData<RoleOrNpcVarData>(map);
  PlayerData& player = opponent();
  // Cleared even if the reply brings no heroes, so that those loaded before do not stay in the
  // base.
  player.heroDict.clear();
  setRecord(player, *data);
  setOptional(player, reply);
  if (const JsonList* const heroes = reply.get("hero_list").list()) {
    SetHeroData(player, *heroes, false);
  }
  player.reinforcements->SetMilitaryList(reply.get(PlayerCastleArmy::CastleKey));
  // Has to follow setRecord, which sets groupId, and setOptional, which may clear or replace the
  // alliance and would undo the flag. Group 101 gets one, group 100 does not.
  if (player.groupId > 100) {  // the computer's bases fly some flag
    player.GuildInfo->HasGuild = true;
    player.GuildInfo->BannerId = Random::below(0, 50);
  }
  QelPet::PetManager::Instance()->SetOppoRoleVarPetData(reply);
  QuvData::SkinDataManager::Instance()->SetOppoOrNpcSkinData(map);
  QuvData::ZVGlobalDataManager::Instance()->SetExtraData(data->FixedMapExtra(), false, false);
  GetRoleVatEvent::CopyCustomItems(player, *data);
}

static std::shared_ptr<HeroData> readHero(const JsonMap& entry, bool isPlayer) {
  const auto number = [&](const char* key) { return ZVSnsEvent::jsEmptyToInt(entry.get(key)); };
  auto hero = std::make_shared<HeroData>();
  hero->objectID = number("hero_id");
  hero->level = number("level");
  hero->slotIndex = number("slot_index");
  hero->hp = number("hp");
  hero->exp = number("exp");
  hero->recoverEndTime = number("recover_start_time");
  hero->defencePos = number("position");
  hero->extra_slot = number("extra_slot");
  hero->star = number("star");
  for (std::shared_ptr<Inv::Item> item :
       ItemDataManager::deserializeItems(entry.get("equipment_list"))) {
    // The player's items are exchanged for the objects that ItemDataManager already holds, so hero
    // and inventory share them; a guid that finds nothing is skipped. An opponent's items are kept
    // as they were read.
    if (isPlayer) item = ItemDataManager::Instance()->getItemByGuid(item->item_guid);
    if (item) hero->equipment_list->push_back(item);
  }
  // Filling in what the server sent is no change to be saved, so the mark is taken off once the
  // fields are set. The check that follows needs the equipment list complete.
  hero->IsDirty(false);
  hero->CheckEquipmentValid();
  return hero;
}

// Merges into the dictionary: a hero with the same id is replaced and the others stay. A caller
// who wants only the new ones clears it first, as SetBattleData does. Entries that are no map or
// have no hero_id are skipped.
void GetOpponentOrNpcRoleVarEvent::SetHeroData(
    Dictionary<QELObjectID, std::shared_ptr<HeroData>>& heroDict, const JsonList& heroList,
    bool isPlayer) {
  for (const JsonValue& entry : heroList) {
    if (!entry.map() || entry.map()->get("hero_id").text().empty()) continue;
    const std::shared_ptr<HeroData> hero = readHero(*entry.map(), isPlayer);
    heroDict[static_cast<QELObjectID>(hero->objectID)] = hero;
    if (isPlayer) ItemDataManager::Instance()->AddHero(hero);
  }
  // Once after the loop, when all the heroes are in the dictionary.
  QuvLua::Player2PlayerProxy::Instance()->SetHeroDecorations(isPlayer);
}

void GetOpponentOrNpcRoleVarEvent::SetHeroData(PlayerData& player, const JsonList& heroList,
                                               bool isPlayer) {
  SetHeroData(player.heroDict, heroList, isPlayer);
}

DESCRIBE(GetOpponentOrNpcRoleVarEvent::RoleOrNpcVarData, GetRoleVatEvent_RoleVarData) {
  FIELDS(product_gold, product_oil, reduce);
}

// Built at the first call and kept for the rest of the run; an empty string marks that it has not
// been built yet.
const std::string& GetOpponentOrNpcRoleVarEvent::RoleOrNpcVarData::RoleOrNpcKeys() {
  static Static<std::string> keys;
  if (keys->empty()) *keys = GetTypeKeys<RoleOrNpcVarData>(GetRoleVatEvent::LoginKey);
  return *keys;
}

DESCRIBE(GetOpponentEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// The same keys as in the other request, so that the reply fits the same SetBattleData.
void GetOpponentEvent::setData() {
  addJsonData("api_name", api_name);
  addJsonData("uid", opponent().GUID);
  addJsonData("var_name", keysOfRequest());
}

// Until this is called the reply changes nothing in the opponent, and without a reply he stays as
// he is.
void GetOpponentEvent::InitBattleData() {
  if (RecvData()) GetOpponentOrNpcRoleVarEvent::SetBattleData(*RecvData());
}

std::shared_ptr<JsonMap> GetOpponentEvent::BuildData() { return baseOf(RecvData(), mBuildData); }

std::shared_ptr<SendGetEquipsEvent_EquipsData> GetOpponentEvent::BlessingData() {
  return blessingsOf(RecvData());
}
