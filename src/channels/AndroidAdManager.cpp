/*
 * Describes the data of mobile ads, the two backend events that fetch it, and the manager that
 * offers it to callers. Each event has a Data() that returns its own kind of record: MobAdSettings
 * for the settings, MobAdRewardData for the rewards.
 */
#include "channels/AndroidAdManager.h"

namespace MobAd {

DESCRIBE(MobAdReward) { FIELDS(type, num); }

DESCRIBE(MobAdData) { FIELDS(type, time, award_only, award_vip_lv, award); }

DESCRIBE(AdConf) { FIELDS(ad_type, app_id, ad_id); }

DESCRIBE(MobAdSettings) { FIELDS(code, app_key, app_uid, module, keys); }

DESCRIBE(ResData) { FIELDS(gem, gold, oil, iron); }

DESCRIBE(MobAdRewardData) { FIELDS(code, award, module, res); }

DESCRIBE(GetMobAdSettings, ZVSnsEvent) { CONSTANTS(api_name); }

GetMobAdSettings::GetMobAdSettings(bool /*isSupport*/) { NOT_BUILT(); }

std::shared_ptr<MobAdSettings> GetMobAdSettings::Data() { NOT_BUILT(); }

DESCRIBE(GetMobAdRewards, ZVSnsEvent) { CONSTANTS(api_name); }

GetMobAdRewards::GetMobAdRewards(const std::string& /*type*/, const std::string& /*msg*/) {
  NOT_BUILT();
}

std::shared_ptr<MobAdRewardData> GetMobAdRewards::Data() { NOT_BUILT(); }

DESCRIBE(AndroidAdManager) {}

// Takes two delegates, one for the settings and one for a message.
void AndroidAdManager::LoadMobileAdSettings(const SettingsDlg& /*settings*/,
                                            const MessageDlg& /*message*/) {
  NOT_BUILT();
}

bool AndroidAdManager::HasAds() const { NOT_BUILT(); }

void AndroidAdManager::PlayAd() { NOT_BUILT(); }

// Shares its name with the event struct. Inside the manager the plain name means this method, so
// the event has to be written MobAd::GetMobAdRewards.
void AndroidAdManager::GetMobAdRewards(const std::string& /*adType*/, const std::string& /*msg*/,
                                       const SettingsDlg& /*callback*/) {
  NOT_BUILT();
}

void AndroidAdManager::SetMobAdRewardData(const std::shared_ptr<MobAdRewardData>& /*data*/) {
  NOT_BUILT();
}

}  // namespace MobAd
