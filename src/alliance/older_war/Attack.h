// Requests of a battle in the older alliance war: its opponent, another one, and its stars.
#pragma once

#include "net/requests/CommonSnsEvent.h"

namespace EWarEvent {

class Attack : public CommonSnsEvent {
 public:
  Attack() : CommonSnsEvent("unionbattle.startBattle") {}
  void response(int code) override;
  DESCRIBED(Attack)
};

class ChangeOpponent : public CommonSnsEvent {
 public:
  ChangeOpponent() : CommonSnsEvent("unionbattle.changeOpponent") {}
  void response(int code) override;
  DESCRIBED(ChangeOpponent)
};

class ReportAttackResult : public CommonSnsEvent {
 public:
  explicit ReportAttackResult(int star);  // with the battle's factor
  void response(int code) override;       // brings the loot
  DESCRIBED(ReportAttackResult)
};

}  // namespace EWarEvent
