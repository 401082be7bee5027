/*
 * Describes the network-lag component, reached through Instance(). It has a list of UI objects, a
 * duration and a retry handler that takes a count. Its NetSk states are None, Waiting, Display and
 * Done.
 */
#include "ui/NetLagManager.h"

namespace QuvUI {

DESCRIBE(NetLagManager, Component) {
  PARTS(goUis, mDuration);
  HANDLERS(OnSnsRetry);
}

NetLagManager* NetLagManager::Instance() { NOT_BUILT(); }

bool NetLagManager::IsCreated() { NOT_BUILT(); }

void NetLagManager::Init() { NOT_BUILT(); }

void NetLagManager::OnSnsRetry(int /*cnt*/) { NOT_BUILT(); }

void NetLagManager::onFrame() { NOT_BUILT(); }

void NetLagManager::onDestroy() { NOT_BUILT(); }

DESCRIBE_ENUM(NetLagManager::NetSk) { MEMBERS(None, Waiting, Display, Done); }

}  // namespace QuvUI
