#pragma once

#include "engine/object/Component.h"

struct ITutMessageHandler {
  virtual ~ITutMessageHandler() = default;
  DESCRIBED(ITutMessageHandler)
};

class TutClickMessagerSender : public Component {
 public:
  DESCRIBED(TutClickMessagerSender)
};
