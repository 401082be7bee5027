// Requests for the player's missions and for the rewards of one.
#pragma once

#include "net/requests/ZVSnsEvent.h"

struct ServerResData;
namespace Inv {
struct Item;
}

namespace QelTut {

struct QelMissionData;
struct QelTutorialData;

// Whoever asks for them, the answer goes to QelTutorialManager.
class QelGetTutorialDataEvent : public ZVSnsEvent {
 public:
  void OnReceived() override;
  std::shared_ptr<QelTutorialData> Data();

 private:
  static constexpr const char* api_name = "tut.gettutorialdata";
  DESCRIBED(QelGetTutorialDataEvent)
};

class QelPickMissionEvent : public ZVSnsEvent {
 public:
  struct ServerMissionData {
    int code = 0;
    std::shared_ptr<QelMissionData> mission;  // as the backend has it
    std::shared_ptr<ServerResData> res;       // the player's after the claim
    std::vector<std::shared_ptr<Inv::Item>> items;
    DESCRIBED(ServerMissionData)
  };

  void SetData(const std::string& mid);
  std::shared_ptr<ServerMissionData> Data();

 private:
  static constexpr const char* api_name = "mission.pickNewMission";
  DESCRIBED(QelPickMissionEvent)
};

}  // namespace QelTut
