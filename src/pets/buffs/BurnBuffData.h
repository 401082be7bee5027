// Buffs that hurt again and again: fire, and worry.
#pragma once

#include "pets/buffs/BattleBuffData.h"

class Node;

namespace Conf {
struct BlazeConf;
struct PetSkillConf;
struct WorryConf;
}  // namespace Conf

namespace QuvData {

struct WorryBuffData : BattleBuffData {
  void FixedUpdate() override;
  void SetSkillConf(const std::shared_ptr<Conf::PetSkillConf>& row);

 private:
  std::shared_ptr<Conf::WorryConf> mSkCfg;
  float mSkElapseTime = 0;
  DESCRIBED(WorryBuffData)
};

struct BurnBuffData : BattleBuffData {
  void FixedUpdate() override;
  void SetEffect(Node* effect) override;
  Ref<Node> LoadBuffEffect() override;
  void SetSkillConf(const std::shared_ptr<Conf::PetSkillConf>& row, int extraTicks);

 private:
  std::shared_ptr<Conf::BlazeConf> mSkCfg;
  int mAddTimes = 0;
  float mSkElapseTime = 0;
  int mCurSkCnt = 0;
  DESCRIBED(BurnBuffData)
};

}  // namespace QuvData
