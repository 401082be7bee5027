#pragma once

#include "engine/object/Component.h"
#include "tutorial/RecAchMessagerSender.h"

struct RecAchArrowRoot_GuildCollection;

class RecAchArrowRoot : public Component, public IRecAchMessageHandler {
 public:
  using GuildCollection = RecAchArrowRoot_GuildCollection;
  DESCRIBED(RecAchArrowRoot)
};

struct RecAchArrowRoot_GuildCollection {
  virtual ~RecAchArrowRoot_GuildCollection() = default;
  DESCRIBED(RecAchArrowRoot_GuildCollection)
};
