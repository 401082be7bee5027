/*
 * Declares a component with a nested int-based enum for the kind of rank.
 */
#pragma once

#include "engine/object/Component.h"

class UpdateRankTime : public Component {
 public:
  enum class RankType : int {};
  DESCRIBED(UpdateRankTime)
};
