// Buffs that take a unit out of the fight: charmed, or hidden in fog while it stays there.
#pragma once

#include "pets/buffs/BattleBuffData.h"

class Node;

namespace Conf {
struct PetSkillConf;
}  // namespace Conf

namespace QuvData {

struct CharmBuffData : BattleBuffData {
  void Enter() override;
  void Exit() override;
  Ref<Node> LoadBuffEffect() override;
  void SetSkillConf(const std::shared_ptr<Conf::PetSkillConf>& row);

  DESCRIBED(CharmBuffData)
};

struct StealthBuffData : BattleBuffData {
  void FixedUpdate() override;
  void Enter() override;
  void SetFogRange(float range) { mFogDist = range * range; }

 private:
  Vec3 mFogPos;
  float mFogDist = 0;  // squared
  DESCRIBED(StealthBuffData)
};

}  // namespace QuvData
