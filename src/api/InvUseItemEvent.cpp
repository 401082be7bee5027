#include "api/InvUseItemEvent.h"

DESCRIBE_ENUM(InvUseItemEvent_ToWhat) {
  MEMBERS(None, Hero, Building, Gift, Lottery, Energy, ResExchange);
}

DESCRIBE(InvUseGiftEvent, ZVSnsEvent) {}

DESCRIBE_ENUM(InvUseGiftEvent::ToWhat) { MEMBERS(None, Hero, Building, Gift); }

DESCRIBE(InvUseItemEvent, ZVSnsEvent) {}

DESCRIBE(InvUseItemEvent::HeroEffect) {}

DESCRIBE(InvUseItemEvent::ResultData) {}
