#pragma once

#include "engine/object/Component.h"

class FeedBackInfo : public Component {
 public:
  DESCRIBED(FeedBackInfo)
};

class FeedBackUI : public Component {
 public:
  DESCRIBED(FeedBackUI)
};
