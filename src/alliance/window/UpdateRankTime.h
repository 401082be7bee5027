// Lets a label count down to the next awards of a leaderboard.
#pragma once

#include "engine/object/Component.h"

class Label;

class UpdateRankTime : public Component {
 public:
  enum class RankType : int { EmpireRank = 0, PlayerRank = 1, CaesarRank = 2 };

  RankType rankType = RankType::EmpireRank;

  void onStart() override;
  void onFrame() override;

 private:
  Ref<Label> txtTime;  // beside it
  float time = 0;      // since it was drawn
  DESCRIBED(UpdateRankTime)
};
