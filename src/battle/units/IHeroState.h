#pragma once

namespace Gof {

struct IHeroState {
  virtual ~IHeroState() = default;
  DESCRIBED(IHeroState)
};

}  // namespace Gof

namespace ZVTools {

struct BattleHeroState : Gof::IHeroState {
  DESCRIBED(BattleHeroState)
};

struct IdleHeroState : Gof::IHeroState {
  enum class IdleSk : int {};
  DESCRIBED(IdleHeroState)
};

}  // namespace ZVTools
