#pragma once

#include "engine/object/Component.h"

struct IRecAchMessageHandler {
  virtual ~IRecAchMessageHandler() = default;
  DESCRIBED(IRecAchMessageHandler)
};

class RecAchGlobalSender : public Component {
 public:
  DESCRIBED(RecAchGlobalSender)
};

class RecAchMessagerSender : public Component {
 public:
  DESCRIBED(RecAchMessagerSender)
};
