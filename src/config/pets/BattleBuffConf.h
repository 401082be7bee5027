#pragma once

namespace Conf {

enum class BuffStyleSk : int { None = 0, Once = 1, Loop = 2 };

struct BattleBuffConf {
  DESCRIBED(BattleBuffConf)
};

}  // namespace Conf
