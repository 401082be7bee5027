/*
 * Declares ItemDataManager as a Component, with an event enum nested in it.
 */
#pragma once

#include "engine/object/Component.h"

class ItemDataManager : public Component {
 public:
  /* The enum is scoped, so a value does not turn into an int without a cast. */
  enum class cItemEvtName : int {};
  DESCRIBED(ItemDataManager)
};
