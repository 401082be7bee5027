// What the server knows of a player: resources, levels, alliance, heroes, troops, pets. It is read
// for the player at the login and for an opponent before a visit or battle, and goes straight into
// that player's record.
#pragma once

#include "battle/units/ArmyData.h"
#include "game/player/ServerResData.h"
#include "net/requests/ZVSnsEvent.h"

struct BagItemData;
struct ChatData;
struct PlayerData;
struct SearchOpponentV2;
struct VipData;
namespace Conf {
struct AccelerateData;
}
namespace Inv {
struct SmithData;
}
namespace QuvData {
struct MapExtraData;
struct PlayerDataExtra;
struct WallRuneData;
}  // namespace QuvData

// Of a field of a reply record: it is asked for only in these sets of keys.
struct GetRoleVatEvent_KeyNamesAttribute {
  std::vector<std::string> mKeys;
  bool HasKey(const std::string& key) const {
    return std::find(mKeys.begin(), mKeys.end(), key) != mKeys.end();
  }
};

struct GetRoleVatEvent_RoleVarBaseData {
  std::string GUID;
  std::string Server_ID;
  std::string NickName;
  int Gem = 0;
  int Gold = 0;
  int Food = 0;
  int Iron = 0;
  int Exp = 0;
  int AcheivePoint = 0;
  int pet_coin = 0;
  int group_id = 0;

  virtual ~GetRoleVatEvent_RoleVarBaseData() = default;
  DESCRIBED(GetRoleVatEvent_RoleVarBaseData)
};

struct GetRoleVatEvent_RoleVarData : GetRoleVatEvent_RoleVarBaseData {
  int w_AcheivePoint = 0;
  int VaultCapacity = 0;
  int WarPoints = 0;
  int ArchLevel = 0;
  int WLevel = 0;
  int shield_end_time = 0;  // server time
  std::string role_name;
  int HeroExtraHp = 0;
  std::vector<ArmyLevel> magic_levels;
  int search_opponent = 1;  // factor of the price of a search
  std::shared_ptr<SearchOpponentV2> search_opponent_v2;
  std::shared_ptr<std::vector<ChatData>> module_list;
  int arena_coin = 0;
  std::shared_ptr<VipData> vip;
  std::shared_ptr<Conf::AccelerateData> union_reward;
  std::vector<std::shared_ptr<QuvData::WallRuneData>> wall_runes;  // now in map_extra
  std::shared_ptr<QuvData::MapExtraData> map_extra;
  std::shared_ptr<BagItemData> getItems;
  std::vector<std::shared_ptr<Inv::SmithData>> smithing_item_list;
  std::shared_ptr<QuvData::PlayerDataExtra> player_extra;

  // The keys of all fields of a reply record, with commas between.
  template <class T>
  static std::string GetTypeKeys(const std::string& key) {
    return GetTypeKeys(typeOf<T>(), key);
  }
  static std::string GetTypeKeys(const Type& type, const std::string& key);
  static const std::string& RoleKeys();  // of this record, for the login
  // With the wall runes, wherever they came.
  std::shared_ptr<QuvData::MapExtraData> FixedMapExtra();
  DESCRIBED(GetRoleVatEvent_RoleVarData)
};

struct GetRoleVatEvent_ServerGuildData {
  std::string union_id;  // empty without an alliance
  std::string name;
  int role_grade = 0;
  int flag = 0;
  int restriction = 0;
  int level = 0;
  ServerResData res;
  DESCRIBED(GetRoleVatEvent_ServerGuildData)
};

class GetRoleVatEvent : public ZVSnsEvent {
 public:
  using KeyNamesAttribute = GetRoleVatEvent_KeyNamesAttribute;
  using RoleVarBaseData = GetRoleVatEvent_RoleVarBaseData;
  using RoleVarData = GetRoleVatEvent_RoleVarData;
  using ServerGuildData = GetRoleVatEvent_ServerGuildData;

  struct ServerRoleGlobalData {
    std::shared_ptr<ServerGuildData> union_;
    int obstacle_update_ts = 0;
    std::string solider_levels;  // of the troops in the order of their ids, "2;1;3"
    int town = 0;                // level of the town centre
    int tutorial = 0;
    int star = 0;  // of alliance challenges
    DESCRIBED(ServerRoleGlobalData)
  };

  static constexpr const char* LoginKey = "login";

  void setData(bool isPlayer);
  static void SetGetRoleVarData(JsonMap& map, bool isPlayer);
  static std::shared_ptr<JsonMap> NewGetRoleVarData(bool isPlayer);

  // Tells who the player is and what he has. Anything else must not become his record: it would be
  // uploaded as if he had lost the rest.
  static bool IsWholeRecord(const std::shared_ptr<JsonMap>& reply);

  // Apply the reply, or the part of a batch's reply, to the player or the opponent. False, and
  // nothing is changed, when the backend has refused or the record is not whole.
  bool getData();
  static void SetServerRoleVarData(const std::shared_ptr<JsonMap>& map, bool isPlayer);
  void SetPlayerGlobalData(PlayerData& player, const RoleVarData& data);
  static void SetServerPlayerGlobalData(const std::shared_ptr<JsonMap>& map, PlayerData& player,
                                        const RoleVarData& data);
  // What is told of everybody.
  static void CopyRecord(PlayerData& player, const RoleVarData& data);
  static void CopyCustomItems(PlayerData& player, const RoleVarData& data);

 private:
  static constexpr const char* api_name = "api.getRoleVar";

  bool IsPlayer = true;
  DESCRIBED(GetRoleVatEvent)
};
