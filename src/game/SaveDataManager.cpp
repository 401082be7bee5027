#include "game/SaveDataManager.h"

DESCRIBE(SaveDataManager, Component) {}

DESCRIBE_ENUM(SaveDataManager::SAVETIMESTAMP) {
  MEMBERS(TotalChat, GuildChat, WorldChat, BattleLog, Mail, News, RecruitChat);
}

DESCRIBE(SendSoldierData) {}
