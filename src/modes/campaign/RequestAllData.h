// Requests of the challenges against the computer: the player's progress, energy, and the base of a
// challenge.
#pragma once

#include "net/requests/CommonSnsEvent.h"

struct SinglePlayData;
namespace Conf {
struct ChallengeMapData;
}

namespace SinglePlayEvents {

class RequestAllData : public CommonSnsEvent {
 public:
  RequestAllData() : CommonSnsEvent("api.getSinglePlayData") {}
  void response(int code) override;

  // The record that holds from now on: the old one, if there is one, with the reply in it.
  static std::shared_ptr<SinglePlayData> ParseSinglePlayData(
      const std::shared_ptr<SinglePlayData>& oldDt, const std::shared_ptr<JsonMap>& rcHs);
  static void SetSinglePlayResponsed(const std::shared_ptr<JsonMap>& rcHs);
  DESCRIBED(RequestAllData)
};

// Before each battle.
class RequestEnergyData : public CommonSnsEvent {
 public:
  RequestEnergyData() : CommonSnsEvent("api.getSingleWorldData") {}
  void response(int code) override;
  DESCRIBED(RequestEnergyData)
};

class PurchaseEnergyData : public CommonSnsEvent {
 public:
  PurchaseEnergyData() : CommonSnsEvent("api.buyEnergy") {}
  void response(int code) override;
  DESCRIBED(PurchaseEnergyData)
};

class GetSingleMapEvents : public ZVSnsEvent {
 public:
  void SetData(const std::string& challengeId);
  std::shared_ptr<Conf::ChallengeMapData> Data();

 private:
  static constexpr const char* api_name = "single.getSingleMapData";
  DESCRIBED(GetSingleMapEvents)
};

}  // namespace SinglePlayEvents
