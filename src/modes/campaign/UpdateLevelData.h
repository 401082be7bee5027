// Stores the result of a challenge that comes with the program. The result screen waits for the
// reply, which brings the loot.
#pragma once

#include "net/requests/CommonSnsEvent.h"

struct LevelSaveData_Challenge;
namespace Inv {
struct Item;
}

namespace SinglePlayEvents {

class UpdateLevelData : public CommonSnsEvent {
 public:
  UpdateLevelData(int g, int f, int s, const std::shared_ptr<LevelSaveData_Challenge>& challenge);
  void response(int code) override;
  const std::vector<std::shared_ptr<Inv::Item>>& Loots() const { return mLoots; }

 private:
  void setRes();
  void StoreStars();

  int mStar = 0;
  std::vector<std::shared_ptr<Inv::Item>> mLoots;
  DESCRIBED(UpdateLevelData)
};

}  // namespace SinglePlayEvents
