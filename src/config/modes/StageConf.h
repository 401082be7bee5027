#pragma once

namespace Conf {

enum class DungeonSK : int { None = 0, Single = 1, Empire = 2, Skin = 3 };

struct ChallengeConf {
  DESCRIBED(ChallengeConf)
};

struct StageConf {
  DESCRIBED(StageConf)
};

}  // namespace Conf
