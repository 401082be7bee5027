/*
 * Tells the current platform that a role was created, whichever adapter type it matches.
 */
#include "channels/CurrentPlatform.h"

#include "channels/YijieAdapter.h"
#include "channels/ZVSdkAdapter.h"

void QuvSP::reportNewRole() {
  // The two lookups are independent; a null result skips its call, so with no match nothing is
  // reported.
  if (auto channel = currentPlatform<YijieAdapter>()) channel->QuvCreateRole();
  if (auto sdk = currentPlatform<ZVSdkAdapter>()) sdk->QuvCreateRole();
}
