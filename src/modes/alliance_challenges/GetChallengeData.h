// Requests of the alliance challenges: how many the player has made and the alliance has been
// given, more of them for gems, and the result of one that comes with the program.
#pragma once

#include "net/requests/CommonSnsEvent.h"

struct LevelSaveData_Challenge;
namespace Inv {
struct Item;
}

namespace EmpireChallengeEvents {

class GetChallengeData : public CommonSnsEvent {
 public:
  // With a check the battle that waits begins, if the server allows it.
  explicit GetChallengeData(bool check = false)
      : CommonSnsEvent("union.getUserChallenge"), mCheck(check) {}
  void response(int code) override;
  static void SetChallengeResponse(bool bCheck, int code, const std::shared_ptr<JsonMap>& rcHs);

 private:
  bool mCheck;
  DESCRIBED(GetChallengeData)
};

class PurchaseChallenge : public CommonSnsEvent {
 public:
  explicit PurchaseChallenge(int outgo);  // its price
  void response(int code) override;

 private:
  int mOutgo;
  DESCRIBED(PurchaseChallenge)
};

class UpdateResult : public CommonSnsEvent {
 public:
  UpdateResult(int g, int f, int d, int s,
               const std::shared_ptr<LevelSaveData_Challenge>& challenge);
  void response(int code) override;
  const std::vector<std::shared_ptr<Inv::Item>>& Loots() const { return mLoots; }

 private:
  std::vector<std::shared_ptr<Inv::Item>> mLoots;
  DESCRIBED(UpdateResult)
};

}  // namespace EmpireChallengeEvents
