/*
 * Declares the EmpireDataCache struct and the int-based enum FlagDataFilled.
 */
#pragma once

enum class FlagDataFilled : int {};

struct EmpireDataCache {
  DESCRIBED(EmpireDataCache)
};
