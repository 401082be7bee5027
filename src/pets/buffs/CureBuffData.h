// Buffs that heal those around.
#pragma once

#include "pets/buffs/BattleBuffData.h"

namespace Conf {
struct CureOfRainConf;
struct PetSkillConf;
struct TwinSnakeCureConf;
}  // namespace Conf

namespace QuvData {

struct CureBuffData : BattleBuffData {
  void FixedUpdate() override;
  void Enter() override;
  void Exit() override;
  void SetSkillConf(const std::shared_ptr<Conf::PetSkillConf>& row);

 private:
  void ClearDisplays(const std::vector<Ref<QELObject>>& except);

  std::shared_ptr<Conf::TwinSnakeCureConf> mSkCfg;
  float mSkElapseTime = 0;
  int mCurSkCnt = 0;
  std::string displayId;
  Vec3 mStartPos;
  DESCRIBED(CureBuffData)
};

struct CureOfRainBuffData : BattleBuffData {
  void FixedUpdate() override;
  void Enter() override;
  void SetSkillConf(const std::shared_ptr<Conf::CureOfRainConf>& row);  // after sender

 private:
  Vec3 mStartPos;
  float mCureElapse = 0;
  int mCurSkCnt = 0;
  std::shared_ptr<Conf::CureOfRainConf> mSkCfg;
  DESCRIBED(CureOfRainBuffData)
};

}  // namespace QuvData
