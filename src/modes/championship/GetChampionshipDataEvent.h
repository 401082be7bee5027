// Requests of the championships: the bracket, an opponent's base, the attack, more attacks, and the
// layout of the player's own championship base.
#pragma once

#include "net/requests/ZVSnsEvent.h"

struct GetHomeMapSettingEvent_MapData;

namespace Championship {

// Named only: a shared_ptr can be declared for an incomplete type, while code that reads a record
// needs its header.
struct ChampionBattleData;
struct ChampionBuyData;
struct ChampionshipScoreBoardData;
struct PetQualifierScoreBoardData;

// Needs no setter before it is sent; players, positions and the season come back in one record.
class GetChampionshipDataEvent : public ZVSnsEvent {
 public:
  std::shared_ptr<ChampionshipScoreBoardData> Data();

 private:
  static constexpr const char* api_name = "championship.getPlayerScoreBoard";
  DESCRIBED(GetChampionshipDataEvent)
};

// Fetches a base to look at. Its record is that of an attack, so both can fill in the opponent
// with the same code.
class ChampionshipGetMapEvent : public ZVSnsEvent {
 public:
  void SetTargetUid(const std::string& uid);
  std::shared_ptr<ChampionBattleData> Data();

 private:
  static constexpr const char* api_name = "map.getChampionMap";
  DESCRIBED(ChampionshipGetMapEvent)
};

// Starts an attack; the reply carries the base and the battle_id under which the battle is run.
class ChampionshipChallengeEvent : public ZVSnsEvent {
 public:
  void SetChallengeUid(const std::string& keys);  // wanted of the opponent, with commas between
  std::shared_ptr<ChampionBattleData> Data();

 private:
  static constexpr const char* api_name = "championship.start";
  DESCRIBED(ChampionshipChallengeEvent)
};

// Sends no price or count; the code in the reply tells whether the purchase went through.
class ChampionshipBuyChallengeEvent : public ZVSnsEvent {
 public:
  std::shared_ptr<ChampionBuyData> Data();

 private:
  static constexpr const char* api_name = "championship.buyChallenge";
  DESCRIBED(ChampionshipBuyChallengeEvent)
};

// Has the same record as the purchase of players, so ChampionshipManager handles both in one
// method.
class ChampionshipBuyPetChallengeEvent : public ZVSnsEvent {
 public:
  std::shared_ptr<ChampionBuyData> Data();

 private:
  static constexpr const char* api_name = "petchampion.buyChallenge";
  DESCRIBED(ChampionshipBuyPetChallengeEvent)
};

// Derived, so that the cast to the base in PetChampionManager::OnBuyReceived accepts it too.
class CrossChampionBuyPetChallengeEvent : public ChampionshipBuyPetChallengeEvent {
  static constexpr const char* api_name = "petchampion.buyChallenge";
  DESCRIBED(CrossChampionBuyPetChallengeEvent)
};

class GetPetQualifierLeaderBoardEvent : public ZVSnsEvent {
 public:
  std::shared_ptr<PetQualifierScoreBoardData> Data();

 private:
  static constexpr const char* api_name = "petchampion.getQualifierLeaderBoard";
  DESCRIBED(GetPetQualifierLeaderBoardEvent)
};

// Derived for the same reason: OnScoreReceived casts to the base.
class GetPetCrossQualifierLeaderBoardEvent : public GetPetQualifierLeaderBoardEvent {
  static constexpr const char* api_name = "petchampion.getQualifierLeaderBoard";
  DESCRIBED(GetPetCrossQualifierLeaderBoardEvent)
};

class GetChampionshipMapSettingEvent : public ZVSnsEvent {
 public:
  void SetData(const std::string& uid);
  const std::shared_ptr<GetHomeMapSettingEvent_MapData>& ServerMapData();

 private:
  static constexpr const char* api_name = "map.getChampionMapSetting";

  // Filled from the reply by ServerMapData, which hands out a reference to it.
  std::shared_ptr<GetHomeMapSettingEvent_MapData> mMapDt;
  DESCRIBED(GetChampionshipMapSettingEvent)
};

class SaveChampionshipMapSettingEvent : public ZVSnsEvent {
 public:
  void SetData(const std::string& uid, const JsonList& map);

 private:
  static constexpr const char* api_name = "map.saveChampionMapSetting";
  DESCRIBED(SaveChampionshipMapSettingEvent)
};

// For a layout that is to be used at once; the plain save above leaves that step out.
class SaveAndApplyChampionshipMapSettingEvent : public ZVSnsEvent {
 public:
  void SetData(const std::string& uid, const JsonList& map);

 private:
  static constexpr const char* api_name = "map.saveAndApplyChampionMapSetting";
  DESCRIBED(SaveAndApplyChampionshipMapSettingEvent)
};

}  // namespace Championship
