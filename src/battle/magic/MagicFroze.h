// Freezes, or slows down, what can attack around it: defenders and towers.
#pragma once

#include "battle/magic/QELMagic.h"

class Material;
class Node;
struct ObjectData;
namespace Conf {
struct MagFrozeUpgradeConf;
}  // namespace Conf

// Gameplay settings.
struct MagicFroze_FrozeSettings {
  int IsArmyFroze = 0;  // above 0: units stand still as well
  DESCRIBED(MagicFroze_FrozeSettings)
};

class MagicFroze : public QELMagic {
 public:
  enum class FrozeSk : int { None = 0, Falling = 1, Blast = 2, Done = 3 };
  using FrozeSettings = MagicFroze_FrozeSettings;

  std::vector<Ref<Material>> materials;  // of the effect

  void InitWithPredefinedData() override;
  using QELMagic::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void onStep() override;
  void onDestroy() override;

 private:
  static const FrozeSettings& sFrozeSetting();  // read once

  void FrozeTargets();
  void UnfrozeTargets();

  float mWaitSecondCount = 0;  // since it began to fall
  Vec3 mHitPos;
  float mStartHitTime = 0;  // seconds since the blast
  std::vector<Ref<QELObject>> mAtkTargets;
  FrozeSk mState = FrozeSk::None;
  float mLastSeconds = 0;
  std::shared_ptr<Conf::MagFrozeUpgradeConf> mFrozeUpCnf;
  Ref<Node> mGoCfx;
  DESCRIBED(MagicFroze)
};
