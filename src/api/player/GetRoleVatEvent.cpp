/*
 * Requests a player's full record, his own or an opponent's, and distributes the reply over the
 * game's managers. setData chooses the keys and remembers whose record it is; getData then checks
 * the reply, converts it to RoleVarData and writes it to the matching PlayerData, the alliance,
 * the heroes, the pets and the map. SetServerRoleVarData does similar work for a map that the
 * caller supplies. The player's own reply is checked as a whole before anything is written, so
 * getData never applies half of a refused one.
 */
#include "api/player/GetRoleVatEvent.h"

#include "alliance/guild/GuildManager.h"
#include "base/scene/MapExtraData.h"
#include "base/scene/ZVGlobalDataManager.h"
#include "base/training/IntegratedCampManager.h"
#include "base/training/IntegratedTrainingData.h"
#include "battle_session/replay/BattleData.h"
#include "battle_session/requests/GetOpponentOrNpcRoleVarEvent.h"
#include "core/json/JsonDataReflector.h"
#include "core/json/ServerNameAttribute.h"
#include "game/QELUtility.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerCastleArmy.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "heroes/data/PlayerDataExtra.h"
#include "heroes/data/SkinDataManager.h"
#include "inventory/items/BagItemData.h"
#include "inventory/items/ItemDataManager.h"
#include "pets/collection/PetManager.h"
#include "social/legacy_chat/ChatData.h"
#include "social/legacy_chat/ChatSettingManager.h"

// The marks tie fields to the server's keys, which can differ a lot: Food is "oil" there.
// IsWholeRecord looks up several of these keys by their literal names, so a key changed here must
// be changed there too.
DESCRIBE(GetRoleVatEvent::RoleVarBaseData) {
  FIELDS(GUID, Server_ID, NickName, Gem, Gold, Food, Iron, Exp, AcheivePoint, pet_coin, group_id);
  MARK(GUID, ServerNameAttribute{"uid"});
  MARK(Server_ID, ServerNameAttribute{"server_id"});
  MARK(NickName, ServerNameAttribute{"nickname"});
  MARK(Gem, ServerNameAttribute{"gem"});
  MARK(Gold, ServerNameAttribute{"gold"});
  MARK(Food, ServerNameAttribute{"oil"});
  MARK(Iron, ServerNameAttribute{"iron"});
  MARK(Exp, ServerNameAttribute{"exp"});
  MARK(AcheivePoint, ServerNameAttribute{"achieve_point"});
}

DESCRIBE(GetRoleVatEvent::RoleVarData, GetRoleVatEvent_RoleVarBaseData) {
  FIELDS(w_AcheivePoint, VaultCapacity, WarPoints, ArchLevel, WLevel, shield_end_time, role_name,
         HeroExtraHp, magic_levels, search_opponent, search_opponent_v2, module_list, arena_coin,
         vip, union_reward, wall_runes, map_extra, getItems, smithing_item_list, player_extra);
  MARK(w_AcheivePoint, ServerNameAttribute{"w_achieve_point"});
  MARK(VaultCapacity, ServerNameAttribute{"vault_capacity"});
  MARK(WarPoints, ServerNameAttribute{"w_honor"});
  MARK(ArchLevel, ServerNameAttribute{"honor_town"});
  MARK(WLevel, ServerNameAttribute{"w_level"});
  MARK(HeroExtraHp, ServerNameAttribute{"hero_extra_hp"});
  // Limits this field to requests made with the "login" key set. Fields without such a mark are
  // asked for with any key set.
  MARK(module_list, GetRoleVatEvent::KeyNamesAttribute{{"login"}});
}

using VqJson::JsonDataReflector;

// Builds the comma-separated list of server names to request. A field is left out only if it
// carries a KeyNamesAttribute that lacks the given key; WarPoints and ArchLevel, for example, give
// "w_honor,honor_town".
std::string GetRoleVatEvent_RoleVarData::GetTypeKeys(const Type& type, const std::string& key) {
  std::vector<std::string> keys;
  for (const Field& field : type.fields) {
    const auto* const sets = field.marks.find<GetRoleVatEvent::KeyNamesAttribute>();
    if (!sets || sets->HasKey(key)) keys.push_back(JsonDataReflector::getServerName(field, true));
  }
  return text::join(keys, ",");
}

const std::string& GetRoleVatEvent_RoleVarData::RoleKeys() {
  static Static<std::string> keys;
  // Built on the first call and reused afterwards, always with the login key set, even when an
  // opponent's record is requested.
  if (keys->empty()) *keys = GetTypeKeys<GetRoleVatEvent_RoleVarData>(GetRoleVatEvent::LoginKey);
  return *keys;
}

// Wall runes can arrive at the top level or inside map_extra. Those inside win; the top-level ones
// only fill a gap, creating map_extra if needed. The result is null when the reply has neither,
// and the record itself is changed.
std::shared_ptr<QuvData::MapExtraData> GetRoleVatEvent_RoleVarData::FixedMapExtra() {
  if (wall_runes.empty()) return map_extra;
  if (!map_extra) map_extra = std::make_shared<QuvData::MapExtraData>();
  if (map_extra->wall_runes.empty()) map_extra->wall_runes = wall_runes;
  return map_extra;
}

void GetRoleVatEvent::setData(bool isPlayer) {
  // getData relies on this flag to pick the record it writes to, so setData has to run first.
  IsPlayer = isPlayer;
  addJsonData("api_name", api_name);
  SetGetRoleVarData(*SendData(), isPlayer);
}

void GetRoleVatEvent::SetGetRoleVarData(JsonMap& map, bool isPlayer) {
  // Only an opponent is named by uid, so Opponent must exist and hold his GUID before the request
  // is built.
  if (!isPlayer) SetJsonData(map, "uid", PlayerManager::instance()->Opponent->GUID);
  std::string keys =
      "union,status,solider_levels,obstacle_update_ts,town,tutorial,hero_list,star,"
      "w_achieve_point," +
      RoleVarData::RoleKeys() + ",castle_soldiers";
  if (QuvData::IntegratedCampManager::Instance()->IsReleased()) keys += ",trainingQueue";
  // No comma is put before the pet keys, so any separator has to come from PetKeys itself.
  SetJsonData(map, "var_name", keys + QelPet::PetManager::PetKeys());
}

std::shared_ptr<JsonMap> GetRoleVatEvent::NewGetRoleVarData(bool isPlayer) {
  auto map = std::make_shared<JsonMap>();
  SetGetRoleVarData(*map, isPlayer);
  return map;
}

// What both kinds of replies hold.
static void applyRecord(PlayerData& player, const GetRoleVatEvent::RoleVarData& data,
                        bool isPlayer) {
  if (isPlayer) {
    QELUtility::sMatchRatio(data.search_opponent);
    player.SerOpponentV2 = data.search_opponent_v2;
    // If the reply has no module list, the chat settings in use stay as they are.
    if (data.module_list) {
      std::vector<std::shared_ptr<ChatData>> settings;
      for (const ChatData& one : *data.module_list) {
        settings.push_back(std::make_shared<ChatData>(one));
      }
      ChatSettingManager::Instance()->SetSettings(settings);
    }
    player.accData = data.union_reward;
  } else {
    // Heroes and server of an earlier opponent must not remain in the record. SERVER_ID is set to
    // 0 first for the case that the text is not a number.
    player.heroDict.clear();
    player.SERVER_ID = 0;
    text::parse(data.Server_ID, player.SERVER_ID);
  }
  GetRoleVatEvent::CopyRecord(player, data);
  player.InitIron(data.Iron);
  player.InitArenaCoin(data.arena_coin);
  player.roleName = data.role_name;
}

static void applyArmy(const JsonMap& reply, PlayerData& player, bool isPlayer) {
  const auto bag = ItemDataManager::Instance()->SelfData();
  // The player's heroes in the bag are dropped before the reply's are set, so none that the server
  // no longer lists is left over. This happens even if the reply has no hero_list; getData has
  // already made sure of one for the player himself.
  if (isPlayer && bag) bag->heros.clear();
  if (const auto heroes = reply.get("hero_list").as<std::shared_ptr<JsonList>>()) {
    GetOpponentOrNpcRoleVarEvent::SetHeroData(player, *heroes, isPlayer);
  }
  player.reinforcements->SetMilitaryList(reply.get("castle_soldiers"));
}

static std::shared_ptr<PlayerData> recordOf(bool isPlayer) {
  const PlayerManager* const players = PlayerManager::instance();
  return isPlayer ? players->Player : players->Opponent;
}

static bool isAmount(const JsonValue& value) {
  // Starting at -1 makes a conversion that leaves the value alone fail the final test. Zero is a
  // valid amount, while -5 is not.
  int amount = -1;
  const bool number = value.isNumber() || value.get<std::string>();
  return number && value.to(*valueTypeOf<int>(), &amount) && amount >= 0;
}

bool GetRoleVatEvent::IsWholeRecord(const std::shared_ptr<JsonMap>& reply) {
  const std::string id = reply ? jsToString(reply->get("uid")) : "", known = recordOf(true)->GUID;
  // Before the first login no GUID is known and any non-empty id is accepted. Once "A7" is stored,
  // a reply for "B2" is refused, so another account's record cannot overwrite this one.
  if (id.empty() || (!known.empty() && id != known)) {
    Log::error("the backend's reply holds no player, or another one than has logged in");
    return false;
  }
  // One missing or negative amount refuses the whole reply. Otherwise the player's real balance
  // would be replaced by a wrong value.
  for (const char* amount :
       {"gem", "gold", "oil", "iron", "exp", "achieve_point", "vault_capacity", "honor_town"}) {
    if (isAmount(reply->get(amount))) continue;
    Log::error("the player's record is not taken: {} is {:?}", amount, reply->get(amount).text());
    return false;
  }
  // Whoever seems to have no heroes gets his first one again, and all levels are saved together.
  if (!reply->get("hero_list").list() || !reply->get("solider_levels").get<std::string>()) {
    Log::error("the player's record is not taken: it lacks his heroes or the levels of soldiers");
    return false;
  }
  return true;
}

bool GetRoleVatEvent::getData() {
  const std::shared_ptr<JsonMap> reply = RecvData();
  // An opponent's reply needs only to exist and carry no error code; the full check is for the
  // player's own. A false result means nothing has been written.
  if (!reply || CodeErr() != 0 || (IsPlayer && !IsWholeRecord(reply))) return false;
  const auto data = JsonDataReflector::Instance()->getCustomObjectFromJsonData<RoleVarData>(reply);
  PlayerData& player = *recordOf(IsPlayer);
  applyRecord(player, *data, IsPlayer);
  if (!IsPlayer) QuvData::SkinDataManager::Instance()->SetOppoRoleVarSkinData(reply);
  SetPlayerGlobalData(player, *data);
  applyArmy(*reply, player, IsPlayer);
  QelPet::PetManager::Instance()->SetNormalRoleVarPetData(*reply, IsPlayer);
  // Only an opponent's queue is stored, with the battle's data. If the key is absent, what
  // battleData holds is left unchanged.
  if (!IsPlayer && reply->contains("trainingQueue")) {
    PlayerManager::instance()->battleData->trainingQueue =
        JsonDataReflector::Instance()->getCustomObjectFromJsonData<QuvData::IntegratedTrainingData>(
            reply->get("trainingQueue"));
  }
  QuvData::ZVGlobalDataManager::Instance()->SetExtraData(data->FixedMapExtra(), IsPlayer, false);
  return true;
}

// Applies a record from the given map instead of this event's own reply. It neither checks for
// errors nor calls IsWholeRecord, so that is up to the caller. Unlike getData it also sets the pet
// coins and custom items, but it does not touch skins, the pet data or the training queue.
void GetRoleVatEvent::SetServerRoleVarData(const std::shared_ptr<JsonMap>& map, bool isPlayer) {
  const auto data = JsonDataReflector::Instance()->getCustomObjectFromJsonData<RoleVarData>(map);
  PlayerData& player = *recordOf(isPlayer);
  applyRecord(player, *data, isPlayer);
  player.InitPetCoin(data->pet_coin);
  SetServerPlayerGlobalData(map, player, *data);
  applyArmy(*map, player, isPlayer);
  QuvData::ZVGlobalDataManager::Instance()->SetExtraData(data->FixedMapExtra(), isPlayer, false);
  CopyCustomItems(player, *data);
}

void GetRoleVatEvent::SetPlayerGlobalData(PlayerData& player, const RoleVarData& data) {
  SetServerPlayerGlobalData(RecvData(), player, data);
}

void GetRoleVatEvent::SetServerPlayerGlobalData(const std::shared_ptr<JsonMap>& map,
                                                PlayerData& player, const RoleVarData& data) {
  const auto global =
      JsonDataReflector::Instance()->getCustomObjectFromJsonData<ServerRoleGlobalData>(map);
  GuildManager* const alliances = GuildManager::instance();
  // An empty union_id means no alliance, just like a missing union. The guild info is then
  // cleared, so that a player who has left does not keep the old one.
  if (global->union_ && !global->union_->union_id.empty()) {
    alliances->SetGuildInfo(player, *global->union_);
  } else {
    alliances->ClearGuildInfo(player);
  }
  player.InitNatureTime(global->obstacle_update_ts);
  const auto levels = text::split(global->solider_levels, ';');
  // The levels are matched to soldiers by position, counting up from AID_Footman, so the ids must
  // be consecutive and in the server's order. "3;0" gives the first type level 3 and the second
  // level 1, because 0 is raised to the minimum; all types beyond the text get level 1 too.
  for (std::size_t i = 0; i < PlayerData::SoliderTypeCount; ++i) {
    int level = 1;
    if (i < levels.size()) text::parse(levels[i], level);
    player.InitSoldierLevel(AID_Footman + static_cast<int>(i), std::max(level, 1));
  }
  player.InitMagicLevels(data.magic_levels);
  player.InitTownCenterLevel(global->town);
  player.InitTutorial(global->tutorial);
  player.EmpireChallengeStars = global->star;
}

void GetRoleVatEvent::CopyRecord(PlayerData& player, const RoleVarData& data) {
  player.GUID = data.GUID;
  player.InitNickName(data.NickName);
  player.InitGem(data.Gem);
  player.InitGold(data.Gold);
  player.InitFood(data.Food);
  player.InitExp(data.Exp);
  player.InitAcheivePoint(data.AcheivePoint);
  player.InitWAcheivePoint(data.w_AcheivePoint);
  player.InitShieldTime(data.shield_end_time);
  player.InitVaultCapacity(data.VaultCapacity);
  player.InitWarPoints(data.WarPoints);
  player.InitArchLevel(data.ArchLevel);
  player.InitWLevel(data.WLevel);
  player.InitHeroExtraHp(data.HeroExtraHp);
  player.vip = data.vip;
}

void GetRoleVatEvent::CopyCustomItems(PlayerData& player, const RoleVarData& data) {
  // Missing getItems keep their earlier value, whereas the smithing list and player_extra are
  // replaced even when the reply has none.
  if (data.getItems) player.getItems = data.getItems;
  player.smithing_item_list = std::make_shared<PlayerData::SmithList>(data.smithing_item_list);
  player.player_extra = data.player_extra;
  player.SetDataWeekRelationships();
}

DESCRIBE(GetRoleVatEvent::ServerGuildData) {
  FIELDS(union_id, name, role_grade, flag, restriction, level, res);
}

DESCRIBE(GetRoleVatEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// union is a C++ keyword, hence the underscore at the end of the field's name.
DESCRIBE(GetRoleVatEvent::ServerRoleGlobalData) {
  FIELDS(union_, obstacle_update_ts, solider_levels, town, tutorial, star);
}
