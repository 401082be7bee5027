// A fog: friends in it are hidden, enemies in it lose whom they were after.
#pragma once

#include "pets/buffs/BattleBuffData.h"

class Node;
class QELObject;

namespace Conf {
struct ForgetFogConf;
struct PetSkillConf;
}  // namespace Conf

namespace QuvData {

struct LockBuffData;

struct ForgetFogBuffData : BattleBuffData {
  void Enter() override;
  void FixedUpdate() override;
  void SetSkillConf(const std::shared_ptr<Conf::PetSkillConf>& row);
  void AddStealthBufs();
  void AddLockBuffs();
  void ClearFriendBuffs();
  std::shared_ptr<LockBuffData> NewLockBuffData(QELObject* target);

 private:
  std::shared_ptr<Conf::ForgetFogConf> mSkCfg;
  Vec3 mStartPos;
  DESCRIBED(ForgetFogBuffData)
};

struct LockBuffData : BattleBuffData {
  void Enter() override;
  void FixedUpdate() override;
  Ref<Node> LoadBuffEffect() override;
  void SetFogRange(float range) { mFogDist = range * range; }

 private:
  Vec3 mFogPos;
  float mFogDist = 0;  // squared
  DESCRIBED(LockBuffData)
};

}  // namespace QuvData
