// Heals one unit tick by tick.
#pragma once

#include "pets/buffs/BattleBuffData.h"

namespace Conf {
struct KissOfBlessConf;
struct PetSkillConf;
}  // namespace Conf

namespace QuvData {

struct KissBuffData : BattleBuffData {
  void Enter() override;
  void FixedUpdate() override;
  void SetSkillConf(const std::shared_ptr<Conf::PetSkillConf>& row);

 private:
  std::shared_ptr<Conf::KissOfBlessConf> mSkCfg;
  float mSkElapseTime = 0;
  int mCurSkCnt = 0;
  DESCRIBED(KissBuffData)
};

}  // namespace QuvData
