/*
 * Opens the sharing SDK through the NativeBridge, hands it what the player shares and turns its
 * answers into tips. Init has to succeed first: it sets isOpen, without which Share only logs a
 * line and Close does nothing. Share sends ShareResultHandler along as a delegate, and the result
 * comes back there with its state and network. Of the settings, which are loaded as a data asset,
 * the calls here use the AppKey alone.
 */
#include "channels/sharing/ShareSDKDevParams.h"

#include "boot/start/GameDataLoader.h"
#include "channels/platform/ChannelSettings.h"
#include "core/json/RuntimeJSON.h"
#include "core/logs/ZVGdb.h"
#include "engine/device/App.h"
#include "engine/device/NativeBridge.h"
#include "game/AtHand.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGlobal.h"
#include "ui/dialogs/PopupTips.h"
#include "ui/windows/PrefabAssets.h"

using Conf::LangMappingKeys;
using ZVTools::ZVGdb;

DESCRIBE_ENUM(ShareSDKNetwork) {
  // nameOf builds text keys from these names, so a renamed member also needs a renamed text.
  MEMBERS(None, SinaWeibo, TencentWeibo, QZone, WeChatSession, WeChatTimeline);
}

DESCRIBE_ENUM(ShareSDKState) { MEMBERS(Begin, Success, Fail, Cancel); }

DESCRIBE(ShareSDKDevParams, DataAsset) {
  FIELDS(m_ShareSDKId, m_SinaWeibo, m_TencentWeibo, m_QZone, m_Wechat, m_WechatMoments);
}

namespace {

constexpr const char *sdk = "ShareSDK", *sdkUtils = "ShareSDKUtils";  // see NativeBridge

// Set by Init and cleared by Close; it guards every call to the SDK except the preparation.
Static<bool> isOpen;

// The texts spell some networks otherwise than the SDK.
std::string nameOf(ShareSDKNetwork network) {
  switch (network) {
    case ShareSDKNetwork::TencentWeibo:
      return LangMappingKeys::GetString("SHARE_TecentWeibo");
    case ShareSDKNetwork::WeChatSession:
      return LangMappingKeys::GetString("SHARE_Wechat");
    case ShareSDKNetwork::WeChatTimeline:
      return LangMappingKeys::GetString("SHARE_WechatMoments");
    default:
      // QZone looks up "SHARE_QZone", for example. A new network needs a text under its enum name,
      // or a case above.
      return LangMappingKeys::GetString("SHARE_" + enumText(network));
  }
}

}  // namespace

void ShareSDKDevParams::Init() {
  // Elsewhere isOpen stays false, so a later Share ends at its first check.
  if (App::info().platform != Platform::Android) return;
  ZVGdb::L("###### Start init ShareSDK ######");
  const auto* const params = GameDataLoader::Load<ShareSDKDevParams>("ShareSDKDevParams");
  if (!params) return Log::error("there are no settings ShareSDKDevParams: nothing can be shared");
  // A repeated Init leaves the open SDK alone; after Close it opens it again.
  if (*isOpen) return;
  NativeBridge::call(sdk, "setCallbackObjectName", {"ShareRootUI"});
  NativeBridge::call(sdk, "open", {params->m_ShareSDKId.AppKey});
  *isOpen = true;
  ZVGdb::L("###### ShareSDK initted ######");
}

void ShareSDKDevParams::Close() {
  // The exchange reads and clears the flag in one step, so "close" is sent once for each opening,
  // however often this is called.
  if (std::exchange(*isOpen, false)) NativeBridge::call(sdk, "close");
}

// The image is the path of a file. It may be empty, as ShareSDKUIRoot passes "" when the player
// leaves the picture out.
void ShareSDKDevParams::Share(ShareSDKNetwork plat, const std::string& text,
                              const std::string& image) {
  if (!*isOpen) return ZVGdb::L("ShareSDK not inited");
  const std::string& product = PrefabAssets::Instance()->productName;
  const std::string& website = ChannelSettings::get().website;
  ZVGdb::L("Share text:" + text);
  ZVGdb::L("Share image:" + image);
  ZVGdb::L("Share site:" + product);
  // The product's name fills three fields and the website two.
  const ValueMap content{{"content", text},        {"image", image}, {"title", product},
                         {"description", product}, {"url", website}, {"type", "2"},
                         {"siteUrl", website},     {"site", product}};
  using Result = Delegate<void(ShareSDKState, ShareSDKNetwork, const std::shared_ptr<ValueMap>&,
                               const std::shared_ptr<ValueMap>&, bool)>;
  // The network crosses as its number, WeChatSession as 22 for example. The handler is static, so
  // the delegate gets Owner::always() in place of an object.
  NativeBridge::call(sdk, "shareContent",
                     {int(plat), content, Result(Owner::always(), &ShareResultHandler)});
}

// Begin matches no branch and passes without a tip. The three others each name the network in
// their text.
void ShareSDKDevParams::ShareResultHandler(ShareSDKState state, ShareSDKNetwork type,
                                           const std::shared_ptr<ValueMap>& /*shareInfo*/,
                                           const std::shared_ptr<ValueMap>& error, bool /*end*/) {
  const std::string network = nameOf(type);
  if (state == ShareSDKState::Success) {
    ZVGdb::L("ShareSDK Success");
    showGreenTip(text::format(LangMappingKeys::SHARE_SHARE_COMPLETE(), {network}), 5);
  } else if (state == ShareSDKState::Fail) {
    ZVGdb::L("ShareSDK Fail");
    // The error record may be null even after a failure, so it is tested before it is encoded.
    ZVGdb::L(error ? "Error Info:" + VqJson::RuntimeJSON::jsonEncode(error) : "Error Info null");
    showTip(text::format(LangMappingKeys::SHARE_SHARE_ERROR(), {network}), 5);
  } else if (state == ShareSDKState::Cancel) {
    ZVGdb::L("ShareSDK Cancel");
    SnsGlobal::instance()->popupTips->PushTip(
        text::format(LangMappingKeys::SHARE_SHARE_CANCEL(), {network}), Color{0.5f, 0.5f, 0.5f}, 2);
  }
}

// The SDK wants to be prepared on the thread of the system's own screens.
void ShareSDKDevParams::PrepareShareSDKUtils() {
  ZVGdb::L("###### PrepareShareSDKUtils start1 ######");
  const auto prepare = [](const std::vector<Value>&) {
    ZVGdb::L("###### PrepareShareSDKUtils start2 ######");
    NativeBridge::call(sdkUtils, "prepare");
    ZVGdb::L("###### PrepareShareSDKUtils end ######");
    return Value();
  };
  // Android runs the function at once if this already is the UI thread and queues it otherwise, so
  // "prepare" may still be pending when this method returns.
  NativeBridge::call(NativeBridge::activity, "runOnUiThread",
                     {std::make_shared<Callable>(prepare)});
}

DESCRIBE(ShareSDKDevParams::ShareSDKId) { FIELDS(AppKey); }

// The settings of each network build on these fields and add their own keys below.
DESCRIBE(ShareSDKDevParams::DevCommon) { FIELDS(Id, IOSId, SortId, Enable); }

DESCRIBE(ShareSDKDevParams::SinaWeibo, ShareSDKDevParams::DevCommon) {
  FIELDS(app_key, app_secret, redirect_uri);
}

DESCRIBE(ShareSDKDevParams::TencentWeibo, ShareSDKDevParams::DevCommon) {
  FIELDS(app_key, app_secret, redirect_uri);
}

DESCRIBE(ShareSDKDevParams::QZone, ShareSDKDevParams::DevCommon) { FIELDS(app_id, app_key); }

DESCRIBE(ShareSDKDevParams::Wechat, ShareSDKDevParams::DevCommon) { FIELDS(app_id); }

DESCRIBE(ShareSDKDevParams::WechatMoments, ShareSDKDevParams::DevCommon) { FIELDS(app_id); }
