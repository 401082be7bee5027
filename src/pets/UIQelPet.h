/*
 * Declares the battle pet class, which is an Army unit and implements two observer interfaces.
 */
#pragma once

#include "battle/units/Army.h"
#include "core/ASubject.h"
#include "core/QelObserverProxy.h"

namespace QelPet {

// With three public bases, a pet pointer converts to any of them, but the converted addresses may
// differ. Going back from an observer pointer needs a proper cast, not a reinterpretation of the
// address.
class UIQelPet : public Army, public Gof::IQelObserver, public Gof::IObserver {
 public:
  struct MatRenderRef {
    DESCRIBED(MatRenderRef)
  };
  DESCRIBED(UIQelPet)
};

}  // namespace QelPet
