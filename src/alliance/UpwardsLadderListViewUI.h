/*
 * Declares the ladder list with its nested row record, the component for one row and the detail
 * view, each derived directly from Component.
 */
#pragma once

#include "engine/object/Component.h"

class LadderViewUI : public Component {
 public:
  DESCRIBED(LadderViewUI)
};

class UpwardsDetailUI : public Component {
 public:
  DESCRIBED(UpwardsDetailUI)
};

class UpwardsLadderListViewUI : public Component {
 public:
  struct LadderRefData {
    DESCRIBED(LadderRefData)
  };
  DESCRIBED(UpwardsLadderListViewUI)
};
