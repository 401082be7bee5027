/*
 * Chooses the adapter for the running site and channel from a data table and starts it, and looks
 * up the channel's notice settings in a second table. InitPlatform stores the caller's callback,
 * initialises the adapter, and has LogIn follow one frame later; SetUp only makes the adapter
 * current.
 */
#include "channels/platform/PlatformFactory.h"

#include "channels/platform/IPlatform.h"
#include "engine/store/Resources.h"
#include "engine/time/Routine.h"
#include "net/session/SnsGlobal.h"

namespace QuvSP {

DESCRIBE(PlatformFactory, DataAsset) { FIELDS(platformClses); }

Ref<PlatformFactory> PlatformFactory::Instance() {
  return Resources::load<PlatformFactory>(RES_NAME);
}

Ref<IPlatform> PlatformFactory::GetPlatform(PlatformConfig::SITE_ID siteId,
                                            const std::string& channelId) {
  for (const PlatformCls& row : platformClses) {
    // Unreleased rows are passed over, so a released row further down with the same site and
    // channel can still match.
    if (!row.released || row.siteId != siteId || row.channelId != channelId) continue;
    const Type* const store = Type::find(row.clsName);
    // A matching row with an unusable class ends the search with none. The check against IPlatform
    // is what makes the static_cast below valid.
    if (!store || !store->canMake() || !store->is(typeOf<IPlatform>())) return nullptr;
    return static_cast<IPlatform*>(UISingletonManager::Instance()->Singleton(*store));
  }
  return nullptr;
}

static Ref<IPlatform> runningStore(PlatformFactory& factory) {
  const auto store = factory.GetPlatform(ServerConfig::SiteID(), ServerConfig::ChannelId());
  if (!store) Log::error("The platform no sp proxy = {}", enumText(ServerConfig::SiteID()));
  return store;
}

void PlatformFactory::SetUp() {
  if (const auto store = runningStore(*this)) store->SetUp();
}

// The panels in which players log in wake after the services that start the store.
Routine PlatformFactory::LogIn() {
  // QuvLogin only starts the login, so the callback does not mean that the player is logged in.
  co_await nextFrame();
  if (const auto store = IPlatform::Current()) store->QuvLogin();
  mOnInitDlg();
}

void PlatformFactory::InitPlatform(const Action& dlg) {
  // Stored before QuvInit, which may call its delegate at once. Without an adapter the callback
  // never comes.
  mOnInitDlg = dlg;
  const auto logIn = [this] { SnsGlobal::instance()->run(LogIn()); };
  if (const auto store = runningStore(*this)) store->QuvInit(Action(this, logIn));
}

DESCRIBE(PlatformFactory::PlatformCls) { FIELDS(clsName, siteId, channelId, released); }

DESCRIBE(ZVPlatformAssets, DataAsset) { FIELDS(platforms); }

Ref<ZVPlatformAssets> ZVPlatformAssets::Instance() {
  return Resources::load<ZVPlatformAssets>(RES_NAME);
}

std::shared_ptr<ZVPlatformAssets::PlatformSetting> ZVPlatformAssets::GetConf(
    PlatformConfig::SITE_ID siteId, const std::string& channelId) {
  for (const std::shared_ptr<PlatformSetting>& row : platforms) {
    // A channel that is given but not listed yields none; it does not fall back to another row of
    // the site.
    const bool anyChannel = channelId.empty() || (row && row->channel_id == channelId);
    if (row && row->site_id == siteId && anyChannel) return row;
  }
  return nullptr;
}

std::shared_ptr<ZVPlatformAssets::PlatformSetting> ZVPlatformAssets::Running() {
  const Ref<ZVPlatformAssets> settings = Instance();
  return settings ? settings->GetConf(ServerConfig::SiteID(), ServerConfig::ChannelId()) : nullptr;
}

DESCRIBE(ZVPlatformAssets::PlatformSetting) {
  FIELDS(platform, site_id, channel_id, showFirstGameNotice, showUserPolicy, showPrivacyPolicy);
}

}  // namespace QuvSP
