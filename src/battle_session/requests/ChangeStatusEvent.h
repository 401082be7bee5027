// Tells the server that a player is attacked, shielded, online or away.
#pragma once

#include "net/requests/ZVSnsEvent.h"

namespace QuvData {
struct ServerHeroSoulData;
}

enum UserStatus : int { US_Online = 0, US_Offline = 1, US_Shield = 2, US_OnAttack = 3 };

class ChangeStatusEvent : public ZVSnsEvent {
 public:
  void setData(UserStatus status, bool isPlayer, bool isWorldBattle);
  std::shared_ptr<QuvData::ServerHeroSoulData> HeroSoulData();  // what the reply brings
  void SyncHeroSoulStatus();

 protected:
  std::string api_name = "battle.endBattle";
  DESCRIBED(ChangeStatusEvent)
};

class EWarChangeStatusEvent : public ChangeStatusEvent {
 public:
  EWarChangeStatusEvent() { api_name = "unionbattle.endBattle"; }
  DESCRIBED(EWarChangeStatusEvent)
};

class ChangeShieldEvent : public ZVSnsEvent {
 public:
  void setData(bool isPlayer, int timestamp);  // server time at which it ends

 private:
  static constexpr const char* api_name = "api.changeShield";
  DESCRIBED(ChangeShieldEvent)
};
