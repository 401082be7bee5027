/*
 * Asks our service which advertisements the running store may show, sets up the store's SDK for
 * them, plays them and collects their rewards. The settings must be loaded first:
 * LoadMobileAdSettings leads to mSettingData, on which HasAds and the handling of rewards depend.
 * An answer about a reward also renews the list of offers in those settings.
 */
#include "channels/adverts/AndroidAdManager.h"

#include "channels/aggregation/YijieAdapter.h"
#include "channels/platform/CurrentPlatform.h"
#include "channels/platform/ZVSdkAdapter.h"
#include "engine/device/NativeBridge.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/player/ServerResData.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "net/requests/Reply.h"
#include "net/session/SnsGlobal.h"
#include "ui/windows/QuvUIUtility.h"

namespace MobAd {

DESCRIBE(MobAdReward) { FIELDS(type, num); }

DESCRIBE(MobAdData) { FIELDS(type, time, award_only, award_vip_lv, award); }

DESCRIBE(AdConf) { FIELDS(ad_type, app_id, ad_id); }

DESCRIBE(MobAdSettings) { FIELDS(code, app_key, app_uid, module, keys); }

// An offer counts only with a time above 0: times of 0 and 3 give true, while 0 and 0, an empty
// list or no module give false.
bool MobAdSettings::HasAds() const {
  return module && std::ranges::any_of(*module, [](const auto& offer) { return offer->time > 0; });
}

DESCRIBE(MobAdRewardData) { FIELDS(code, award, module, res); }

// The award list only produces tips. The player's data change through res alone, so an answer
// without it shows tips and alters nothing.
void MobAdRewardData::Give() const {
  for (const auto& paid : award) {
    const std::string hint = Conf::LangMappingKeys::Tessaro_RewardHint();
    showGreenTip(text::format(hint, {paid->num, QuvUIUtility::ConvertResourceName(paid->type)}), 3);
  }
  if (res) player().SyncServerData(*res);
}

DESCRIBE(GetMobAdSettings, ZVSnsEvent) { CONSTANTS(api_name); }

GetMobAdSettings::GetMobAdSettings(bool isSupport) {
  addJsonData("plat", "android");
  addJsonData("site_id", ServerConfig::IntSiteID());
  // Support is sent as 1 or -1, never 0.
  addJsonData("is_support", isSupport ? 1 : -1);
  if (const auto store = QuvSP::IPlatform::Current()) addJsonData("channel_id", store->ChannelId());
}

std::shared_ptr<MobAdSettings> GetMobAdSettings::Data() {
  return recordOf<MobAdSettings>(RecvData());
}

DESCRIBE(GetMobAdRewards, ZVSnsEvent) { CONSTANTS(api_name); }

GetMobAdRewards::GetMobAdRewards(const std::string& type, const std::string& msg) {
  addJsonData("type", type);
  addJsonData("msg", msg);
}

std::shared_ptr<MobAdRewardData> GetMobAdRewards::Data() {
  return recordOf<MobAdRewardData>(RecvData());
}

DESCRIBE(AndroidAdManager) {}

// Of the running store; one without advertisements gives none.
static Value callSdk(const std::string& function, const std::vector<Value>& arguments = {}) {
  // The two adapters name their target through different methods, SdkProxy() and Sdk(), so each is
  // looked up by its own type.
  if (auto* const store = QuvSP::currentPlatform<QuvSP::YijieAdapter>()) {
    return NativeBridge::call(store->SdkProxy(), function, arguments);
  }
  if (auto* const store = QuvSP::currentPlatform<QuvSP::ZVSdkAdapter>()) {
    return NativeBridge::call(store->Sdk(), function, arguments);
  }
  return {};
}

void AndroidAdManager::LoadMobileAdSettings(const SettingsDlg& settings,
                                            const MessageDlg& message) {
  // Both callbacks are kept until the answer comes. A second call replaces them, so a request
  // still under way then reports to the newer ones.
  mSettingDlg = settings;
  mMsgDlg = message;
  const auto request = std::make_shared<GetMobAdSettings>(callSdk("IsSupportAd").as<bool>());
  askInBackground(this, request,
                  [this](const auto& answered) { OnSettingsReceived(answered->Data()); });
}

void AndroidAdManager::OnSettingsReceived(const std::shared_ptr<MobAdSettings>& settings) {
  // Stored first because HasAds() reads mSettingData and would otherwise judge the previous
  // settings.
  mSettingData = settings;
  if (HasAds()) {
    if (auto* const store = QuvSP::currentPlatform<QuvSP::YijieAdapter>()) store->InitAd(mMsgDlg);
    if (auto* const store = QuvSP::currentPlatform<QuvSP::ZVSdkAdapter>()) store->InitAd(mMsgDlg);
    // settings cannot be null here, since HasAds() has just tested the same pointer through
    // mSettingData.
    if (const auto& keys = settings->keys) {
      callSdk("SetAdConf", {keys->ad_type, keys->app_id, keys->ad_id});
    }
  }
  // Called without advertisements too, and then possibly with null settings.
  mSettingDlg(mSettingData);
}

bool AndroidAdManager::HasAds() const {
  return SnsGlobal::instance() && mSettingData && mSettingData->HasAds();
}

void AndroidAdManager::PlayAd() { callSdk("PlayAd", {1}); }

void AndroidAdManager::GetMobAdRewards(const std::string& adType, const std::string& msg,
                                       const SettingsDlg& callback) {
  // The MobAd:: is needed because inside this class the bare name means the method, not the
  // request.
  const auto request = std::make_shared<MobAd::GetMobAdRewards>(adType, msg);
  // callback is copied, as the reference may no longer be valid when the answer comes.
  askInBackground(this, request, [this, callback](const auto& answered) {
    // A refusal does not end the handling: the callback still runs, with the settings as they then
    // are.
    tellRefusal(*answered);
    SetMobAdRewardData(answered->Data());
    callback(mSettingData);
  });
}

void AndroidAdManager::SetMobAdRewardData(const std::shared_ptr<MobAdRewardData>& data) {
  // Without a new module nothing is given, even if the answer lists awards.
  if (!data || !data->module || !mSettingData) return;
  // The settings object is changed in place, so others that hold it see the new offers too.
  mSettingData->module = data->module;
  data->Give();
}

}  // namespace MobAd
