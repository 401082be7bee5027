/*
 * Ties the request queue to the life of a component: waking and starting bring in the server's
 * settings and the heartbeat, each frame drives ZVSnsManager::update(), and destruction sends what
 * is left. Most other methods pass straight on to the manager, the compression or the JSON code.
 * Settings and queue operations can also be reached by name, through the descriptions of
 * ZVSnsConfig and ZVSnsManager, with errors logged. The configured mode decides which data class
 * new requests get.
 */
#include "net/requests/ZVSnsProxy.h"

#include "api/player/GameOfflineEvent.h"
#include "boot/start/ServerConfig.h"
#include "core/json/RuntimeJSON.h"
#include "core/logs/ZVGdb.h"
#include "engine/time/Clock.h"
#include "net/requests/AssetsHelper.h"
#include "net/requests/SnsHeartbeatEvent.h"
#include "net/requests/SnsZlib.h"
#include "net/requests/ZVDataProxy.h"
#include "net/requests/ZVSnsConfig.h"
#include "net/requests/ZVSnsData.h"
#include "net/session/SendQuitAllEvents.h"
#include "ui/windows/UISingletonManager.h"

DESCRIBE(ZVSnsProxy::ISnsDestroy) {}

DESCRIBE(ZVSnsProxy, Component) {
  HANDLERS(OnHeartbeatReceived);
  FUNCTIONS(Instance, addToSendQueue);
}

// Remembers how many crucial requests wait, and the destructor merges those queued since. With 2
// waiting before and 3 added, the 3 become one batch. Keep the object within a frame: once the
// queue sends a request, the count no longer marks the same place.
SentTogether::SentTogether() : waitingBefore_(ZVSnsManager::Instance()->WaitingCount()) {}

SentTogether::~SentTogether() {
  const auto carrier = std::make_shared<SendQuitAllEvents>();
  // With fewer than two new requests there is no batch, and a single one stays queued as it is.
  if (const auto batch = ZVSnsManager::Instance()->MergeSince(waitingBefore_, carrier))
    batch->TellMembers();
}

Ref<ZVSnsProxy> ZVSnsProxy::Instance() {
  return UISingletonManager::Instance()->Singleton<ZVSnsProxy>();
}

bool ZVSnsProxy::IsCreated() { return UISingletonManager::IsCreated(); }

void ZVSnsProxy::onWake() {
  // Without a server configuration the address keeps the value it had.
  if (const ServerConfig* config = AssetsHelper::Instance()->SvConfig()) {
    setSnsConfig("serverUrl", config->snsCf.snsUrl);
  }
}

void ZVSnsProxy::onStart() {
  const auto heartbeat = std::make_shared<SnsHeartbeatEvent>();
  heartbeat->SetSnsDlg({this, &ZVSnsProxy::OnHeartbeatReceived});
  // Set before the configuration is looked at, so there is a heartbeat even when that is absent.
  ZVSnsManager::Instance()->setHeartEvent(heartbeat);

  const ServerConfig* config = AssetsHelper::Instance()->SvConfig();
  if (!config) return;
  const SnsConfig& sns = config->snsCf;
  // The names must be those of fields in ZVSnsConfig; a name without a field is logged and
  // skipped. Going through setSnsConfig() also puts the time-outs through its check.
  const std::initializer_list<std::pair<const char*, Value>> settings = {
      {"heartDelta", sns.snsHeartDelta}, {"useZlib", sns.snsUseZlib},
      {"useMD5", sns.snsUseMD5},         {"useHash", sns.snsUseHash},
      {"useQueue", sns.snsUseQueue},     {"retryTimes", sns.snsRetryTimes},
      {"errorTimes", sns.snsErrorTimes}, {"timeouts", sns.snsTimeouts}};
  for (const auto& [name, value] : settings) setSnsConfig(name, value);
}

// Real frame time is what the heartbeat interval is counted in.
void ZVSnsProxy::onFrame() { ZVSnsManager::Instance()->update(Clock::realFrameTime()); }

// Observers come first, so that requests they queue still join the merged upload. The offline
// event is queued after them, and then everything is merged and sent.
void ZVSnsProxy::onDestroy() {
  ZVTools::ZVGdb::E("ZVSnsProxy.OnDestroy!");
  mObserver.Notify();
  if (ZVSnsData::IsLogined()) addToSendQueue(std::make_shared<GameOfflineEvent>());
  SendMergeEventsImmediately();
}

void ZVSnsProxy::addToSendQueue(const std::shared_ptr<ZVSnsEvent>& request) {
  ZVSnsManager::Instance()->addMessage(request);
}

bool ZVSnsProxy::addListener(const SnsReceived& listener, bool isTop) {
  return ZVSnsManager::Instance()->addListener(listener, isTop);
}

bool ZVSnsProxy::removeListener(const SnsReceived& listener) {
  return ZVSnsManager::Instance()->removeListener(listener);
}

bool ZVSnsProxy::removeListener(const Owner& target) {
  return ZVSnsManager::Instance()->removeListener(target);
}

void ZVSnsProxy::SendHeartbeat() { ZVSnsManager::Instance()->SendHeartbeat(); }

void ZVSnsProxy::clearQueue() { ZVSnsManager::Instance()->clearQueue(); }

void ZVSnsProxy::EndSession() { ZVSnsManager::Instance()->EndSession(); }

void ZVSnsProxy::EndGame() { ZVSnsManager::Instance()->EndGame(); }

void ZVSnsProxy::sendAllEventsImmediately() {
  ZVSnsManager::Instance()->sendAllEventsImmediately();
}

// Makes a fresh carrier for each call, since a request is sent once. It stays unused when fewer
// than two crucial requests wait.
void ZVSnsProxy::SendMergeEventsImmediately() {
  ZVSnsManager::Instance()->SendMergeEventsImmediately(std::make_shared<SendQuitAllEvents>());
}

void ZVSnsProxy::RegisterTypeParse(const std::string& typeName, const TypeParser& parser) {
  ZVSnsManager::Instance()->RegisterTypeParse(typeName, parser);
}

float ZVSnsProxy::NextMessageTime() const { return ZVSnsManager::Instance()->NextMessageTime(); }

std::string ZVSnsProxy::CompressString(const std::string& text) {
  return SnsZlib::Instance()->compressString(text);
}

std::string ZVSnsProxy::DecompressBytes(const std::string& bytes) {
  return SnsZlib::Instance()->decompressBytes(bytes);
}

std::string ZVSnsProxy::CompressZlibBts(const std::string& text) {
  return SnsZlib::Instance()->CompressZlibBts(text);
}

std::string ZVSnsProxy::DecompressZlibBts(const std::string& bytes) {
  return SnsZlib::Instance()->DecompressZlibBts(bytes);
}

std::string ZVSnsProxy::DecompressMemoryBytes(const std::string& bytes) {
  return SnsZlib::Instance()->DecompressMemoryBytes(bytes);
}

std::string ZVSnsProxy::jsonEncode(const JsonValue& value) {
  return VqJson::RuntimeJSON::jsonEncode(value);
}

JsonValue ZVSnsProxy::jsonDecode(const std::string& text) {
  return VqJson::RuntimeJSON::jsonDecode(text);
}

// A mode without a case of its own gets the plain ZVSnsData.
const Type& ZVSnsProxy::DataType() {
  switch (ZVSnsConfig::Instance()->useNewApi) {
    case ZVSnsConfig::SnsModeWeb:
      return typeOf<ZVSnsWebData>();
    case ZVSnsConfig::SnsModeBrisko:
      return typeOf<ZVSnsBriskoData>();
    default:
      return typeOf<ZVSnsData>();
  }
}

std::shared_ptr<ZVSnsData> ZVSnsProxy::createSnsData() {
  // The static cast checks nothing, so a class added to DataType() must derive from ZVSnsData.
  return std::static_pointer_cast<ZVSnsData>(DataType().make());
}

// Takes effect with the next request that is made, because a request creates its data in its
// constructor.
void ZVSnsProxy::SetSnsNewApiMode(int mode) { setSnsConfig("useNewApi", mode); }

// Null for an unknown name, which is logged here; callers need not report it again.
static const Field* setting(const std::string& name) {
  const Field* field = typeOf<ZVSnsConfig>().field(name);
  if (!field) Log::error("there is no setting {:?} of the requests to the backend", name);
  return field;
}

Value ZVSnsProxy::getSnsConfig(const std::string& name) const {
  const Field* field = setting(name);
  return field ? field->get(ZVSnsConfig::Instance()) : Value();
}

void ZVSnsProxy::setSnsConfig(const std::string& name, const Value& value) {
  // Written as a negation so that NaN is refused too; a comparison with <= 0 would let it through.
  const auto unusable = [](float timeout) { return !(timeout > 0); };
  if (name == "timeouts") {
    const auto timeouts = value.as<std::vector<float>>();
    // One bad entry refuses the whole list: 10 and 0 together change nothing, and the former
    // time-outs stay.
    if (timeouts.empty() || std::ranges::any_of(timeouts, unusable)) {
      Log::error(
          "requests keep their time-outs: the new ones hold none, or one that is not above 0");
      return;
    }
  }
  const Field* field = setting(name);
  // Reports a value that the field does not accept. An unknown name has been logged by setting()
  // already.
  if (field && !field->set(ZVSnsConfig::Instance(), value)) {
    Log::error("the setting {} of the requests to the backend cannot be {:?}", name, value.text());
  }
}

// Goes by the name alone and gives the first function that bears it, or null. The pointer leads
// into the type's own list, so the caller must not delete it.
const Function* ZVSnsProxy::getSnsMethod(const std::string& name) const {
  const std::vector<Function>& known = typeOf<ZVSnsManager>().functions;
  const auto found = std::ranges::find(known, name, &Function::name);
  return found == known.end() ? nullptr : &*found;
}

Value ZVSnsProxy::callSnsMethod(const std::string& name, const ValueList& arguments) const {
  const int count = static_cast<int>(arguments.size());
  // The arguments take part in the search, so a known name with unsuitable arguments is reported
  // like an unknown one, and the result is none.
  const Function* const method = typeOf<ZVSnsManager>().function(name, arguments.data(), count);
  if (method) return method->call(ZVSnsManager::Instance(), arguments.data());
  Log::error("the queue of requests has no operation {:?} that takes these arguments", name);
  return {};
}

int ZVSnsProxy::StopAutoUpdate() const { return ZVSnsConfig::Instance()->mStopAutoUpdate; }

// The number is stored, not counted: one call with 0 lifts the stop however often it was set.
// Values above 0 hold back crucial requests in update().
void ZVSnsProxy::StopAutoUpdate(int stop) { ZVSnsConfig::Instance()->mStopAutoUpdate = stop; }

// Refreshed by update() while the stop is on; at other times this is the last count taken then.
int ZVSnsProxy::QueueCount() const { return ZVSnsConfig::Instance()->queueCount; }

// Passes each heartbeat's reply on to mHeartDlg. This is the way to hear of successful ones, which
// the manager keeps from its listeners.
void ZVSnsProxy::OnHeartbeatReceived(const std::shared_ptr<ZVSnsEvent>& request) {
  mHeartDlg(request);
}

void ZVSnsProxy::SnsObserver::AddObserver(ISnsDestroy* observer) {
  // Actions on the same object and method compare equal, so an observer added twice is notified
  // once, and RemoveObserver() finds it with a newly built Action.
  const Action added(observer, &ISnsDestroy::OnSnsDestroy);
  if (std::ranges::find(mObservers, added) == mObservers.end()) mObservers.push_back(added);
}

void ZVSnsProxy::SnsObserver::RemoveObserver(ISnsDestroy* observer) {
  std::erase(mObservers, Action(observer, &ISnsDestroy::OnSnsDestroy));
}

void ZVSnsProxy::SnsObserver::Notify() {
  // A copy, so that an observer may add or remove entries while it is being told.
  const std::vector<Action> present = mObservers;
  // Runs from the last added to the first: A, B, C are told as C, B, A. One that throws does not
  // keep the others from being told.
  for (auto observer = present.rbegin(); observer != present.rend(); ++observer) {
    guarded("the end of the requests", [&] { (*observer)(); });
  }
}
