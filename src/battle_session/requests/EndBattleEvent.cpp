#include "battle_session/requests/EndBattleEvent.h"

DESCRIBE(EndBattleEvent, ZVSnsEvent) {}

bool EndBattleEvent::setData(bool /*isWorldBattle*/) { NOT_BUILT(); }

bool EndBattleEvent::SetResultData(JsonMap& /*map*/, bool /*isWorldBattle*/) { NOT_BUILT(); }

std::shared_ptr<JsonMap> EndBattleEvent::NewResultData(bool /*isWorldBattle*/) { NOT_BUILT(); }

DESCRIBE(EWarEndBattleEvent, EndBattleEvent) {}

DESCRIBE(SaveBattleMapEvent, ZVSnsEvent) {}

void SaveBattleMapEvent::setData() { NOT_BUILT(); }

void SaveBattleMapEvent::SetBattleMapData(JsonMap& /*map*/) { NOT_BUILT(); }

DESCRIBE(EWarSaveBattleMapEvent, SaveBattleMapEvent) {}

DESCRIBE(SetBeAttackedShieldEvent, ZVSnsEvent) {}

void SetBeAttackedShieldEvent::SetData(int /*star*/, int /*score*/, int /*goldPlundered*/,
                                       int /*foodPlundered*/) {
  NOT_BUILT();
}

void SetBeAttackedShieldEvent::encode() { NOT_BUILT(); }

void SetBeAttackedShieldEvent::SetBeAttackedShield(JsonMap& /*map*/, int /*star*/, int /*score*/,
                                                   int /*goldPlundered*/, int /*foodPlundered*/) {
  NOT_BUILT();
}

std::shared_ptr<JsonMap> SetBeAttackedShieldEvent::NewBeAttackedShield(int /*star*/, int /*score*/,
                                                                       int /*goldPlundered*/,
                                                                       int /*foodPlundered*/) {
  NOT_BUILT();
}

DESCRIBE(EWarSetBeAttackedShieldEvent, SetBeAttackedShieldEvent) {}
