// All that the login reads of the player, in one request. Each part of the reply belongs to another
// manager; one that is missing is none.
#pragma once

#include "net/requests/ZVSnsEvent.h"

struct LadderConfgData;
struct SendGetEquipsEvent_EquipsData;
struct SendGetProfileEvent_GetProfileData;
namespace Conf {
struct AccelerateData;
}
namespace QelTut {
struct QelTutorialData;
struct UnionHelpStatusData;
}  // namespace QelTut
namespace QuvData {
struct IntegratedTrainingData;
struct TombstoneData;
}  // namespace QuvData

class NewLoginCmdCallsEvent : public ZVSnsEvent {
 public:
  void SetCmdCallsData();

  std::shared_ptr<JsonMap> GetDataByKey(const std::string& key);
  std::shared_ptr<JsonMap> GetItems();
  std::shared_ptr<JsonMap> GetRoleVar();
  std::shared_ptr<JsonMap> GetAchievements();
  std::shared_ptr<JsonMap> GetMissions();
  std::shared_ptr<JsonMap> GetShops();
  std::shared_ptr<JsonMap> GetSinglePlayData();
  std::shared_ptr<JsonMap> GetPetSinglePlayData();
  std::shared_ptr<JsonMap> GetUserChallenge();
  std::vector<std::shared_ptr<Conf::AccelerateData>> GetAccBuildings();
  std::shared_ptr<LadderConfgData> GetUpwardConfig();
  std::shared_ptr<QuvData::IntegratedTrainingData> GetTrainingData();
  std::shared_ptr<SendGetEquipsEvent_EquipsData> GetEquips();
  std::shared_ptr<SendGetProfileEvent_GetProfileData> GetProfile();
  std::shared_ptr<QelTut::QelTutorialData> TutorialData();  // an empty one when it is missing
  std::shared_ptr<QelTut::UnionHelpStatusData> HelpData();
  std::shared_ptr<QuvData::TombstoneData> Tombstone();

 private:
  static constexpr const char* api_name = "api.loginCmdCalls";
  DESCRIBED(NewLoginCmdCallsEvent)
};
