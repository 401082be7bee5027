/*
 * Describes the shared base of the older store adapters as a Component and defines its two
 * helpers, one run as a Routine and one that returns a Value at once.
 */
#include "channels/OldStoreProxy.h"

#include "engine/time/Routine.h"

DESCRIBE(OldStoreProxy, Component) {}

Routine OldStoreProxy::PostOrder(Order /*order*/,
                                 Delegate<void(const std::string& orderId)> /*accepted*/) {
  NOT_BUILT();
}

Value OldStoreProxy::CallActivity(const std::string& /*function*/, const ValueList& /*args*/) {
  NOT_BUILT();
}
