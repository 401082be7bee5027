// The blessings that a player's heroes, troops and buildings wear. Battles, championships and the
// maps of the alliance war carry them in the same form.
#pragma once

#include "net/requests/ZVSnsEvent.h"

struct BlessingItemData;

struct SendGetEquipsEvent_EquipsData {
  int code = 0;
  std::vector<std::shared_ptr<BlessingItemData>> equip;  // by heroes
  std::vector<std::shared_ptr<BlessingItemData>> army;
  std::vector<std::shared_ptr<BlessingItemData>> build;
  DESCRIBED(SendGetEquipsEvent_EquipsData)
};

class SendGetEquipsEvent : public ZVSnsEvent {
 public:
  using EquipsData = SendGetEquipsEvent_EquipsData;

  std::shared_ptr<EquipsData> Data();

 private:
  static constexpr const char* api_name = "Blessing.getEquips";
  DESCRIBED(SendGetEquipsEvent)
};
