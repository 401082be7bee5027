// What the alliance client asks the server.
#include "alliance/guild/GuildInfoData.h"
#include "alliance/guild/GuildManager.h"
#include "alliance/guild/UnionBuyStar.h"
#include "alliance/window/EmpireAndRankUI.h"
#include "api/alliance/GetRandomUnionsEvent.h"
#include "api/alliance/LBGetTopEvent.h"
#include "api/alliance/SendUnionHelpEvent.h"
#include "api/alliance/UnionOpEvent.h"
#include "api/messages/GetAllMailEvent.h"
#include "base/scene/BuildSceneManager.h"
#include "config/core/GameSettingsConfManager.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "modes/alliance_challenges/GetChallengeData.h"
#include "net/requests/AskBackend.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "social/profile/QELMailData.h"

namespace {

// Null as long as the game or its window does not exist; the inbox data is changed regardless and
// only the cards are skipped.
EmpireAndRankUI* openHub() {
  const QuvGameManager* const game = QuvGameManager::instance();
  return game ? game->empireAndRankUI.get() : nullptr;
}

// What the mail holds is the player's at once, and not if the server refuses to open it.
void takeGift(BuildSceneManager& base, ReadMailEvent& opened, QELObjectID gift, int count) {
  // Maps a gift to the resource it raises and to the kind that is reported for it. The -1 of iron
  // fails the test reportedKind >= 0, so iron is booked but not reported.
  static const std::map<int, std::pair<Resource, int>> kinds = {{GID_GOLD, {RESOURCE_Gold, 0}},
                                                                {GID_FOOD, {RESOURCE_Food, 1}},
                                                                {GID_IRON, {RESOURCE_Iron, -1}}};
  const auto kind = kinds.find(gift);
  // Gifts outside the table are left alone: no resource changes and there is nothing to undo.
  if (kind == kinds.end()) return;
  const auto& [resource, reportedKind] = kind->second;
  // May differ from count, so both the undo and the report use it. If 800 were asked for and 650
  // returned, a refusal would take back 650.
  const int amount = base.ChangeResource(resource, count);
  // One undo is registered for each gift, so a mail with gold and food takes back both when it is
  // refused.
  opened.WhenRefused(
      {&base, [&base, resource = resource, amount] { base.ChangeResource(resource, -amount); }});
  if (reportedKind >= 0 && Conf::GameSettingsConfManager::Instance()->HasCheckGoldFood()) {
    SnsGlobal::instance()->RewardInMailGot(reportedKind, amount);
  }
}

void takeGifts(ReadMailEvent& opened, const std::string& id) {
  const auto& mails = PlayerManager::instance()->mails;
  const auto found = std::ranges::find(mails, id, &QELMailData::MailId);
  const auto mail =
      found == mails.end() ? nullptr : std::dynamic_pointer_cast<QELMailData::SystemGift>(*found);
  const QELCamera* const camera = QELCamera::instance();
  const Ref<BuildSceneManager> base = camera ? camera->buildSceneManager() : nullptr;
  // Without a gift mail or a city nothing is booked, but the caller still sends the request to
  // open the mail.
  if (!mail || !base) return;
  // The shorter list sets the number of gifts, which keeps both indexes in range: 2 ids with 4
  // counts give two gifts.
  const std::size_t gifts = std::min(mail->GiftId.size(), mail->GiftCount.size());
  for (std::size_t i = 0; i < gifts; ++i) {
    takeGift(*base, opened, mail->GiftId[i], mail->GiftCount[i]);
  }
}

}  // namespace

// False means that an earlier request is still awaited and this one was dropped, not queued.
// Setting mAsked before sending makes the next call see this one.
bool GuildManager::AskForList(const std::shared_ptr<ZVSnsEvent>& evt) {
  if (isAwaited(mAsked)) return false;
  mAsked = evt;
  evt->WhenRefused({this, [this] { listRefused(); }});
  // No callback is passed: what the reply changes is found by its type in snsReceived.
  askForListeners(evt);
  return true;
}

// Actions are not held back by a request that is still awaited; they take its place in mAsked. The
// result tells whether the request was accepted, and callers that change something beforehand rely
// on it.
bool GuildManager::Ask(const std::shared_ptr<ZVSnsEvent>& evt,
                       const Delegate<void(const std::shared_ptr<ZVSnsEvent>&)>& answered) {
  mAsked = evt;
  return askBackendForAnyAnswer(evt, answered);
}

// Starts at 0 and asks for at most MAX_NUM alliances.
bool GuildManager::GetGuildList() { return AskForList(requestWith<GetTopUnionsEvent>(0, MAX_NUM)); }

bool GuildManager::GetPlayerList() { return AskForList(requestWith<LBGetTopEvent>(MAX_NUM)); }

// Its reply ends as GetPlayerList, just as those of the player and Caesar lists do.
bool GuildManager::GetWorldList() { return AskForList(requestWith<LBGetTopWorldEvent>(MAX_NUM)); }

bool GuildManager::GetCaesarList() { return AskForList(requestWith<LBTopCaesarEvent>(MAX_NUM)); }

bool GuildManager::GetCanJoinGuildList() {
  return AskForList(requestWith<GetRandomUnionsEvent>(MAX_NUM));
}

bool GuildManager::CreateGuild(const std::string& GuildName, const std::string& Description,
                               int BannerId, int RequirementId, const Action& created) {
  const auto evt = requestWith<CreateUnionEvent>(GuildName, Description, BannerId, RequirementId);
  // Only the caller's own callback is run here; entering the alliance is done by the handler for
  // CreateUnionEvent. The Action is copied, as the answer can come after this method has returned.
  const auto answered = answerOf<CreateUnionEvent>(Owner::always(), [created](const auto& answer) {
    // A failed founding does not call back, so the caller must not wait for it to close or unlock
    // anything.
    if (answer->IsCreated()) created();
  });
  // When the request is not accepted the present counts stay, since the player's alliance doesn't
  // change.
  if (!Ask(evt, answered)) return false;
  ResetChallengeCounts();
  return true;
}

// Nothing is cleared yet: the player remains a member until the reply says that leaving worked.
bool GuildManager::LeaveGuild() {
  const auto evt = std::make_shared<UnionOpEvent>();
  evt->setDataQuit();
  return Ask(evt);
}

bool GuildManager::JoinGuild(const std::string& GuildID) {
  const auto evt = std::make_shared<UnionOpEvent>();
  evt->setDataAdd(GuildID);
  // The counts are reset as soon as the request is accepted, before it is known whether the
  // alliance takes the player.
  if (!Ask(evt)) return false;
  ResetChallengeCounts();
  return true;
}

// Another alliance has other counts: they are fetched anew.
void GuildManager::ResetChallengeCounts() {
  PlayerData& player = *PlayerManager::instance()->Player;
  // Overwriting comes before the request, so that the fetched counts are not replaced by these
  // values.
  player.EmpireChallengeCount = 999;
  player.GuildInfo->EmpireChallengeDonateCount = -1;
  CommonSnsEvent::Send<EmpireChallengeEvents::GetChallengeData>();
}

bool GuildManager::KickMember(const std::string& uid) {
  const auto evt = std::make_shared<UnionOpEvent>();
  evt->setDataKick(uid);
  return Ask(evt);
}

// Goes through AskForList although it uses the same event type as joining, leaving and kicking, so
// it waits its turn behind another awaited request while those don't.
bool GuildManager::GetGuildMembers(const std::string& guildID) {
  const auto evt = std::make_shared<UnionOpEvent>();
  evt->setDataGetNumbers(guildID);
  return AskForList(evt);
}

// Unlike the other lists, the caller's limit is passed on instead of MAX_NUM.
bool GuildManager::SearchGuild(const std::string& name, int limit) {
  return AskForList(requestWith<GetUnionsWithNameEvent>(name, limit));
}

bool GuildManager::UpdateMemberJob(const std::string& uid, int job) {
  return Ask(requestWith<UpdateMemberResponsibilityEvent>(uid, job));
}

bool GuildManager::SetGuildInfo(const std::string& description, int requirementId, int bannerId) {
  return Ask(requestWith<UpdateUnionDataEvent>(description, requirementId, bannerId));
}

// The limit has no effect; MAX_NUM is always asked for.
bool GuildManager::GetInvitePlayerList(int /*limit*/) {
  return AskForList(requestWith<GetRandomPlayers>(MAX_NUM));
}

bool GuildManager::GetStarPrice(int starNum) {
  return Ask(requestWith<UnionGetStarprice>(starNum));
}

bool GuildManager::BuyStar(int starNum) { return Ask(requestWith<UnionBuyStar>(starNum)); }

bool GuildManager::InvitePlayer(const std::string& targetID) {
  return Ask(requestWith<SendUnionMailEvent>(targetID));
}

// The gold of a mail travels with the news that it was opened: one without the other would be lost.
void GuildManager::ReadMail(const std::string& mailID) {
  // Its scope has to cover both the booking of the gifts and the sending of the request, so it
  // stands before them and lives to the end of the method.
  const SentTogether upload;
  const auto opened = std::make_shared<ReadMailEvent>();
  // Must run while the mail is still in the inbox, since the gifts are looked up there by id.
  takeGifts(*opened, mailID);
  opened->setData(mailID);
  askBackendFor(opened, nullptr);
}

// For mails without gifts to book: takeGifts is not called here, and the inbox is left to the
// caller.
void GuildManager::ReadMail(const std::vector<std::string>& mailIDList) {
  askInBackground(requestWith<ReadMailEvent>(mailIDList));
}

void GuildManager::ReadGiftMail(const std::string& mailID) { ReadMail(mailID); }

// The mail leaves the list before ReadMail searches it, so this way books no gifts. The card goes
// at once, without waiting for the answer.
void GuildManager::RemoveSingleMail(const std::shared_ptr<QELMailData>& mail) {
  RemoveMailInList(mail->MailId);
  ReadMail(mail->MailId);
  if (EmpireAndRankUI* const hub = openHub()) hub->RemoveInboxCard(mail);
}

void GuildManager::RemoveAllInviteUnionMail() {
  std::vector<std::string> ids;
  // Testing, noting the id and erasing happen in one pass, so the ids sent are exactly those of
  // the mails removed.
  std::erase_if(PlayerManager::instance()->mails, [&](const std::shared_ptr<QELMailData>& mail) {
    const bool invitation = std::dynamic_pointer_cast<QELMailData::Invite>(mail) != nullptr;
    if (invitation) ids.push_back(mail->MailId);
    return invitation;
  });
  // An empty list of ids is not sent, but the cards are cleared in any case.
  if (!ids.empty()) ReadMail(ids);
  if (EmpireAndRankUI* const hub = openHub()) hub->RemoveInviteCards();
}

// Removes the first mail with this id and does nothing if there is none, so a second call for the
// same mail does no harm.
void GuildManager::RemoveMailInList(const std::string& mailID) {
  auto& mails = PlayerManager::instance()->mails;
  const auto mail = std::ranges::find(mails, mailID, &QELMailData::MailId);
  if (mail != mails.end()) mails.erase(mail);
}
