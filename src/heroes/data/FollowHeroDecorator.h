#pragma once

namespace QuvData {

struct FollowHeroDecorator {
  DESCRIBED(FollowHeroDecorator)
};

}  // namespace QuvData
