// Founding, joining and leaving an alliance, and what its members change in it.
#include "alliance/guild/EmpireDataCache.h"
#include "alliance/guild/GuildInfoData.h"
#include "alliance/guild/GuildManager.h"
#include "alliance/guild/UnionBuyStar.h"
#include "api/alliance/SendUnionHelpEvent.h"
#include "api/alliance/UnionOpEvent.h"
#include "base/buildings/EmpireCastle.h"
#include "base/scene/BuildSceneManager.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "l10n/LangMappingKeys.h"
#include "modes/alliance_challenges/GetChallengeData.h"
#include "net/requests/AskBackend.h"

using Conf::LangMappingKeys;

namespace {

// Empty words show nothing, so a server message can be passed on without checking it first.
void tellError(const std::string& words, float seconds = 3) {
  if (!words.empty()) showRedTip(words, seconds);
}

// Null when the player's city is not there, so each caller tests it before changing the building.
Ref<EmpireCastle> castle() {
  const Ref<BuildSceneManager> base = ownCity();
  return base ? base->empireCastle() : nullptr;
}

// It has changed: the next visit asks for it anew.
void forgetOwnPage() { EmpireDataCache::RemoveGuildDetailData(player().GuildInfo->GuildID); }

}  // namespace

// Unlike AskForList, this does not look at what is still awaited: an action replaces the request
// in mAsked. From then on AskForList tests this action, and holds back lists while it is awaited.
template <class Request, class Function>
bool GuildManager::Ask(const std::shared_ptr<Request>& request, Function answered) {
  mAsked = request;
  return askBackendForAnyAnswer(this, request, answered);
}

bool GuildManager::CreateGuild(const std::string& GuildName, const std::string& Description,
                               int BannerId, int RequirementId, const Action& created) {
  const auto request =
      requestWith<CreateUnionEvent>(GuildName, Description, BannerId, RequirementId);
  // The callback is captured by value, since the answer may come after CreateGuild has returned
  // and the caller's Action is gone.
  const bool asked = Ask(request, [this, created](const auto& answered) {
    if (!answered->IsCreated()) return tellError(LangMappingKeys::SCM_CreateUnionFailed(), 2);
    Enter(answered->GetReveivedData(), GuildOperate::CreateGuild);
    // Called last, so that the new alliance is already in GuildInfo and the listeners have been
    // told.
    created();
  });
  // The counts are reset only if the request was accepted; otherwise the player keeps those of the
  // present alliance.
  if (asked) ResetChallengeCounts();
  return asked;
}

// Picks the reason from union_check. Without it, or with allow other than 0, the general failure
// is told. With allow 0, remain_count 0 and join_count 3, the text says that no times are left and
// gets "3"; with remain_count 1 it names next_time instead.
static std::string refusal(UnionOpEvent& joining) {
  const auto check = joining.Data()->union_check;
  if (!check || check->allow != 0) return LangMappingKeys::MSG_JOINUNIONFAILURE();
  if (check->remain_count < 1) {
    return text::format(LangMappingKeys::PMT_NoTimesLeft(), {std::to_string(check->join_count)});
  }
  return text::format(LangMappingKeys::PMT_TimeNotReach(),
                      {QELUtility::ConvertToString(check->next_time)});
}

bool GuildManager::JoinGuild(const std::string& GuildID) {
  const auto request = std::make_shared<UnionOpEvent>();
  request->setDataAdd(GuildID);
  const bool asked = Ask(request, [this](const auto& answered) {
    if (answered->getData()) return Enter(answered->GetReveivedData(), GuildOperate::JoinGuild);
    // Up to two tips appear: the reason worked out here, then the server's own message if it has
    // one.
    tellError(refusal(*answered));
    tellError(answered->OpData()->msg);
  });
  if (asked) ResetChallengeCounts();
  return asked;
}

// Another alliance has other counts: they are fetched anew.
void GuildManager::ResetChallengeCounts() {
  // Both values are overwritten before the request goes out, so the old counts are not shown while
  // the new ones are on their way.
  player().EmpireChallengeCount = 999;
  player().GuildInfo->EmpireChallengeDonateCount = -1;
  CommonSnsEvent::Send<EmpireChallengeEvents::GetChallengeData>();
}

// GuildInfo must be set first, because forgetOwnPage reads the alliance id from it and so drops
// the page of the alliance just entered. Invitations are removed only after joining, not after
// founding.
void GuildManager::Enter(const std::shared_ptr<JsonMap>& reply, GuildOperate operation) {
  SetGuildInfo(player(), reply);
  forgetOwnPage();
  player().EmpireChallengeStars = 0;
  if (operation == GuildOperate::JoinGuild) RemoveAllInviteUnionMail();
  guildOperateCompleteDelegate(operation);
  if (const auto building = castle()) building->Join();
}

bool GuildManager::LeaveGuild() {
  const auto request = std::make_shared<UnionOpEvent>();
  request->setDataQuit();
  return Ask(request, [this](const auto& answered) {
    if (answered->code != ServerErrorCode::OK) return tellRefusal(*answered);
    // An accepted request can still leave the player in the alliance: only ret decides that. The
    // message is shown either way.
    if (answered->OpData()->ret) Leave();
    tellError(answered->OpData()->msg);
  });
}

void GuildManager::Leave() {
  // This has to come before ClearGuildInfo, since the page is found by the alliance id in
  // GuildInfo.
  forgetOwnPage();
  ClearGuildInfo(player());
  guildOperateCompleteDelegate(GuildOperate::LeaveGuild);
  if (const auto building = castle()) building->Leave();
}

bool GuildManager::KickMember(const std::string& uid) {
  const auto request = std::make_shared<UnionOpEvent>();
  request->setDataKick(uid);
  return Ask(request, [this](const auto& answered) {
    tellRefusal(*answered);
    // Announced after a refusal as well, so listeners cannot conclude that the member is gone.
    guildOperateCompleteDelegate(GuildOperate::KickNumber);
  });
}

bool GuildManager::UpdateMemberJob(const std::string& uid, int job) {
  return Ask(requestWith<UpdateMemberResponsibilityEvent>(uid, job), [this](const auto& answered) {
    tellRefusal(*answered);
    guildOperateCompleteDelegate(GuildOperate::UpdateMemberJob);
  });
}

bool GuildManager::SetGuildInfo(const std::string& description, int requirementId, int bannerId) {
  const auto request = requestWith<UpdateUnionDataEvent>(description, requirementId, bannerId);
  return Ask(request, [this](const auto& answered) {
    tellRefusal(*answered);
    answered->getData();
    forgetOwnPage();
    UpdateGuildInfo();
    guildOperateCompleteDelegate(GuildOperate::SetGuildInfo);
    // The badge is drawn from GuildInfo, so it comes after the steps that may update the banner
    // id.
    ShowBanner();
  });
}

void GuildManager::ShowBanner() {
  if (const auto building = castle()) building->UpdateEmpireBadge(player().GuildInfo->BannerId);
}

void GuildManager::StarsWon(int byPlayer) {
  // The given number replaces the earlier one; it is not added to it.
  player().EmpireChallengeStars = byPlayer;
  forgetOwnPage();
}

bool GuildManager::InvitePlayer(const std::string& targetID) {
  // Nothing is announced to listeners here. The only sign of the result is a tip, and getData
  // decides which.
  return Ask(requestWith<SendUnionMailEvent>(targetID), [](const auto& answered) {
    if (answered->code != ServerErrorCode::OK) return tellRefusal(*answered);
    const bool sent = answered->getData();
    showTip(LangMappingKeys::GetString(sent ? "SCM_SENDINVTESUCCESS" : "SCM_SENDINVTEFAIL"));
  });
}

bool GuildManager::GetStarPrice(int starNum) {
  return Ask(requestWith<UnionGetStarprice>(starNum), [this](const auto& answered) {
    // A refusal ends without an announcement, unlike in BuyStar, where listeners are told in both
    // cases.
    if (answered->code != ServerErrorCode::OK) return tellRefusal(*answered);
    answered->getData();
    guildOperateCompleteDelegate(GuildOperate::GetStarPrice);
  });
}

bool GuildManager::BuyStar(int starNum) {
  return Ask(requestWith<UnionBuyStar>(starNum), [this](const auto& answered) {
    tellRefusal(*answered);
    answered->getData();
    // The cached page is dropped after any answer, so the next visit cannot show figures from
    // before the purchase.
    forgetOwnPage();
    guildOperateCompleteDelegate(GuildOperate::BuyStar);
  });
}
