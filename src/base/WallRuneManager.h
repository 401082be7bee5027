/*
 * Declares the observer interface and the manager, which is a singleton.
 */
#pragma once

#include "core/Singleton.h"

namespace QuvData {

struct IDefenseProductiveObserver {
  // Virtual, so that deleting an observer through this interface also runs the destructor of its
  // real class.
  virtual ~IDefenseProductiveObserver() = default;
  // Pure virtual: a class that leaves it out stays abstract and cannot be created.
  virtual void OnDefenseProductiveChanged() = 0;
  DESCRIBED(IDefenseProductiveObserver)
};

// The type passes itself as template argument, which gives it a Singleton base separate from that
// of other managers.
struct WallRuneManager : Gof::Singleton<WallRuneManager> {
  DESCRIBED(WallRuneManager)
};

}  // namespace QuvData
