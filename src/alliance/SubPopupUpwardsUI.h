/*
 * Declares the ladder popup and its int-backed DataState type.
 */
#pragma once

#include "engine/object/Component.h"

class SubPopupUpwardsUI : public Component {
 public:
  enum class DataState : int {};
  DESCRIBED(SubPopupUpwardsUI)
};
