/*
 * Leads a player without an alliance to the invitation dialog in two ways. For a new player, a
 * long enough build starts a delay, then a request, and Offer() passes the reply on; an invitation
 * by another player arrives as Scmd11200 and goes to the dialog directly. Both end in
 * OpenJoinUnionDialog(), which waits for its turn and keeps the alliance's id in m_union_id for a
 * click on Yes. Apart from that, mStatusData holds the help requests, updated from the replies.
 * HasNewbieSystem() switches both ways and the sending of help requests.
 */
#include "alliance/guild/QelJoinUnionManager.h"

#include "alliance/guild/GuildInfoData.h"
#include "alliance/guild/QelGetNewbieUnionEvent.h"
#include "alliance/guild/UnionHelpStatusData.h"
#include "api/alliance/SendUnionHelpEvent.h"
#include "config/core/GameplayConfManager.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "game/AtHand.h"
#include "game/OpenInTurn.h"
#include "game/player/PlayerData.h"
#include "l10n/LangMappingKeys.h"
#include "net/commands/Scmd10000.h"
#include "net/commands/Scmd30010.h"
#include "net/link/OnCommand.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "scripting/Player2PlayerProxy.h"

namespace QelTut {

DESCRIBE(QelJoinUnionManager::NewbieConf) {
  FIELDS(HasNewbieSystem, NewbieUnionDelayTime, NewbieUnionMinBuildingTime);
}

DESCRIBE(QelJoinUnionManager) {}

bool QelJoinUnionManager::HasNewbieSystem() {
  // Read once and then kept; while there is no table, the answer is no and the next call tries
  // again.
  if (!mCfg) mCfg = Conf::GameplayConfManager::Instance()->GetConfig<NewbieConf>();
  return mCfg && mCfg->HasNewbieSystem > 0;
}

void QelJoinUnionManager::ShowJoinUnion(int buildTime) {
  const bool tutorialOver = player().GetTutorial() < 0;
  // HasNewbieSystem() has to stand first, for it fills mCfg, which the last condition reads.
  if (!HasNewbieSystem() || mShowDialog || !tutorialOver || !CheckJionUnion() ||
      buildTime < mCfg->NewbieUnionMinBuildingTime) {
    return;
  }
  // The time counts from the last such build; the screen may be gone by then.
  SnsGlobal* services = SnsGlobal::instance();
  // A further build replaces a waiting offer: with a delay of 60 seconds and builds at 0 and 40,
  // the request goes out at 100.
  services->stopRoutines("offer an alliance");
  services->run(OfferLater(float(mCfg->NewbieUnionDelayTime)).named("offer an alliance"));
}

Routine QelJoinUnionManager::OfferLater(float delay) {
  co_await seconds(delay);
  // Set before the request, so that a build begun while the reply is on its way does not lead to a
  // second offer. It stays set if the reply is an error.
  mShowDialog = true;
  askInBackground(this, std::make_shared<QelGetNewbieUnionEvent>(),
                  [this](const auto& offered) { Offer(*offered); });
}

bool QelJoinUnionManager::CheckJionUnion() const { return !player().GuildInfo->HasGuild; }

void QelJoinUnionManager::OpenJoinUnionDialog(const std::string& union_id, int flag,
                                              const std::string& msg) {
  protocol::s2c::Scmd30010_UnionInviteNotifyMessage offer;
  offer.union_id = union_id;
  offer.flag = flag;
  OpenJoinUnionDialog(offer, msg);
}

void QelJoinUnionManager::OpenJoinUnionDialog(
    const protocol::s2c::Scmd30010_UnionInviteNotifyMessage& msg,
    const std::optional<std::string>& words) {
  if (!HasNewbieSystem()) return;
  // The function may run after this method has returned, so it holds copies of msg and words.
  openInTurn({this, [this, msg, words]() -> Node* {
                if (!CheckJionUnion()) return nullptr;  // he has found one meanwhile
                // Stored when the dialog's turn comes and not when it is queued, so that a waiting
                // invitation does not change the id of the one on screen.
                m_union_id = msg.union_id;
                using Conf::LangMappingKeys;
                QelJoinInviteDialogUI& dialog = QelJoinInviteDialogUI::Instance();
                // The order matters: OnDialogButtonClick() gets the place in this list, 0 for
                // Close, 1 for Yes, 2 for No.
                dialog.SetButtons({{"Panel/btnClose", ""},
                                   {"Panel/btnYes", LangMappingKeys::IET_ACCEPT()},
                                   {"Panel/btnNo", LangMappingKeys::IET_REJECT()}},
                                  {this, &QelJoinUnionManager::OnDialogButtonClick});
                dialog.SetUnionDesc(msg);
                if (words) dialog.SetMessage(*words);
                dialog.Open();
                return dialog.Root();
              }});
}

std::shared_ptr<HelpItemData> QelJoinUnionManager::GetHelpItem(int buildID) const {
  return mStatusData ? Conf::FirstRow(mStatusData->items, &HelpItemData::buildID, buildID)
                     : nullptr;
}

void QelJoinUnionManager::SendUnionHelp(int buildID) {
  if (!HasNewbieSystem()) return;
  const auto evt = std::make_shared<SendRequestUnionHelpEvent>();
  evt->SetBuildingId(buildID);
  askBackend(this, evt, [this](const auto& asked) { UpdateHelpItemData(asked->Data()->item); });
}

void QelJoinUnionManager::UpdateHelpItemData(const std::shared_ptr<HelpItemData>& item) {
  if (!item || !mStatusData) return;
  // A known building's entry is changed in place, so whoever holds it from GetHelpItem() sees the
  // new values.
  if (const auto held = GetHelpItem(item->buildID)) {
    held->lastRequestTime = item->lastRequestTime;
    held->currentRequestTime = item->currentRequestTime;
  } else {
    mStatusData->items.push_back(item);
  }
}

static const OnCommand<protocol::s2c::Scmd11200> Scmd11200Handler([](const auto& told) {
  ZVTools::ZVGdb::L(text::format("SCMD11200.....Code={0}", {told->a_guild_id}));
  showTip(text::format(Conf::LangMappingKeys::SCM_INVTEJOIN(), {told->d_inviter_name}));
  if (const auto session = SnsGameManager::instance()) session->UpdateAllMails();
  protocol::s2c::Scmd30010_UnionInviteNotifyMessage invitation;
  invitation.union_id = told->a_guild_id;
  invitation.union_name = told->b_guild_name;
  invitation.op_name = told->d_inviter_name;
  QelJoinUnionManager::Instance()->OpenJoinUnionDialog(invitation);
});

void QelJoinUnionManager::OnDialogButtonClick(int button) {
  constexpr int accept = 1;
  if (button == accept) OnConfirmJoinUnion(true);
}

void QelJoinUnionManager::OnConfirmJoinUnion(bool ret) {
  if (ret) QuvLua::Player2PlayerProxy::Instance()->JoinGuild(m_union_id);
}

void QelJoinUnionManager::Offer(QelGetNewbieUnionEvent& offered) {
  if (offered.CodeErr() != 0) return;
  const auto reply = offered.Data();
  if (const auto session = SnsGameManager::instance()) session->UpdateAllMails();
  OpenJoinUnionDialog(reply->union_id, reply->flag, reply->message);
}

}  // namespace QelTut
