/*
 * Declares two collector classes, both derived directly from ResourceCollector.
 */
#pragma once

#include "base/ResourceCollector.h"

class Farm : public ResourceCollector {
 public:
  DESCRIBED(Farm)
};

class GoldMine : public ResourceCollector {
 public:
  DESCRIBED(GoldMine)
};
