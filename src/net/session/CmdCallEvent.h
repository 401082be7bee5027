// Uploads what has changed in the player's state since the last time, with the action log that
// explains it.
#pragma once

#include "net/requests/ZVSnsEvent.h"

namespace QuvData {
struct ServerHeroSoulData;
}

class CmdCallEvent : public ZVSnsEvent {
 public:
  // The gameplay setting that has the base checked for buildings on top of each other.
  static constexpr const char* cOverlapKey = "HasOverlapVerify";

  // Takes the changes and clears their marks; false when there is nothing to send.
  bool setData();
  bool setDataDurTutorial();  // only the step of the tutorial
  bool setCastleData();       // only the troops of the alliance castle
  bool AddMissionFields();
  // Checks the reply; true when it confirms that gems were spent.
  bool getData();
  std::shared_ptr<QuvData::ServerHeroSoulData> HeroSoulData();

  void CheckGems() { mChecksGems = true; }  // its reply confirms that gems were spent

 private:
  int gemsSpent();

  bool mChecksGems = false;

  static constexpr const char* api_name = "api.cmdsCall";
  DESCRIBED(CmdCallEvent)
};

// The same for a base that developers prepare as an opponent.
class NpcCmdCallEvent : public ZVSnsEvent {
 public:
  bool setData();

 private:
  static constexpr const char* api_name = "api.cmdsCall";
  DESCRIBED(NpcCmdCallEvent)
};
