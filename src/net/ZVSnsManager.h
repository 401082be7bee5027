/*
 * Declares ZVListener and ZVSnsManager, two types without a common base.
 */
#pragma once

struct ZVListener {
  DESCRIBED(ZVListener)
};

struct ZVSnsManager {
  DESCRIBED(ZVSnsManager)
};
