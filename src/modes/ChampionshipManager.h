/*
 * Declares a polymorphic base that can be deleted through its virtual destructor.
 */
#pragma once

namespace Championship {

struct ChampionshipManager {
  virtual ~ChampionshipManager() = default;
  DESCRIBED(ChampionshipManager)
};

}  // namespace Championship
