#pragma once

#include "engine/object/Component.h"
#include "tutorial/TutClickMessagerSender.h"

class TutRoot : public Component, public ITutMessageHandler {
 public:
  DESCRIBED(TutRoot)
};
