// Requests that bring troops into the war house of another member, and take them out of the own
// one. The troops leave the home base when the server agrees.
#pragma once

#include "net/requests/ZVSnsEvent.h"

class MilitaryCamp;
namespace EWarData {
struct EWarArmy;
}

struct EWarSendSoldierEvent_SoldierData {
  int code = 0;
  std::string uid;
  std::vector<std::shared_ptr<EWarData::EWarArmy>> castle_soldiers;  // what has changed there
  DESCRIBED(EWarSendSoldierEvent_SoldierData)
};

class EWarSendSoldierEvent : public ZVSnsEvent {
 public:
  using SoldierData = EWarSendSoldierEvent_SoldierData;

  void SetSoldierArgs(const std::string& tgtUid, const std::shared_ptr<JsonMap>& army, int aid);
  const std::shared_ptr<SoldierData>& Data();
  int SoldierID() const { return mSoldierID; }
  Ref<MilitaryCamp> TargetMilitaryCamp() const { return mMilitaryCamp; }

  void OnReceived() override;

 private:
  static constexpr const char* api_name = "unionwar.sendSoldier";

  int mSoldierID = 203;
  Ref<MilitaryCamp> mMilitaryCamp;  // which they leave; none while all camps are one
  std::shared_ptr<SoldierData> mData;
  DESCRIBED(EWarSendSoldierEvent)
};

class EWarRemoveSoldierEvent : public ZVSnsEvent {
 public:
  void SetSoldierArgs(const std::shared_ptr<JsonMap>& army);
  std::shared_ptr<EWarSendSoldierEvent::SoldierData> Data();

 private:
  static constexpr const char* api_name = "unionwar.removeSoldier";
  DESCRIBED(EWarRemoveSoldierEvent)
};
