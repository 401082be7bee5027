/*
 * Keeps the accepted agreement as a digest in the settings and compares it with the text in force.
 * Init loads the state, after which Agree and ClearAgree change it in memory and in the settings
 * together.
 */
#include "core/files/AgreeSettingData.h"

#include "engine/store/Codecs.h"
#include "engine/store/Files.h"
#include "engine/store/Settings.h"

namespace ZVTools {

DESCRIBE(AgreeSettingData) { FIELDS(url, fileMd5, serverMd5, agreeMd5, showFirstNotice); }

std::shared_ptr<AgreeSettingData> AgreeSettingData::NewInst() {
  return std::make_shared<AgreeSettingData>();
}

void AgreeSettingData::Init() {
  // Until something else sets serverMd5, the local text counts as the one in force, so
  // NeedDownload() is false. Without the file both digests keep their earlier values.
  if (const auto agreement = Files::read(Files::data() + "/" + cFilename)) {
    fileMd5 = serverMd5 = codec::md5Text(*agreement);
  }
  // The present value serves as the default, so a missing key changes nothing.
  agreeMd5 = Settings::text(cAgreeKey, agreeMd5);
  showFirstNotice = Settings::integer(cFirstNoticeKey, showFirstNotice);
}

void AgreeSettingData::Agree() {
  agreeMd5 = serverMd5;
  Settings::set(cAgreeKey, agreeMd5);
  Settings::save();
}

void AgreeSettingData::ClearAgree() {
  agreeMd5.clear();
  Settings::remove(cAgreeKey);
  Settings::save();
}

}  // namespace ZVTools
