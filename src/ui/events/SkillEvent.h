// The effect of a hero's skill tells that it is over.
#pragma once

#include "ui/events/NewEventDispatcher.h"

class BaseParticleControl;

struct SkillEvent : NewBaseEvent {
  static constexpr const char* COMPLETE = "complete";
  static constexpr const char* OVER = "OVER";  // cleared and back in its pool

  Ref<BaseParticleControl> PCtrl;
  Value data;

  SkillEvent() = default;
  SkillEvent(const std::string& type, BaseParticleControl* control);
  SkillEvent(const std::string& type, const Value& data) : NewBaseEvent(type), data(data) {}
  DESCRIBED(SkillEvent)
};
