// Keeps a unit from doing anything.
#pragma once

#include "pets/buffs/BattleBuffData.h"

class Node;

namespace Conf {
struct PetSkillConf;
}  // namespace Conf

namespace QuvData {

struct DizzyBuffData : BattleBuffData {
  void Enter() override;
  void Exit() override;
  Ref<Node> LoadBuffEffect() override;
  void SetSkillConf(const std::shared_ptr<Conf::PetSkillConf>& row);

 private:
  std::shared_ptr<Conf::PetSkillConf> mSkCfg;  // of a trample skill
  DESCRIBED(DizzyBuffData)
};

}  // namespace QuvData
