/*
 * Defines a manager that takes events in through addMessage(), is driven by update() with the time
 * passed, and has listeners for replies. Its methods treat crucial and insignificant events apart,
 * look after a heartbeat and work on ZVDataProxy objects. Each body is NOT_BUILT() alone.
 */
#include "net/ZVSnsManager.h"

DESCRIBE(ZVSnsManager) {}

void ZVSnsManager::addMessage(const std::shared_ptr<ZVSnsEvent>& /*request*/) { NOT_BUILT(); }

void ZVSnsManager::update(float /*deltaTime*/) { NOT_BUILT(); }

bool ZVSnsManager::addListener(const SnsReceived& /*listener*/, bool /*isTop*/) { NOT_BUILT(); }

bool ZVSnsManager::removeListener(const SnsReceived& /*listener*/) { NOT_BUILT(); }

// Removes by owner, where the other overload takes one listener.
bool ZVSnsManager::removeListener(const Owner& /*target*/) { NOT_BUILT(); }

void ZVSnsManager::setHeartEvent(const std::shared_ptr<ZVSnsEvent>& /*request*/) { NOT_BUILT(); }

void ZVSnsManager::SendHeartbeat() { NOT_BUILT(); }

float ZVSnsManager::NextMessageTime() const { NOT_BUILT(); }

void ZVSnsManager::clearQueue() { NOT_BUILT(); }

void ZVSnsManager::sendAllEventsImmediately() { NOT_BUILT(); }

// The carrier is the caller's to supply here; ZVSnsProxy has a method of this name without a
// parameter.
void ZVSnsManager::SendMergeEventsImmediately(const std::shared_ptr<ZVSnsEvent>& /*carrier*/) {
  NOT_BUILT();
}

void ZVSnsManager::RegisterTypeParse(const std::string& /*typeName*/,
                                     const TypeParser& /*conversion*/) {
  NOT_BUILT();
}

void ZVSnsManager::StartNextCrucial() { NOT_BUILT(); }

void ZVSnsManager::WatchIncoming() { NOT_BUILT(); }

void ZVSnsManager::SendInsignificant() { NOT_BUILT(); }

void ZVSnsManager::DeliverInsignificant() { NOT_BUILT(); }

void ZVSnsManager::UpdateHeartbeat(float /*deltaTime*/) { NOT_BUILT(); }

void ZVSnsManager::DoProxy(ZVDataProxy& /*proxy*/) { NOT_BUILT(); }

void ZVSnsManager::DoMember(ZVDataProxy& /*member*/, const std::shared_ptr<JsonMap>& /*reply*/) {
  NOT_BUILT();
}

void ZVSnsManager::Deliver(ZVDataProxy& /*proxy*/) { NOT_BUILT(); }

// The map comes as a non-const reference, so it can be converted in place.
void ZVSnsManager::ConvertData(JsonMap& /*sendData*/) { NOT_BUILT(); }
