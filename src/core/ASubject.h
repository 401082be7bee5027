/*
 * Declares two reflected bases whose virtual destructors allow deletion through a base pointer.
 */
#pragma once

namespace Gof {

struct ASubject {
  struct ObserverRef {
    DESCRIBED(ObserverRef)
  };
  virtual ~ASubject() = default;
  DESCRIBED(ASubject)
};

struct IObserver {
  virtual ~IObserver() = default;
  DESCRIBED(IObserver)
};

}  // namespace Gof
