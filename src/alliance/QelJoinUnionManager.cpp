/*
 * Offers an alliance to players who have none and keeps the list of alliance help requests up to
 * date. A long enough build starts a delayed routine, which queues a QelGetNewbieUnionEvent when
 * the delay ends. Help requests go out through SendUnionHelp, and their replies are merged into
 * mStatusData. Both paths first ask HasNewbieSystem, which loads the configuration on first use.
 */
#include "alliance/QelJoinUnionManager.h"

#include "alliance/GuildInfoData.h"
#include "alliance/QelGetNewbieUnionEvent.h"
#include "alliance/UnionHelpStatusData.h"
#include "api/SendUnionHelpEvent.h"
#include "config/core/GameplayConfManager.h"
#include "engine/time/Routine.h"
#include "game/PlayerData.h"
#include "game/PlayerManager.h"
#include "net/SnsGlobal.h"
#include "net/ZVSnsProxy.h"

namespace QelTut {

DESCRIBE(QelJoinUnionManager::NewbieConf) {
  FIELDS(HasNewbieSystem, NewbieUnionDelayTime, NewbieUnionMinBuildingTime);
}

DESCRIBE(QelJoinUnionManager) {}

bool QelJoinUnionManager::HasNewbieSystem() {
  // A failed load leaves mCfg null, so the next call tries again and this one returns false.
  if (!mCfg) mCfg = Conf::GameplayConfManager::Instance()->GetConfig<NewbieConf>();
  return mCfg && mCfg->HasNewbieSystem > 0;
}

// Each build that passes the checks restarts the wait. With a delay of 10 seconds, builds at 0 and
// 6 seconds lead to one offer at 16, not at 10. A build that fails a check returns before the
// stop, so a wait already running goes on.
void QelJoinUnionManager::ShowJoinUnion(int buildTime) {
  // A negative tutorial value counts as finished; 0 and above mean it is still running.
  const bool tutorialOver = PlayerManager::instance()->Player->GetTutorial() < 0;
  // HasNewbieSystem must stay first: it loads mCfg, and only when it returns true is mCfg known to
  // be non-null for the last test. A build exactly as long as the minimum passes.
  if (!HasNewbieSystem() || mShowDialog || !tutorialOver || !CheckJionUnion() ||
      buildTime < mCfg->NewbieUnionMinBuildingTime) {
    return;
  }
  // The time counts from the last such build; the screen may be gone by then.
  SnsGlobal* services = SnsGlobal::instance();
  // The name must match the one given to the new routine below, or the old wait would survive and
  // a second offer would follow.
  services->stopRoutines("offer an alliance");
  services->run(OfferLater(float(mCfg->NewbieUnionDelayTime)).named("offer an alliance"));
}

Routine QelJoinUnionManager::OfferLater(float delay) {
  co_await seconds(delay);
  // Set after the wait, not before it, so that later builds can still restart the delay. From here
  // on ShowJoinUnion turns them away.
  mShowDialog = true;
  const auto evt = std::make_shared<QelGetNewbieUnionEvent>();
  evt->SetSnsDlg({this, &QelJoinUnionManager::OnGetNewbieUnionReceived});
  ZVSnsProxy::Instance()->addToSendQueue(evt);
}

// True when the player has no guild. Player and GuildInfo are dereferenced unchecked, so both must
// be loaded before this is called.
bool QelJoinUnionManager::CheckJionUnion() const {
  return !PlayerManager::instance()->Player->GuildInfo->HasGuild;
}

void QelJoinUnionManager::OpenJoinUnionDialog(const std::string& /*union_id*/, int /*flag*/,
                                              const std::string& /*msg*/) {
  NOT_BUILT();
}

void QelJoinUnionManager::OpenJoinUnionDialog(
    const protocol::s2c::Scmd30010_UnionInviteNotifyMessage& /*msg*/) {
  NOT_BUILT();
}

// Gives null while no status data is held; UpdateHelpItemData reads a null result as a building
// not yet listed.
std::shared_ptr<HelpItemData> QelJoinUnionManager::GetHelpItem(int buildID) const {
  return mStatusData ? Conf::FirstRow(mStatusData->items, &HelpItemData::buildID, buildID)
                     : nullptr;
}

// Does nothing while the newbie system is off. The reply arrives later in
// OnRequestUnionHelpReceived, so the help list is unchanged when this returns.
void QelJoinUnionManager::SendUnionHelp(int buildID) {
  if (!HasNewbieSystem()) return;
  const auto evt = std::make_shared<SendRequestUnionHelpEvent>();
  evt->SetBuildingId(buildID);
  evt->SetSnsDlg({this, &QelJoinUnionManager::OnRequestUnionHelpReceived});
  ZVSnsProxy::Instance()->addToSendQueue(evt);
}

// Merges one item by buildID, so a building already listed doesn't get a second entry. Without
// status data the item is dropped.
void QelJoinUnionManager::UpdateHelpItemData(const std::shared_ptr<HelpItemData>& item) {
  if (!item || !mStatusData) return;
  if (const auto held = GetHelpItem(item->buildID)) {
    // Just the two times are copied into the held object, so whoever shares that object sees the
    // new values and its other fields stay.
    held->lastRequestTime = item->lastRequestTime;
    held->currentRequestTime = item->currentRequestTime;
  } else {
    mStatusData->items.push_back(item);
  }
}

void QelJoinUnionManager::InitButtonConfs() { NOT_BUILT(); }

void QelJoinUnionManager::OnDialogButtonClick(const std::string& /*name*/) { NOT_BUILT(); }

void QelJoinUnionManager::OnConfirmJoinUnion(bool /*ret*/) { NOT_BUILT(); }

void QelJoinUnionManager::OnGetNewbieUnionReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

void QelJoinUnionManager::OnRequestUnionHelpReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  // The callback receives the base event type; an event of another type casts to null and is
  // ignored, as is a reply with a non-zero error code.
  const auto help = std::dynamic_pointer_cast<SendRequestUnionHelpEvent>(evt);
  if (!help || help->CodeErr() != 0) return;
  // The reply's item may still be null, which UpdateHelpItemData checks.
  if (const auto reply = help->Data()) UpdateHelpItemData(reply->item);
}

}  // namespace QelTut
