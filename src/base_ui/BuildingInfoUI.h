/*
 * Declares the building window on top of QuvUIBase, with its InfoMode.
 */
#pragma once

#include "ui/QuvUIBase.h"

enum class InfoMode : int {};

class BuildingInfoUI : public QuvUIBase {
 public:
  DESCRIBED(BuildingInfoUI)
};
