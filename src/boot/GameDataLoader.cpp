/*
 * Hands out game data assets and starts what depends on them. RequestGameData() stores the next
 * step and calls RunCallbacks(), which runs the registered callbacks, then the next step, and last
 * passes the gateway's addresses to the sns and chat proxies. Load() asks the bundle first, if one
 * is set, and then the built-in assets. Callbacks, next step, bundle and asset index share one
 * Loading state.
 */
#include "boot/GameDataLoader.h"

#include "boot/VersionCheckEx.h"
#include "engine/store/Bundle.h"
#include "engine/store/Resources.h"
#include "engine/time/Routine.h"
#include "l10n/LangMappingKeys.h"
#include "net/SnsGlobal.h"
#include "net/ZVChatProxy.h"
#include "net/ZVSnsProxy.h"
#include "ui/DialogUI.h"

DESCRIBE(GameDataLoader, DataAsset) {
  FIELDS(m_LocalGameData, m_LocalGameDataEx);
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

// The callbacks and the next step run inside this call, so they are done before it returns to the
// caller.
void GameDataLoader::RequestGameData(const InitCallback& nextStep) {
  loading->nextStep = nextStep;
  RunCallbacks();
}

void GameDataLoader::RequestGameData(Component* /*routineHolder*/,
                                     const InitCallback& /*nextStep*/) {
  NOT_BUILT();
}

// Only addresses that the gateway has named replace the running ones.
void GameDataLoader::RunCallbacks() {
  // The loop runs over a copy, so a callback may register another one without invalidating the
  // iteration; the new one waits for the next run.
  for (const InitCallback& callback : std::vector(loading->callbacks)) callback();
  // Copied for the same reason: a step that requests game data again replaces loading->nextStep
  // while it is still running.
  if (const InitCallback next = loading->nextStep) next();
  const std::shared_ptr<VersionCheckEx_GatewayRef> gateway = *sGateway;
  // Without a gateway answer, or with a code other than 0, both proxies keep their settings.
  if (!gateway || gateway->code != 0) return;
  if (!gateway->snsUrl.empty()) ZVSnsProxy::Instance()->setSnsConfig("serverUrl", gateway->snsUrl);
  // Host and port go together: a host with port 0 changes neither, so the chat proxy is not left
  // with half a new address.
  if (gateway->socketIp.empty() || gateway->socketPort <= 0) return;
  ZVChatProxy::Instance()->setChatConfig("REQUEST_SERVER", gateway->socketIp);
  ZVChatProxy::Instance()->setChatConfig("REQUEST_PORT", gateway->socketPort);
}

void GameDataLoader::FailLoad(const std::string& reason) {
  Log::error("Fail to load game data: {}", reason);
  // Without an SnsGlobal there is no dialog to open, and the log line is the only trace.
  if (const SnsGlobal* global = SnsGlobal::instance()) {
    global->dialogUI->InitSimple({Owner::always(), &SnsGlobal::GameQuit},
                                 Conf::LangMappingKeys::WM_DOWNLOAD_FAILED());
  }
}

Asset* GameDataLoader::Load(const std::string& name, const Type& type) {
  if (loading->bundle) {
    // A miss in the bundle is not final; the search goes on among the built-in assets.
    if (void* found = loading->bundle->load(name, type)) return static_cast<Asset*>(found);
  }
  const Ref<Asset>* const known = DictLocalGameData().find(name);
  if (!known || !*known) return nullptr;
  const Asset& asset = **known;
  // Compares the asset's dynamic type with the requested one, so a known name of another type
  // gives null instead of an asset the caller would cast wrongly.
  return Type::required(typeid(asset)).is(type) ? known->get() : nullptr;
}

Asset* GameDataLoader::Load(const std::string& name) { return Load(name, typeOf<Asset>()); }

const Dictionary<std::string, Ref<Asset>>& GameDataLoader::DictLocalGameData() {
  // The index is built on first use and then kept, even if no loader was found, in which case it
  // stays empty. If two assets have the same name, the later one wins.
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

Routine GameDataLoader::Download(Ref<Component> /*routineHolder*/, std::string /*version*/) {
  NOT_BUILT();
}

Routine GameDataLoader::Open(Ref<Bundle> /*fetched*/) { NOT_BUILT(); }

DESCRIBE(GameDataLoader::RequestGameDataVersionEvent, CommonSnsEvent) {}

void GameDataLoader::RequestGameDataVersionEvent::response(int /*code*/) { NOT_BUILT(); }
