#pragma once

namespace Conf {

struct ChallengeMapData {
  DESCRIBED(ChallengeMapData)
};

}  // namespace Conf
