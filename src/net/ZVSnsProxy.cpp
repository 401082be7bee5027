/*
 * Defines the component through which the program reaches the sending of events. Many of its
 * methods have the names of ZVSnsManager's: listeners, heartbeat, queue and type parsers. Beside
 * them stand static-style helpers for compression and JSON, settings by name, and observers told
 * through SnsObserver. Each body is NOT_BUILT() alone.
 */
#include "net/ZVSnsProxy.h"

// ISnsDestroy is an alias, so the type described is ZVSnsProxy_ISnsDestroy.
DESCRIBE(ZVSnsProxy::ISnsDestroy) {}

// OnHeartbeatReceived is listed by name under HANDLERS, so a rename of the method has to be made
// here too.
DESCRIBE(ZVSnsProxy, Component) { HANDLERS(OnHeartbeatReceived); }

ZVSnsProxy* ZVSnsProxy::Instance() { NOT_BUILT(); }

bool ZVSnsProxy::IsCreated() { NOT_BUILT(); }

void ZVSnsProxy::addToSendQueue(const std::shared_ptr<ZVSnsEvent>& /*request*/) { NOT_BUILT(); }

bool ZVSnsProxy::addListener(const SnsReceived& /*listener*/, bool /*isTop*/) { NOT_BUILT(); }

bool ZVSnsProxy::removeListener(const SnsReceived& /*listener*/) { NOT_BUILT(); }

bool ZVSnsProxy::removeListener(const Owner& /*target*/) { NOT_BUILT(); }

void ZVSnsProxy::SendHeartbeat() { NOT_BUILT(); }

void ZVSnsProxy::clearQueue() { NOT_BUILT(); }

void ZVSnsProxy::sendAllEventsImmediately() { NOT_BUILT(); }

void ZVSnsProxy::SendMergeEventsImmediately() { NOT_BUILT(); }

void ZVSnsProxy::RegisterTypeParse(const std::string& /*typeName*/, const TypeParser& /*parser*/) {
  NOT_BUILT();
}

float ZVSnsProxy::NextMessageTime() const { NOT_BUILT(); }

// The result is binary data in a std::string. It may hold zero bytes, so take its length from
// size() and do not pass it on as a C string.
std::string ZVSnsProxy::CompressString(const std::string& /*text*/) { NOT_BUILT(); }

std::string ZVSnsProxy::DecompressBytes(const std::string& /*bytes*/) { NOT_BUILT(); }

std::string ZVSnsProxy::CompressZlibBts(const std::string& /*text*/) { NOT_BUILT(); }

std::string ZVSnsProxy::DecompressZlibBts(const std::string& /*bytes*/) { NOT_BUILT(); }

std::string ZVSnsProxy::DecompressMemoryBytes(const std::string& /*bytes*/) { NOT_BUILT(); }

std::string ZVSnsProxy::jsonEncode(const JsonValue& /*value*/) { NOT_BUILT(); }

JsonValue ZVSnsProxy::jsonDecode(const std::string& /*text*/) { NOT_BUILT(); }

const Type& ZVSnsProxy::DataType() { NOT_BUILT(); }

// Returned as a pointer to the base, so ZVSnsWebData or ZVSnsBriskoData fits as well.
std::shared_ptr<ZVSnsData> ZVSnsProxy::createSnsData() { NOT_BUILT(); }

void ZVSnsProxy::SetSnsNewApiMode(int /*mode*/) { NOT_BUILT(); }

Value ZVSnsProxy::getSnsConfig(const std::string& /*name*/) const { NOT_BUILT(); }

void ZVSnsProxy::setSnsConfig(const std::string& /*name*/, const Value& /*value*/) { NOT_BUILT(); }

int ZVSnsProxy::StopAutoUpdate() const { NOT_BUILT(); }

// The setter takes an int and not a bool, as the getter returns one.
void ZVSnsProxy::StopAutoUpdate(int /*stop*/) { NOT_BUILT(); }

int ZVSnsProxy::QueueCount() const { NOT_BUILT(); }

void ZVSnsProxy::OnHeartbeatReceived(const std::shared_ptr<ZVSnsEvent>& /*request*/) {
  NOT_BUILT();
}

void ZVSnsProxy::onWake() { NOT_BUILT(); }

void ZVSnsProxy::onStart() { NOT_BUILT(); }

void ZVSnsProxy::onFrame() { NOT_BUILT(); }

void ZVSnsProxy::onDestroy() { NOT_BUILT(); }

// A raw pointer shares no ownership, so registering cannot keep the observer alive.
void ZVSnsProxy::SnsObserver::AddObserver(ISnsDestroy* /*observer*/) { NOT_BUILT(); }

void ZVSnsProxy::SnsObserver::RemoveObserver(ISnsDestroy* /*observer*/) { NOT_BUILT(); }

void ZVSnsProxy::SnsObserver::Notify() { NOT_BUILT(); }
