// Ghosts that drain a unit tick by tick.
#pragma once

#include "pets/buffs/BattleBuffData.h"

class Node;

namespace Conf {
struct PetSkillConf;
}  // namespace Conf

namespace QuvData {

struct GhostStormBuffData : BattleBuffData {
  void Enter() override;
  void Exit() override;
  void FixedUpdate() override;
  void SetEffect(Node* effect) override;
  Ref<Node> LoadBuffEffect() override;
  void SetSkillConf(const std::shared_ptr<Conf::PetSkillConf>& row);

 private:
  std::shared_ptr<Conf::PetSkillConf> mSkCfg;  // of either ghost storm
  float mSkElapseTime = 0;
  int mCurSkCnt = 0;
  DESCRIBED(GhostStormBuffData)
};

}  // namespace QuvData
