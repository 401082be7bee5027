#pragma once

namespace QuvData {

enum class EmFollowKey : int { None = 0, Master = 1, Follow = 2 };

struct FollowHeroData {
  DESCRIBED(FollowHeroData)
};

struct IFindFollowHero {
  virtual ~IFindFollowHero() = default;
  DESCRIBED(IFindFollowHero)
};

struct PlayerDataExtra : IFindFollowHero {
  DESCRIBED(PlayerDataExtra)
};

}  // namespace QuvData
