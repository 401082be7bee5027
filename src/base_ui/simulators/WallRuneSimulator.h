// Lets the runes on walls appear and fade again and again; in battles, once.
#pragma once

#include "base_ui/simulators/ASimulator.h"

class WallAnim;

namespace ZVTools {

// Constants of the game, in seconds. Those below 0.1 take the usual value.
struct WallRuneSimulator_AnimRuneConf {
  float WallRuneShowTime = 0;
  float WallRuneHideTime = 0;
  float WallRuneAttackedTime = 0;  // of the mark on a wall that was hit
  float WallRuneAnimAppearLength = 0;
  DESCRIBED(WallRuneSimulator_AnimRuneConf)
};

class WallRuneSimulator : public ASimulator {
 public:
  using AnimRuneConf = WallRuneSimulator_AnimRuneConf;

  enum class RuneState : int { None = 0, Show = 1, AnimDuration = 2, Hide = 3, Done = 4 };

  static constexpr float cCheckTime = 1;  // a state lasts at least so long
  static constexpr float cShowTime = 3, cHideTime = 10, cAttackedTime = 0.5f, cAnimTime = 1.5f;

  void Update() override;
  const std::shared_ptr<AnimRuneConf>& AnimConf();
  void ResetSimulator();
  void SetAnimOnce(bool bonce);
  void ClearSelectedWallRunes();

 private:
  static std::vector<Ref<WallAnim>> Walls();  // of those that can be attacked

  RuneState mState = RuneState::None;
  float mElapseTime = 0;
  bool mAnimOnce = false;
  std::shared_ptr<AnimRuneConf> mAnimCfg;
  DESCRIBED(WallRuneSimulator)
};

}  // namespace ZVTools
