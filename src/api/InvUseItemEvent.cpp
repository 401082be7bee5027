/*
 * Describes the events for using an item and for opening a gift. Using an item is typed by a
 * ToWhat value that says what the item acts on, and its result lists a code, an item and a hero
 * effect.
 */
#include "api/InvUseItemEvent.h"

#include "core/ServerNameAttribute.h"

// Lists names, not numbers. Position is no guide to the value: Lottery is at index 4 here but has
// the value 5.
DESCRIBE_ENUM(InvUseItemEvent_ToWhat) {
  MEMBERS(None, Hero, Building, Gift, Lottery, Energy, ResExchange);
}

DESCRIBE(InvUseItemEvent, ZVSnsEvent) {
  FIELDS(UseType);
  CONSTANTS(api_name);
}

void InvUseItemEvent::setTargetAndGuid(ToWhat /*type*/, int /*targetId*/,
                                       const std::string& /*item_guid*/) {
  NOT_BUILT();
}

// Differs from setTargetAndGuid in having no targetId, for uses that name a kind of target but no
// particular one.
void InvUseItemEvent::setGuid(ToWhat /*type*/, const std::string& /*item_guid*/) { NOT_BUILT(); }

void InvUseItemEvent::decode() { NOT_BUILT(); }

DESCRIBE(InvUseItemEvent::HeroEffect) { FIELDS(hero_id, level, need_exp, left_exp); }

DESCRIBE(InvUseItemEvent::ResultData) {
  FIELDS(code, item, hero);
  // The server calls this part effect; the member is named for the HeroEffect type.
  MARK(hero, ServerNameAttribute{"effect"});
}

DESCRIBE(InvUseGiftEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void InvUseGiftEvent::setGuid(const std::string& /*item_guid*/) { NOT_BUILT(); }

int InvUseGiftEvent::Code() { NOT_BUILT(); }

const std::vector<std::shared_ptr<Inv::Item>>& InvUseGiftEvent::GainItems() { NOT_BUILT(); }

void InvUseGiftEvent::ReinitGifts() { NOT_BUILT(); }

DESCRIBE_ENUM(InvUseGiftEvent::ToWhat) { MEMBERS(None, Hero, Building, Gift); }
