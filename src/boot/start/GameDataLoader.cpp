#include "boot/start/GameDataLoader.h"

#include "boot/start/Blo.h"
#include "boot/start/ServerConfig.h"
#include "boot/start/VersionCheckEx.h"
#include "channels/platform/CurrentPlatform.h"
#include "engine/store/BundleDownload.h"
#include "engine/store/Resources.h"
#include "engine/time/Routine.h"
#include "game/AtHand.h"
#include "l10n/LangMappingKeys.h"
#include "net/link/RefDefs.h"
#include "net/link/ZVChatProxy.h"
#include "net/requests/AssetsHelper.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGlobal.h"

DESCRIBE(GameDataLoader, DataAsset) {
  FIELDS(m_LocalGameData, m_LocalGameDataEx, cipherStart, cipherFactor);
  STATICS(sGateway);
}

namespace {

struct Loading {
  std::vector<GameDataLoader::InitCallback> callbacks;
  GameDataLoader::InitCallback nextStep;
  Ref<Bundle> bundle;
  std::optional<Dictionary<std::string, Ref<Asset>>> builtIn;
};
Static<Loading> loading;

}  // namespace

Ref<GameDataLoader> GameDataLoader::Instance() {
  return Resources::load<GameDataLoader>("GameDataLoader");
}

void GameDataLoader::RegisterCallback(const InitCallback& callback) {
  loading->callbacks.push_back(callback);
}

void GameDataLoader::RequestGameData(const InitCallback& nextStep) {
  loading->nextStep = nextStep;
  RunCallbacks();
}

void GameDataLoader::RequestGameData(Component* routineHolder, const InitCallback& nextStep) {
  loading->nextStep = nextStep;
  if (const Ref<Bundle> old = std::exchange(loading->bundle, nullptr)) old->unloadWithAssets();
  const auto request = CommonSnsEvent::Send<RequestGameDataVersionEvent>(routineHolder);
  request->SetJsonData("plat", kPlatform);
  request->SetJsonData("site_id", ServerConfig::IntSiteID());
  request->SetJsonData("ver", AssetsHelper::Instance()->SvConfig()->platformCf.bundleVersion);
  if (const auto channel = QuvSP::IPlatform::Current()) {
    request->SetJsonData("channel_id", channel->ChannelId());
  }
  if (const auto portal = QuvSP::portalChannelId()) request->SetJsonData("channel_id", *portal);
}

// Only addresses that the gateway has named replace the running ones.
void GameDataLoader::RunCallbacks() {
  for (const InitCallback& callback : std::vector(loading->callbacks)) callback();
  if (const InitCallback next = loading->nextStep) next();
  const std::shared_ptr<VersionCheckEx_GatewayRef> gateway = *sGateway;
  if (!gateway || gateway->code != 0) return;
  if (!gateway->snsUrl.empty()) ZVSnsProxy::Instance()->setSnsConfig("serverUrl", gateway->snsUrl);
  if (gateway->socketIp.empty() || gateway->socketPort <= 0) return;
  ZVChatProxy::Instance()->setChatConfig(RefDefs::F_REQUEST_SERVER, gateway->socketIp);
  ZVChatProxy::Instance()->setChatConfig(RefDefs::F_REQUEST_PORT, gateway->socketPort);
}

void GameDataLoader::FailLoad(const std::string& reason) {
  Log::error("Fail to load game data: {}", reason);
  tellPlayer({Owner::always(), &SnsGlobal::GameQuit}, Conf::LangMappingKeys::WM_DOWNLOAD_FAILED());
}

Asset* GameDataLoader::Load(const std::string& name, const Type& type) {
  if (loading->bundle) {
    if (void* found = loading->bundle->load(name, type)) return static_cast<Asset*>(found);
  }
  const Ref<Asset>* const known = DictLocalGameData().find(name);
  if (!known || !*known) return nullptr;
  const Asset& asset = **known;
  return Type::required(typeid(asset)).is(type) ? known->get() : nullptr;
}

Asset* GameDataLoader::Load(const std::string& name) { return Load(name, typeOf<Asset>()); }

const Dictionary<std::string, Ref<Asset>>& GameDataLoader::DictLocalGameData() {
  if (!loading->builtIn) {
    loading->builtIn.emplace();
    if (const GameDataLoader* loader = Instance()) {
      for (const Ref<Asset>& asset : loader->m_LocalGameDataEx) {
        if (asset) (*loading->builtIn)[asset->name] = asset;
      }
    }
  }
  return *loading->builtIn;
}

Routine GameDataLoader::Download(std::string version) {
  const std::vector<std::string> parts = text::split(version, ':');
  int number = 0;
  std::int64_t crc = 0;
  if (parts.size() < 2 || !text::parse(parts[0], number) || !text::parse(parts[1], crc)) {
    FailLoad(fmt::format("\"{}\" is no version", version));
    co_return;
  }
  const PlatformConfig& platform = AssetsHelper::Instance()->SvConfig()->platformCf;
  const std::string address = fmt::format("{}{}&site_id={}&ver={}", platform.gameDataUrl, kPlatform,
                                          ServerConfig::IntSiteID(), platform.bundleVersion);
  Log::info("Request {}, ab_ver={}, crc = {}", address, number, crc);
  const auto download = BundleDownload::start(address, number, static_cast<std::uint32_t>(crc));
  co_await download->finished();
  if (!download->error().empty()) {
    FailLoad(download->error());
    co_return;
  }
  Log::info("GD Got");
  Open(download->bundle().get());
}

void GameDataLoader::Open(Bundle* fetched) {
  std::string image;
  if (!guarded("deciphering the game data", [&] { image = Blo::Blo::Get(fetched); })) {
    return FailLoad("Failed to invoke blo");
  }
  loading->bundle = Bundle::fromBytes("GameData", image);
  if (!loading->bundle) return FailLoad("Cannot create assetbundle");
  RunCallbacks();
}

DESCRIBE(GameDataLoader::RequestGameDataVersionEvent, CommonSnsEvent) {}

void GameDataLoader::RequestGameDataVersionEvent::response(int code) {
  if (code != 0) return FailLoad("Request version failed");
  if (mRoutineHolder) Routines::start(*mRoutineHolder, Download(GetString("version")));
}
