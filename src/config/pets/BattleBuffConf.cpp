/*
 * Splits the ids of the buffs that a buff can end into words and tests whether a given id is among
 * them.
 */
#include "config/pets/BattleBuffConf.h"

namespace Conf {

DESCRIBE_ENUM(BuffStyleSk) { MEMBERS(None, Once, Loop); }

DESCRIBE(BattleBuffConf) {
  FIELDS(buff_id, style, probability, oppo_buffs, block_attack, block_skill, block_skill_cd,
         stealth, ename);
}

const std::vector<std::string>& BattleBuffConf::OppoBuffs() const {
  return mOppoBuffs.get([this] { return wordsOf(oppo_buffs); });
}

bool BattleBuffConf::IsOppoBuff(const std::string& bid) const {
  return std::ranges::count(OppoBuffs(), bid) > 0;
}

}  // namespace Conf
