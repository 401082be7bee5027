#pragma once

namespace QuvData {

struct HeroFollowCmd {
  DESCRIBED(HeroFollowCmd)
};

}  // namespace QuvData
