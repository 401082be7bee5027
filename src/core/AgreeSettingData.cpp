/*
 * Names five fields of AgreeSettingData for reflection; each method body is NOT_BUILT() alone.
 */
#include "core/AgreeSettingData.h"

namespace ZVTools {

DESCRIBE(AgreeSettingData) { FIELDS(url, fileMd5, serverMd5, agreeMd5, showFirstNotice); }

std::shared_ptr<AgreeSettingData> AgreeSettingData::NewInst() { NOT_BUILT(); }

void AgreeSettingData::Init() { NOT_BUILT(); }

void AgreeSettingData::Agree() { NOT_BUILT(); }

void AgreeSettingData::ClearAgree() { NOT_BUILT(); }

}  // namespace ZVTools
