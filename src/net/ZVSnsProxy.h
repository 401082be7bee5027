/*
 * Declares the ZVSnsProxy component and its helper types.
 */
#pragma once

#include "engine/object/Component.h"

/* Declared ahead because the alias inside ZVSnsProxy names this type before its definition below. */
struct ZVSnsProxy_ISnsDestroy;

class ZVSnsProxy : public Component {
 public:
  using ISnsDestroy = ZVSnsProxy_ISnsDestroy;
  struct SnsObserver {
    DESCRIBED(SnsObserver)
  };
  struct SnsReceived {
    DESCRIBED(SnsReceived)
  };
  struct TypeParser {
    DESCRIBED(TypeParser)
  };
  DESCRIBED(ZVSnsProxy)
};

struct ZVSnsProxy_ISnsDestroy {
  virtual ~ZVSnsProxy_ISnsDestroy() = default;
  DESCRIBED(ZVSnsProxy_ISnsDestroy)
};
