#include "battle_session/requests/GetOpponentOrNpcRoleVarEvent.h"

DESCRIBE(GetOpponentOrNpcRoleVarEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetOpponentOrNpcRoleVarEvent::setData() { NOT_BUILT(); }

void GetOpponentOrNpcRoleVarEvent::getData() { NOT_BUILT(); }

std::shared_ptr<JsonMap> GetOpponentOrNpcRoleVarEvent::BuildData() { NOT_BUILT(); }

std::shared_ptr<SendGetEquipsEvent_EquipsData> GetOpponentOrNpcRoleVarEvent::BlessingData() {
  NOT_BUILT();
}

void GetOpponentOrNpcRoleVarEvent::SetBattleData(const JsonMap& /*reply*/) { NOT_BUILT(); }

void GetOpponentOrNpcRoleVarEvent::SetHeroData(
    Dictionary<int, std::shared_ptr<HeroData>>& /*heroDict*/, const JsonList& /*heroList*/,
    bool /*isPlayer*/) {
  NOT_BUILT();
}

void GetOpponentOrNpcRoleVarEvent::SetHeroData(PlayerData& /*player*/, const JsonList& /*heroList*/,
                                               bool /*isPlayer*/) {
  NOT_BUILT();
}

DESCRIBE(GetOpponentOrNpcRoleVarEvent::RoleOrNpcVarData, GetRoleVatEvent_RoleVarData) {
  FIELDS(product_gold, product_oil, reduce);
}

const std::string& GetOpponentOrNpcRoleVarEvent::RoleOrNpcVarData::RoleOrNpcKeys() { NOT_BUILT(); }

DESCRIBE(GetOpponentEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetOpponentEvent::setData() { NOT_BUILT(); }

void GetOpponentEvent::InitBattleData() { NOT_BUILT(); }

std::shared_ptr<JsonMap> GetOpponentEvent::BuildData() { NOT_BUILT(); }

std::shared_ptr<SendGetEquipsEvent_EquipsData> GetOpponentEvent::BlessingData() { NOT_BUILT(); }
