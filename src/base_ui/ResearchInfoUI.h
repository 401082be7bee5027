/*
 * Declares ResearchInfoUI as a Component of its own, separate from BuildingInfoUI.
 */
#pragma once

#include "engine/object/Component.h"

class ResearchInfoUI : public Component {
 public:
  DESCRIBED(ResearchInfoUI)
};
