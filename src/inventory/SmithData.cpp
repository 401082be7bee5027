/*
 * Lists the data of smithing. A SmithData ties an item guid to its smith levels, each SmithLevel
 * holds a level, a rate and two flags, and BattleSmithData has armor, hp, damage and movement.
 */
#include "inventory/SmithData.h"

namespace Inv {

DESCRIBE(SmithLevel) { FIELDS(smithing_level, smithing_rate, is_upgraded, is_show_upgrade_button); }

DESCRIBE(BattleSmithData) { FIELDS(armor, hp, damage, movement); }

DESCRIBE(SmithData) { FIELDS(item_guid, smith_levels); }

void SmithData::SetSmithConf(const std::string& /*item_code*/) { NOT_BUILT(); }

EConfig::Attrs SmithData::SmithAttr() const { NOT_BUILT(); }

int SmithData::AllowLevel() const { NOT_BUILT(); }

std::shared_ptr<Conf::SmithingUpConf> SmithData::UpConf(int /*smLv*/) const { NOT_BUILT(); }

std::shared_ptr<SmithLevel> SmithData::GetSmLevelData(int /*level*/) const { NOT_BUILT(); }

int SmithData::GetSmLevelVal(const SmithLevel& /*lvDt*/) const { NOT_BUILT(); }

// Takes the number of a level where the overload above takes the SmithLevel record itself.
int SmithData::GetSmLevelVal(int /*smLv*/) const { NOT_BUILT(); }

int SmithData::GetSmAttVal(EConfig::Attrs /*at*/) const { NOT_BUILT(); }

int SmithData::MaxLevel() const { NOT_BUILT(); }

// Returns by value, so a caller can change the result without touching the SmithData.
BattleSmithData SmithData::CalculateSmithData() const { NOT_BUILT(); }

void SmithData::CopyProperties(const SmithData& /*newDt*/) { NOT_BUILT(); }

}  // namespace Inv
