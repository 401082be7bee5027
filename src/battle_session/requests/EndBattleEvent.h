// Uploads of a battle: what the attacked base holds at its start, its result, and the shield that
// the attack brings the defender. The combined upload carries the same maps, so they can be had
// without the request. Each has a twin for the alliance war.
#pragma once

#include "net/requests/ZVSnsEvent.h"

class EndBattleEvent : public ZVSnsEvent {
 public:
  bool setData(bool isWorldBattle);  // false when no unit was put down
  static bool SetResultData(JsonMap& map, bool isWorldBattle);
  static std::shared_ptr<JsonMap> NewResultData(bool isWorldBattle);

 protected:
  std::string api_name = "battle.saveBattleResult";
  DESCRIBED(EndBattleEvent)
};

class EWarEndBattleEvent : public EndBattleEvent {
 public:
  EWarEndBattleEvent() { api_name = "unionbattle.saveBattleResult"; }
  DESCRIBED(EWarEndBattleEvent)
};

class SaveBattleMapEvent : public ZVSnsEvent {
 public:
  void setData();
  static void SetBattleMapData(JsonMap& map);

 protected:
  std::string api_name = "battle.saveBattleMap";
  DESCRIBED(SaveBattleMapEvent)
};

class EWarSaveBattleMapEvent : public SaveBattleMapEvent {
 public:
  EWarSaveBattleMapEvent() { api_name = "unionbattle.saveBattleMap"; }
  DESCRIBED(EWarSaveBattleMapEvent)
};

class SetBeAttackedShieldEvent : public ZVSnsEvent {
 public:
  void SetData(int star, int score, int goldPlundered, int foodPlundered);
  void encode() override;
  static void SetBeAttackedShield(JsonMap& map, int star, int score, int goldPlundered,
                                  int foodPlundered);
  static std::shared_ptr<JsonMap> NewBeAttackedShield(int star, int score, int goldPlundered,
                                                      int foodPlundered);

 protected:
  std::string api_name = "battle.beAttackedShield";

 private:
  int mStar = -1, mScore = -1, mGoldPlundered = -1, mFoodPlundered = -1;
  DESCRIBED(SetBeAttackedShieldEvent)
};

class EWarSetBeAttackedShieldEvent : public SetBeAttackedShieldEvent {
 public:
  EWarSetBeAttackedShieldEvent() { api_name = "unionbattle.beAttackedShield"; }
  DESCRIBED(EWarSetBeAttackedShieldEvent)
};
