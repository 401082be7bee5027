/*
 * Describes the Ccoo store as an OldStoreProxy and defines its creation, login and payment calls.
 */
#include "channels/CcooProxy.h"

#include "engine/time/Routine.h"

DESCRIBE(CcooProxy, OldStoreProxy) {}

Ref<CcooProxy> CcooProxy::Instance() { NOT_BUILT(); }

bool CcooProxy::IsCreated() { NOT_BUILT(); }

void CcooProxy::Init(const Action& /*callback*/) { NOT_BUILT(); }

void CcooProxy::Login() { NOT_BUILT(); }

// The site id is passed with the payment itself. originalPrice precedes price, and the compiler
// can't notice if they are swapped.
int CcooProxy::pay(const std::string& /*productId*/, const std::string& /*productName*/,
                   double /*originalPrice*/, double /*price*/, const std::string& /*uid*/,
                   int /*siteId*/) {
  NOT_BUILT();
}

Routine CcooProxy::LoginResult(float /*delay*/) { NOT_BUILT(); }
