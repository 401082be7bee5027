// Requests of the older alliance war outside its battles. Their replies fill its record, and
// through it the attack menu's card and the war's window.
#pragma once

#include "net/requests/CommonSnsEvent.h"

class EmpireWarChoiceCardUI;

namespace EWarEvent {

class RequestBaseStatus : public CommonSnsEvent {
 public:
  explicit RequestBaseStatus(EmpireWarChoiceCardUI* handler);
  void response(int code) override;

 private:
  Ref<EmpireWarChoiceCardUI> mHandler;
  DESCRIBED(RequestBaseStatus)
};

class RequestChallengeEmpireList : public CommonSnsEvent {
 public:
  RequestChallengeEmpireList() : CommonSnsEvent("unionbattle.searchUnions") {}
  void response(int code) override;
  DESCRIBED(RequestChallengeEmpireList)
};

class StartWar : public CommonSnsEvent {
 public:
  explicit StartWar(const std::string& uid);  // against that alliance
  void response(int code) override;

 private:
  std::string mUid;
  DESCRIBED(StartWar)
};

class RequestDetailStatus : public CommonSnsEvent {
 public:
  RequestDetailStatus() : CommonSnsEvent("unionbattle.getUnionBattleInfo") {}
  void response(int code) override;
  DESCRIBED(RequestDetailStatus)
};

// One more attack for a member.
class BuyAttackChance : public CommonSnsEvent {
 public:
  BuyAttackChance(const std::string& uid, int price);  // as the player was told
  void response(int code) override;

 private:
  std::string mUid;
  DESCRIBED(BuyAttackChance)
};

}  // namespace EWarEvent
