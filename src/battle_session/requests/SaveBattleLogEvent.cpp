#include "battle_session/requests/SaveBattleLogEvent.h"

DESCRIBE(SaveBattleLogEvent, ZVSnsEvent) {}

bool SaveBattleLogEvent::setData() { NOT_BUILT(); }

bool SaveBattleLogEvent::SetBattleLog(JsonMap& /*map*/) { NOT_BUILT(); }

std::shared_ptr<JsonMap> SaveBattleLogEvent::NewSetBattleLog() { NOT_BUILT(); }

DESCRIBE(EWarSaveBattleLogEvent, SaveBattleLogEvent) {}

DESCRIBE(GetBattleLogEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetBattleLogEvent::setData(const std::string& /*battleID*/) { NOT_BUILT(); }

void GetBattleLogEvent::getData() { NOT_BUILT(); }

void GetBattleLogEvent::FillBattleLogData(const JsonMap& /*reply*/) { NOT_BUILT(); }

std::vector<std::shared_ptr<HeroData>> GetBattleLogEvent::GetHeroDatas(const JsonList& /*list*/) {
  NOT_BUILT();
}

std::shared_ptr<HeroData> GetBattleLogEvent::GetHeroDataByObjectID(
    const std::vector<std::shared_ptr<HeroData>>& /*heros*/, int /*objectID*/) {
  NOT_BUILT();
}

std::shared_ptr<SendGetEquipsEvent_EquipsData> GetBattleLogEvent::BlessingDefData(
    const JsonMap& /*reply*/) {
  NOT_BUILT();
}

std::shared_ptr<SendGetEquipsEvent_EquipsData> GetBattleLogEvent::BlessingAttData(
    const JsonMap& /*reply*/) {
  NOT_BUILT();
}
