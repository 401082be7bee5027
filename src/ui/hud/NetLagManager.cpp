/*
 * Keeps one notice of a slow network and drives it from the repetition count that requests report
 * through a shared trigger. A count of 1 only starts a timer in onFrame; a higher count, or the
 * timer running past mDuration, shows goUis, and a count below 1 hides it. Init must have run
 * before any repetition is heard of.
 */
#include "ui/hud/NetLagManager.h"

#include "engine/object/Node.h"
#include "engine/store/Resources.h"
#include "engine/time/Clock.h"
#include "net/requests/ZVSnsEvent.h"
#include "net/session/SnsGlobal.h"
#include "ui/dialogs/PopupTips.h"

namespace QuvUI {

DESCRIBE(NetLagManager, Component) {
  PARTS(goUis, mDuration);
  HANDLERS(OnSnsRetry);
}

NetLagManager* NetLagManager::Instance() {
  if (*live<NetLagManager>) return *live<NetLagManager>;
  const NetLagManager* const pfb = Resources::load<NetLagManager>("NetLag/NetLagManager");
  if (!pfb) {
    Log::error("There is no template \"NetLag/NetLagManager\": a slow network is not shown");
    return nullptr;
  }
  SnsGlobal* const global = SnsGlobal::instance();
  Node* const beside = global && global->popupTips ? global->popupTips->node().parent() : nullptr;
  *live<NetLagManager> = Node::instantiate(pfb, beside);
  (*live<NetLagManager>)->node().localPosition({});
  (*live<NetLagManager>)->node().localScale(Vec3::one());
  return *live<NetLagManager>;
}

bool NetLagManager::IsCreated() { return bool(*live<NetLagManager>); }

void NetLagManager::Init() { *ZVSnsEvent::sOnRetryTrigger = {this, &NetLagManager::OnSnsRetry}; }

void NetLagManager::OnSnsRetry(int cnt) {
  mElapseTime = 0;
  if (cnt == 1) {
    mState = NetSk::Waiting;
    return;
  }
  goUis->active(cnt > 1);
  mState = cnt > 1 ? NetSk::Display : NetSk::Done;
}

void NetLagManager::onFrame() {
  if (mState != NetSk::Waiting) return;
  mElapseTime += Clock::frameTime();
  // Running out of time is treated like a second repetition, which leaves Waiting and so ends the
  // timing.
  if (mElapseTime > mDuration) OnSnsRetry(2);
}

void NetLagManager::onDestroy() {
  // Only the live instance clears the trigger, so that another copy going away does not silence
  // it.
  if (*live<NetLagManager> != this) return;
  *live<NetLagManager> = nullptr;
  *ZVSnsEvent::sOnRetryTrigger = nullptr;
}

DESCRIBE_ENUM(NetLagManager::NetSk) { MEMBERS(None, Waiting, Display, Done); }

}  // namespace QuvUI
