#include "config/pets/BattleBuffConf.h"

namespace Conf {

DESCRIBE_ENUM(BuffStyleSk) { MEMBERS(None, Once, Loop); }

DESCRIBE(BattleBuffConf) {
  FIELDS(buff_id, style, probability, oppo_buffs, block_attack, block_skill, block_skill_cd,
         stealth, ename);
}

const std::vector<std::string>& BattleBuffConf::OppoBuffs() const { NOT_BUILT(); }

bool BattleBuffConf::IsOppoBuff(const std::string& /*bid*/) const { NOT_BUILT(); }

}  // namespace Conf
