// What a buff does to a unit, and which other buffs it ends.
#pragma once

#include "config/core/Rows.h"

namespace Conf {

// One that works once ends other buffs and is gone; the others stay on the unit.
enum class BuffStyleSk : int { None = 0, Once = 1, Loop = 2 };

struct BattleBuffConf {
  std::string buff_id;
  BuffStyleSk style = BuffStyleSk::None;
  int probability = 0;     // of ending the buffs below, in percent
  std::string oppo_buffs;  // buff ids
  // Above 0:
  int block_attack = 0;
  int block_skill = 0;
  int block_skill_cd = 0;  // the next skill comes no nearer
  int stealth = 0;
  std::string ename;  // its effect

  const std::vector<std::string>& OppoBuffs() const;
  bool IsOppoBuff(const std::string& bid) const;

 private:
  Parsed<std::vector<std::string>> mOppoBuffs;
  DESCRIBED(BattleBuffConf)
};

}  // namespace Conf
