/*
 * Describes the VIP events along with the daily iron and gem events. The VIP answer is nested:
 * SvData lists code, vip and reward, VipReward lists heroes, and VipHero lists the values of one
 * hero.
 */
#include "api/GetVipDataEvent.h"

#include "core/ServerNameAttribute.h"

DESCRIBE(GetVipDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

const std::shared_ptr<GetVipDataEvent::SvData>& GetVipDataEvent::Data() { NOT_BUILT(); }

// Typed on HeroData and not on VipHero, so callers of this method work with a different type from
// the one in the payload.
std::shared_ptr<std::vector<std::shared_ptr<HeroData>>> GetVipDataEvent::Heroes() { NOT_BUILT(); }

DESCRIBE(GetVipDataEvent::VipHero) { FIELDS(level, exp, hp, hero_id); }

DESCRIBE(GetVipDataEvent::VipReward) {
  FIELDS(heroes);
  // The member is plural but its server key is the singular vip_hero.
  MARK(heroes, ServerNameAttribute{"vip_hero"});
}

DESCRIBE(GetVipDataEvent::SvData) { FIELDS(code, vip, reward); }

DESCRIBE(VipHeroRecoveryEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void VipHeroRecoveryEvent::setData(int /*heroId*/) { NOT_BUILT(); }

void VipHeroRecoveryEvent::getData() { NOT_BUILT(); }

// Uses the name hero_id just as VipHero does, but without level, exp or hp.
DESCRIBE(VipHeroRecoveryEvent::VipHeroRecoveryData) { FIELDS(code, hero_id, privilege, item); }

DESCRIBE(GetDailyIronEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetDailyIronEvent::getData() { NOT_BUILT(); }

DESCRIBE(GetGemEvent, ZVSnsEvent) {
  // Gem is an instance field, so each GetGemEvent object has its own.
  FIELDS(Gem);
  CONSTANTS(api_name);
}

void GetGemEvent::setData() { NOT_BUILT(); }

void GetGemEvent::getData() { NOT_BUILT(); }
