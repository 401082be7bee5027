// Requests of the mimic war.
#pragma once

#include "net/requests/ZVSnsEvent.h"

namespace MimicWar {

// Declares one class per server call, each with its api_name and a Data method that gives the
// reply as a typed record. Calls that need arguments also have a SetData, to be used before
// sending. Records are only declared ahead here, so whoever looks into one must include its own
// header.
struct MimicAvatar;
struct MimicReadyData;
struct MimicSummaryData;
struct MimicWarData;

class MimicGetPlayerStatusEvent : public ZVSnsEvent {
 public:
  const std::shared_ptr<MimicSummaryData>& Data();  // with the whole reply in it

 private:
  static constexpr const char* api_name = "herobattle.getplayerstatus";

  // Empty until the first call of Data, then kept as long as the request lives; Data hands out a
  // reference to this very pointer.
  std::shared_ptr<MimicSummaryData> mData;
  DESCRIBED(MimicGetPlayerStatusEvent)
};

class MimicSearchOpponentEvent : public ZVSnsEvent {
 public:
  // Sends the heroes chosen for the attack along with the search.
  void SetData(const std::vector<std::shared_ptr<MimicAvatar>>& attack_hero_list);
  const std::shared_ptr<MimicSummaryData>& Data();

 private:
  static constexpr const char* api_name = "herobattle.changeOpponent";

  std::shared_ptr<MimicSummaryData> mData;
  DESCRIBED(MimicSearchOpponentEvent)
};

class MimicLockOpponentEvent : public ZVSnsEvent {
 public:
  const std::shared_ptr<MimicSummaryData>& Data();

 private:
  static constexpr const char* api_name = "herobattle.lockOpponent";

  std::shared_ptr<MimicSummaryData> mData;
  DESCRIBED(MimicLockOpponentEvent)
};

class MimicChangeBufEvent : public ZVSnsEvent {
 public:
  const std::shared_ptr<MimicSummaryData>& Data();

 private:
  static constexpr const char* api_name = "herobattle.changeBuffer";

  std::shared_ptr<MimicSummaryData> mData;
  DESCRIBED(MimicChangeBufEvent)
};

class MimicBuyChallengeEvent : public ZVSnsEvent {
 public:
  const std::shared_ptr<MimicSummaryData>& Data();

 private:
  static constexpr const char* api_name = "herobattle.buyChallenge";

  std::shared_ptr<MimicSummaryData> mData;
  DESCRIBED(MimicBuyChallengeEvent)
};

class StartMimicWarEvent : public ZVSnsEvent {
 public:
  void SetData(const std::vector<std::shared_ptr<MimicAvatar>>& attack_hero_list);
  // Returned by value because nothing is kept here: two calls give two records.
  std::shared_ptr<MimicReadyData> Data();

 private:
  static constexpr const char* api_name = "herobattle.startbattle";
  DESCRIBED(StartMimicWarEvent)
};

class GetMimicWarLogEvent : public ZVSnsEvent {
 public:
  void SetData(const std::string& battle_id);
  // Holds the error code too, so check that before playing the log.
  std::shared_ptr<MimicWarData> Data();

 private:
  static constexpr const char* api_name = "herobattle.getBattleLog";
  DESCRIBED(GetMimicWarLogEvent)
};

}  // namespace MimicWar
