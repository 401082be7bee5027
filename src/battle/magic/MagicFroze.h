// Freezes, or slows down, what can attack around it: defenders and towers.
#pragma once

#include "battle/magic/QELMagic.h"

class AttackComponent;
class Defence;
class Material;
class Node;
struct ObjectData;
class QELAvatar;
namespace Conf {
struct MagFrozeConf;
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
  // What one target was like before.
  struct FrozeAtkCnf {
    std::vector<Ref<AttackComponent>> atks;
    Ref<QELAvatar> avatar;  // one of these, or neither
    Ref<Defence> bldDf;
    float moveSpeed = 0;
    float interval = 0;
    DESCRIBED(FrozeAtkCnf)
  };

  std::vector<Ref<Material>> materials;  // of the effect

  void onWake() override;
  void InitWithPredefinedData() override;
  using QELMagic::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void onStep() override;

 private:
  static const FrozeSettings& sFrozeSetting();  // read once

  void FrozeTargets();
  void UnfrozeTargets();

  float mInnerRange = 0, mOuterRange = 0;
  int mPerDamage = 0;
  Ref<Node> attackRanageBG;
  int mEffectTimesCount = 0;
  float mWaitSecond = 0, mWaitSecondCount = 0;
  bool mHasPlayedLightingPreSE = false;
  Vec3 mHitPos;
  float mStartHitTime = 0;  // seconds since the blast
  std::vector<FrozeAtkCnf> mAtkTargets;
  FrozeSk mState = FrozeSk::None;
  float mLastSeconds = 0;
  std::shared_ptr<Conf::MagFrozeConf> mFrozeCnf;
  std::shared_ptr<Conf::MagFrozeUpgradeConf> mFrozeUpCnf;
  Ref<Node> mGoCfx;
  DESCRIBED(MagicFroze)
};
