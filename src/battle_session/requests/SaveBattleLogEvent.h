// Writes the replay of the current battle for the server, and reads one that the server has kept.
#pragma once

#include "net/requests/ZVSnsEvent.h"

struct HeroData;
struct SendGetEquipsEvent_EquipsData;

class SaveBattleLogEvent : public ZVSnsEvent {
 public:
  SaveBattleLogEvent() { isCrucial = false; }
  bool setData();
  static bool SetBattleLog(JsonMap& map);
  static std::shared_ptr<JsonMap> NewSetBattleLog();

 protected:
  std::string api_name = "battle.saveBattleLog";
  DESCRIBED(SaveBattleLogEvent)
};

class EWarSaveBattleLogEvent : public SaveBattleLogEvent {
 public:
  EWarSaveBattleLogEvent() { api_name = "unionbattle.saveBattleLog"; }
  DESCRIBED(EWarSaveBattleLogEvent)
};

class GetBattleLogEvent : public ZVSnsEvent {
 public:
  void setData(const std::string& battleID);
  bool getData();  // false when the reply holds no record to play

  // Reads a reply, or the file of a championship, into the record of the current battle and into
  // the opponent.
  static bool FillBattleLogData(const JsonMap& reply);  // false without one
  static std::vector<std::shared_ptr<HeroData>> GetHeroDatas(const JsonList& list);
  static std::shared_ptr<HeroData> GetHeroDataByObjectID(
      const std::vector<std::shared_ptr<HeroData>>& heros, int objectID);
  static std::shared_ptr<SendGetEquipsEvent_EquipsData> BlessingDefData(const JsonMap& reply);
  static std::shared_ptr<SendGetEquipsEvent_EquipsData> BlessingAttData(const JsonMap& reply);

 private:
  static constexpr const char* api_name = "battle.getBattleLog";
  DESCRIBED(GetBattleLogEvent)
};
