#include "battle_session/requests/ChangeStatusEvent.h"

DESCRIBE_ENUM(UserStatus) { MEMBERS(US_Online, US_Offline, US_Shield, US_OnAttack); }

DESCRIBE(ChangeStatusEvent, ZVSnsEvent) {}

void ChangeStatusEvent::setData(UserStatus /*status*/, bool /*isPlayer*/, bool /*isWorldBattle*/) {
  NOT_BUILT();
}

std::shared_ptr<QuvData::ServerHeroSoulData> ChangeStatusEvent::HeroSoulData() { NOT_BUILT(); }

void ChangeStatusEvent::SyncHeroSoulStatus() { NOT_BUILT(); }

DESCRIBE(EWarChangeStatusEvent, ChangeStatusEvent) {}

DESCRIBE(ChangeShieldEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void ChangeShieldEvent::setData(bool /*isPlayer*/, int /*timestamp*/) { NOT_BUILT(); }
