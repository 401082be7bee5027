/*
 * Declares the item for a ranked player, built on ZVTools::ScrollItem instead of directly on
 * Component.
 */
#pragma once

#include "ui/ScrollItem.h"

class UpwardPlayerRankUI : public ZVTools::ScrollItem {
 public:
  DESCRIBED(UpwardPlayerRankUI)
};
