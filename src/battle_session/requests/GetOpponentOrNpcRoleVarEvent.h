// Asks the server for everything about the opponent before an attack, and fills the opponent's
// record with the answer. The reader of hero lists serves the player's own heroes as well.
#pragma once

#include "api/player/GetRoleVatEvent.h"

enum QELObjectID : int;
struct HeroData;
struct PlayerData;
struct SendGetEquipsEvent_EquipsData;

class GetOpponentOrNpcRoleVarEvent : public ZVSnsEvent {
 public:
  struct RoleOrNpcVarData : GetRoleVatEvent_RoleVarData {
    int product_gold = 0, product_oil = 0;
    std::shared_ptr<ServerResData> reduce;  // what share can be robbed

    static const std::string& RoleOrNpcKeys();  // the names to ask for
    DESCRIBED(RoleOrNpcVarData)
  };

  void setData();
  void getData();
  std::shared_ptr<JsonMap> BuildData();  // the base
  std::shared_ptr<SendGetEquipsEvent_EquipsData> BlessingData();

  static void SetBattleData(const JsonMap& reply);
  // Heroes by kind. Those of the player keep the items of his bag.
  static void SetHeroData(Dictionary<QELObjectID, std::shared_ptr<HeroData>>& heroDict,
                          const JsonList& heroList, bool isPlayer);
  static void SetHeroData(PlayerData& player, const JsonList& heroList, bool isPlayer);

 private:
  static constexpr const char* api_name = "api.getBattleRoleVar";

  std::shared_ptr<JsonMap> mBuildData;
  DESCRIBED(GetOpponentOrNpcRoleVarEvent)
};

// The same for player challenges.
class GetOpponentEvent : public ZVSnsEvent {
 public:
  void setData();
  void InitBattleData();
  std::shared_ptr<JsonMap> BuildData();
  std::shared_ptr<SendGetEquipsEvent_EquipsData> BlessingData();

 private:
  static constexpr const char* api_name = "api.getBattleRoleVar";

  std::shared_ptr<JsonMap> mBuildData;
  DESCRIBED(GetOpponentEvent)
};
