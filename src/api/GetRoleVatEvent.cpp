/*
 * Describes the role data in layers and ties its C++ members to the names the server uses.
 * RoleVarBaseData holds identity and the main resource amounts, RoleVarData adds war, vault, hero
 * and item fields to it, and guild and global data have descriptors of their own. A
 * ServerNameAttribute mark keeps the server's spelling apart from the member's, so a member can be
 * renamed without touching the marked key.
 */
#include "api/GetRoleVatEvent.h"

#include "core/ServerNameAttribute.h"
#include "social/legacy_chat/ChatData.h"

// Nine of the eleven fields carry a server name; pet_coin and group_id have none.
DESCRIBE(GetRoleVatEvent::RoleVarBaseData) {
  FIELDS(GUID, Server_ID, NickName, Gem, Gold, Food, Iron, Exp, AcheivePoint, pet_coin, group_id);
  MARK(GUID, ServerNameAttribute{"uid"});
  MARK(Server_ID, ServerNameAttribute{"server_id"});
  MARK(NickName, ServerNameAttribute{"nickname"});
  MARK(Gem, ServerNameAttribute{"gem"});
  MARK(Gold, ServerNameAttribute{"gold"});
  // The server's name for Food is oil, so a search for "food" among the keys will not find this
  // value.
  MARK(Food, ServerNameAttribute{"oil"});
  MARK(Iron, ServerNameAttribute{"iron"});
  MARK(Exp, ServerNameAttribute{"exp"});
  // Member and key spell the word differently. The string is the server's name and must not be
  // changed to follow the member.
  MARK(AcheivePoint, ServerNameAttribute{"achieve_point"});
}

// Lists just what RoleVarData adds; GUID, Gem, Gold and the like are described once, in the base.
DESCRIBE(GetRoleVatEvent::RoleVarData, GetRoleVatEvent_RoleVarBaseData) {
  FIELDS(w_AcheivePoint, VaultCapacity, WarPoints, ArchLevel, WLevel, shield_end_time, role_name,
         HeroExtraHp, magic_levels, search_opponent, search_opponent_v2, module_list, arena_coin,
         vip, union_reward, wall_runes, map_extra, getItems, smithing_item_list, player_extra);
  // Separate from the base's AcheivePoint, whose key is achieve_point. The w_ prefix is all that
  // tells the two keys apart.
  MARK(w_AcheivePoint, ServerNameAttribute{"w_achieve_point"});
  MARK(VaultCapacity, ServerNameAttribute{"vault_capacity"});
  // Two keys here contain "honor": w_honor belongs to WarPoints, while honor_town belongs to
  // ArchLevel.
  MARK(WarPoints, ServerNameAttribute{"w_honor"});
  MARK(ArchLevel, ServerNameAttribute{"honor_town"});
  MARK(WLevel, ServerNameAttribute{"w_level"});
  MARK(HeroExtraHp, ServerNameAttribute{"hero_extra_hp"});
  // Carries a KeyNamesAttribute holding "login" in place of a ServerNameAttribute, so this mark
  // does not rename the field.
  MARK(module_list, GetRoleVatEvent::KeyNamesAttribute{{"login"}});
}

std::string GetRoleVatEvent_RoleVarData::GetTypeKeys(const Type& /*type*/,
                                                     const std::string& /*key*/) {
  NOT_BUILT();
}

const std::string& GetRoleVatEvent_RoleVarData::RoleKeys() { NOT_BUILT(); }

std::shared_ptr<QuvData::MapExtraData> GetRoleVatEvent_RoleVarData::FixedMapExtra() { NOT_BUILT(); }

DESCRIBE(GetRoleVatEvent::ServerGuildData) {
  FIELDS(union_id, name, role_grade, flag, restriction, level, res);
}

DESCRIBE(GetRoleVatEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetRoleVatEvent::setData(bool /*isPlayer*/) { NOT_BUILT(); }

// Takes the caller's map by mutable reference, whereas NewGetRoleVarData hands a map back through
// a shared_ptr.
void GetRoleVatEvent::SetGetRoleVarData(JsonMap& /*map*/, bool /*isPlayer*/) { NOT_BUILT(); }

std::shared_ptr<JsonMap> GetRoleVatEvent::NewGetRoleVarData(bool /*isPlayer*/) { NOT_BUILT(); }

void GetRoleVatEvent::getData() { NOT_BUILT(); }

void GetRoleVatEvent::SetServerRoleVarData(const std::shared_ptr<JsonMap>& /*map*/,
                                           bool /*isPlayer*/) {
  NOT_BUILT();
}

// player is mutable and data is const, so the signature lets values move one way, from RoleVarData
// to PlayerData.
void GetRoleVatEvent::SetPlayerGlobalData(PlayerData& /*player*/, const RoleVarData& /*data*/) {
  NOT_BUILT();
}

void GetRoleVatEvent::SetServerPlayerGlobalData(const std::shared_ptr<JsonMap>& /*map*/,
                                                PlayerData& /*player*/,
                                                const RoleVarData& /*data*/) {
  NOT_BUILT();
}

void GetRoleVatEvent::CopyCustomItems(PlayerData& /*player*/, const RoleVarData& /*data*/) {
  NOT_BUILT();
}

// The trailing underscore in union_ is needed because union is a C++ keyword and cannot name a
// member.
DESCRIBE(GetRoleVatEvent::ServerRoleGlobalData) {
  FIELDS(union_, obstacle_update_ts, solider_levels, town, tutorial, star);
}
