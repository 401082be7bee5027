// What replies change in the player's alliance. Whoever sent the request, its reply comes here.
#include "alliance/guild/EmpireDataCache.h"
#include "alliance/guild/GuildInfoData.h"
#include "alliance/guild/GuildManager.h"
#include "alliance/guild/UnionBuyStar.h"
#include "alliance/window/EmpireAndRankUI.h"
#include "api/alliance/GetRandomUnionsEvent.h"
#include "api/alliance/GetTopUnionsAwardsDetailEvent.h"
#include "api/alliance/LBGetTopEvent.h"
#include "api/alliance/SendUnionHelpEvent.h"
#include "api/alliance/UnionOpEvent.h"
#include "api/messages/GetAllMailEvent.h"
#include "base/buildings/EmpireCastle.h"
#include "base/scene/BuildSceneManager.h"
#include "core/QELUtility.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGlobal.h"
#include "social/profile/QELMailData.h"
#include "ui/dialogs/PopupTips.h"

using Conf::LangMappingKeys;

namespace {

// Dereferences popupTips, so SnsGlobal must already hold one when a reply is handled.
PopupTips& tips() { return *SnsGlobal::instance()->popupTips; }

void tellError(const std::string& words, float seconds = 3) {
  if (!words.empty()) tips().PushTip(words, {1, 0, 0}, seconds);
}

// Null without a camera; castle passes this on, so replies that arrive outside the city simply
// change no building.
Ref<BuildSceneManager> homeBase() {
  const QELCamera* const camera = QELCamera::instance();
  return camera ? camera->buildSceneManager() : nullptr;
}

Ref<EmpireCastle> castle() {
  const Ref<BuildSceneManager> base = homeBase();
  return base ? base->empireCastle() : nullptr;
}

// The order of the tests matters. A missing union_check or an allow other than 0 gives the general
// text. With allow 0, remain_count 0 and join_count 5 the player reads that no times are left,
// with "5" filled in; with remain_count 2 the text names next_time.
std::string refusal(UnionOpEvent& evt) {
  const auto check = evt.Data()->union_check;
  if (!check || check->allow != 0) return LangMappingKeys::MSG_JOINUNIONFAILURE();
  if (check->remain_count < 1) {
    return text::format(LangMappingKeys::PMT_NoTimesLeft(), {std::to_string(check->join_count)});
  }
  return text::format(LangMappingKeys::PMT_TimeNotReach(),
                      {QELUtility::ConvertToString(check->next_time)});
}

// A mail has been opened, and leaves the inbox. What was in it has been taken with the request.
void receiveMail(GuildManager& alliance, ReadMailEvent& evt) {
  // A mail that could not be opened stays in the inbox, and what was taken for it is handed to
  // GiveBack.
  if (!evt.getData()) return evt.GiveBack();
  // Without an id there is no single mail to take out, so the inbox and its cards stay untouched.
  if (evt.MailID.empty()) return;
  const auto& mails = PlayerManager::instance()->mails;
  const auto found = std::ranges::find(mails, evt.MailID, &QELMailData::MailId);
  // The gift is fetched before RemoveMailInList, which would leave nothing to find. For a mail of
  // another type, or one already removed, the window gets null.
  const auto gift =
      found == mails.end() ? nullptr : std::dynamic_pointer_cast<QELMailData::SystemGift>(*found);
  alliance.RemoveMailInList(evt.MailID);
  const QuvGameManager* const game = QuvGameManager::instance();
  if (game && game->empireAndRankUI) game->empireAndRankUI->RemoveInboxCard(gift);
}

}  // namespace

// One apply for each type of reply, chosen by overload. Being nested, it may use the private
// members of GuildManager. It holds only a reference, so it must not outlive the manager;
// snsReceived makes one for each call.
struct GuildManager::Replies {
  GuildManager& alliance;

  void end(GuildOperate operation) { alliance.guildOperateCompleteDelegate(operation); }

  // GuildInfo is filled before listeners are told, so they already see the new alliance. Only
  // joining clears the invitations; the castle changes last.
  void enter(const std::shared_ptr<JsonMap>& reply, GuildOperate operation) {
    alliance.SetGuildInfo(player(), reply);
    player().EmpireChallengeStars = 0;
    if (operation == GuildOperate::JoinGuild) alliance.RemoveAllInviteUnionMail();
    end(operation);
    if (const auto building = castle()) building->Join();
  }

  // It has changed: the next visit asks for it anew.
  static void forgetOwnPage() {
    EmpireDataCache::RemoveGuildDetailData(player().GuildInfo->GuildID);
  }

  // The page is forgotten while GuildInfo still has the id. Listeners are told after the clearing,
  // so they find no alliance.
  void leave() {
    forgetOwnPage();
    alliance.ClearGuildInfo(player());
    end(GuildOperate::LeaveGuild);
    if (const auto building = castle()) building->Leave();
  }

  void apply(CreateUnionEvent& evt) {
    if (evt.IsCreated()) {
      enter(evt.GetReveivedData(), GuildOperate::CreateGuild);
    } else {
      tellError(LangMappingKeys::SCM_CreateUnionFailed(), 2);
    }
  }

  // Another member may have changed that of the player's alliance.
  static void takeBanner(UnionOpEvent& evt) {
    GuildInfoData& own = *player().GuildInfo;
    const JsonValue flag = evt.LuaRecvData()->get("flag");
    // Nothing is taken without a flag, or when the reply is about another alliance that the player
    // is just looking at.
    if (flag.isNone() || !text::equalsIgnoringCase(evt.GuildId, own.GuildID)) return;
    own.BannerId = ZVSnsEvent::jsEmptyToInt(flag);
    if (const auto building = castle()) building->UpdateEmpireBadge(own.BannerId);
  }

  void apply(UnionOpEvent& evt) {
    // Called once for all kinds of operation, before the switch, because the cases use its result
    // or what it has read.
    const bool done = evt.getData();
    switch (evt.ActType) {
      case UnionActType::Get:
        if (!done) return tellRefusal(evt);
        takeBanner(evt);
        return end(GuildOperate::GetGuildMemberList);
      case UnionActType::Kick:
        tellRefusal(evt);
        return end(GuildOperate::KickNumber);
      // A failed attempt leaves the switch instead of returning, so the server's message follows
      // the reason given here.
      case UnionActType::Add:
        if (done) return enter(evt.GetReveivedData(), GuildOperate::JoinGuild);
        tellError(refusal(evt));
        break;
      case UnionActType::Quit:
        if (evt.code != ServerErrorCode::OK) return tellRefusal(evt);
        // If ret is false the player stays in the alliance, but the message below is still shown.
        if (evt.OpData()->ret) leave();
    }
    // Reached after a failed Add, after a Quit with code OK, and for an ActType that has no case.
    // Get and Kick return before it.
    tellError(evt.OpData()->msg);
  }

  void apply(UpdateUnionDataEvent& evt) {
    tellRefusal(evt);
    evt.getData();
    forgetOwnPage();
    alliance.UpdateGuildInfo();
    end(GuildOperate::SetGuildInfo);
    // Comes after UpdateGuildInfo and the listeners, so the badge shows the banner id that
    // GuildInfo holds by then.
    if (const auto building = castle()) building->UpdateEmpireBadge(player().GuildInfo->BannerId);
  }

  void apply(SendUnionMailEvent& evt) {
    if (evt.code != ServerErrorCode::OK) return tellRefusal(evt);
    // A request that was accepted may still not have sent the invitation: getData tells which of
    // the two texts fits.
    tips().PushTip(
        LangMappingKeys::GetString(evt.getData() ? "SCM_SENDINVTESUCCESS" : "SCM_SENDINVTEFAIL"));
  }

  void apply(UpdateMemberResponsibilityEvent& evt) {
    tellRefusal(evt);
    end(GuildOperate::UpdateMemberJob);
  }

  void apply(ReadMailEvent& evt) { receiveMail(alliance, evt); }

  void apply(UnionGetStarprice& evt) {
    // No price is announced after a refusal, whereas a refused purchase below still ends its
    // operation.
    if (evt.code != ServerErrorCode::OK) return tellRefusal(evt);
    evt.getData();
    end(GuildOperate::GetStarPrice);
  }

  void apply(UnionBuyStar& evt) {
    tellRefusal(evt);
    evt.getData();
    forgetOwnPage();
    end(GuildOperate::BuyStar);
  }

  // Nothing is read from the reply here; listeners are only told that it has come.
  void apply(GetTopUnionsAwardsDetailEvent&) { end(GuildOperate::GetTopEmpiresAwardsDetail); }

  // The fold over || stops at the first type that fits. For a reply that only casts to the fourth
  // type, three casts give null and the fourth is applied; the rest are not tried. A base class
  // listed before its derived class would take the replies of both.
  template <class... Requests>
  void applyFirst(ZVSnsEvent& evt) {
    const auto applyAs = [&]<class Request>(std::type_identity<Request>) {
      // A cast of the pointer gives null for another type, where a cast of the reference would
      // throw.
      auto* const request = dynamic_cast<Request*>(&evt);
      if (request) apply(*request);
      return request != nullptr;
    };
    (void)(applyAs(std::type_identity<Requests>()) || ...);
  }

  // Replies that only fill a list.
  template <class Request>
  void fill(ZVSnsEvent& evt, GuildOperate operation) {
    auto* const request = dynamic_cast<Request*>(&evt);
    if (!request) return;
    tellRefusal(*request);
    request->getData();
    end(operation);
  }
};

bool GuildManager::snsReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  Replies replies{*this};
  replies.applyFirst<CreateUnionEvent, UpdateMemberResponsibilityEvent, UpdateUnionDataEvent,
                     SendUnionMailEvent, UnionOpEvent, ReadMailEvent, UnionGetStarprice,
                     UnionBuyStar, GetTopUnionsAwardsDetailEvent>(*evt);
  // Each fill tests the reply on its own and does not stop the next. A type that fits two of them
  // would therefore be handled and announced twice.
  replies.fill<GetTopUnionsEvent>(*evt, GuildOperate::GetGuildList);
  replies.fill<LBGetTopEvent>(*evt, GuildOperate::GetPlayerList);
  replies.fill<LBGetTopWorldEvent>(*evt, GuildOperate::GetPlayerList);
  replies.fill<LBTopCaesarEvent>(*evt, GuildOperate::GetPlayerList);
  replies.fill<GetUnionsWithNameEvent>(*evt, GuildOperate::SearchGuild);
  replies.fill<GetRandomUnionsEvent>(*evt, GuildOperate::GetCanJoinGuildList);
  replies.fill<GetRandomPlayers>(*evt, GuildOperate::GetInvitePlayerList);
  // Returned for every reply, also for one that none of the types above fits.
  return true;
}
