// Raises the level of the player's alliance. The alliance client and its window follow from the
// reply.
#pragma once

#include "game/player/ServerResData.h"
#include "net/requests/CommonSnsEvent.h"

namespace EmpireEvents {

struct Levelup_LevelUpData {
  int code = 0;
  int star = 0;
  std::shared_ptr<ServerResData> svRes;
  DESCRIBED(Levelup_LevelUpData)
};

class Levelup : public CommonSnsEvent {
 public:
  using LevelUpData = Levelup_LevelUpData;

  explicit Levelup(int level = 0);  // the present one
  void response(int code) override;

 private:
  std::shared_ptr<LevelUpData> mDcData;
  DESCRIBED(Levelup)
};

}  // namespace EmpireEvents
