/*
 * Declares the item view, its operation enum and three interfaces for observers.
 */
#pragma once

#include "engine/object/Component.h"

enum class eOperationSk : int {};

// As the destructor is virtual, an observer deleted through this interface still runs its own.
struct ICellDropEvent {
  virtual ~ICellDropEvent() = default;
  DESCRIBED(ICellDropEvent)
};

struct IItemClickEvent {
  virtual ~IItemClickEvent() = default;
  DESCRIBED(IItemClickEvent)
};

struct IItemSwapEvent {
  virtual ~IItemSwapEvent() = default;
  DESCRIBED(IItemSwapEvent)
};

namespace QuvUI {

class ZVItemView : public Component {
 public:
  DESCRIBED(ZVItemView)
};

}  // namespace QuvUI
