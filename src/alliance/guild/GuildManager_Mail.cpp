// Mails are opened here. What they hold becomes the player's, and they leave the inbox.
#include "alliance/guild/GuildManager.h"
#include "alliance/window/EmpireAndRankUI.h"
#include "api/messages/GetAllMailEvent.h"
#include "base/scene/BuildSceneManager.h"
#include "config/core/GameSettingsConfManager.h"
#include "game/OwnCity.h"
#include "game/objects/QELObjectID.h"
#include "game/player/KnownAmounts.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QuvGameManager.h"
#include "net/requests/AskBackend.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGlobal.h"
#include "social/profile/QELMailData.h"

namespace {

// Null when there is no game or no window yet, so callers test it before updating any cards.
EmpireAndRankUI* openHub() {
  const QuvGameManager* const game = QuvGameManager::instance();
  return game ? game->empireAndRankUI.get() : nullptr;
}

// Null both for an id that is not in the inbox and for a mail that is not a SystemGift; callers
// need not tell the two apart.
std::shared_ptr<QELMailData::SystemGift> giftMail(const std::string& id) {
  const auto& mails = PlayerManager::instance()->mails;
  const auto found = std::ranges::find(mails, id, &QELMailData::MailId);
  return found == mails.end() ? nullptr
                              : std::dynamic_pointer_cast<QELMailData::SystemGift>(*found);
}

// What the mail holds is the player's at once, and not if the server refuses to open it.
void takeGift(BuildSceneManager& base, ReadMailEvent& opened, QELObjectID gift, int count) {
  // The second number of each pair is the kind passed to RewardInMailGot. Iron has -1 and is not
  // reported.
  static const std::map<int, std::pair<Resource, int>> kinds = {{GID_GOLD, {RESOURCE_Gold, 0}},
                                                                {GID_FOOD, {RESOURCE_Food, 1}},
                                                                {GID_IRON, {RESOURCE_Iron, -1}}};
  const auto kind = kinds.find(gift);
  // A gift of another kind changes no resource here and registers nothing to take back.
  if (kind == kinds.end()) return;
  const auto& [resource, reportedKind] = kind->second;
  // The amount that ChangeResource returns is used from here on, not the count. If a count of 500
  // returned 300, a refusal would take back 300 and 300 would be reported.
  const int amount = base.ChangeResource(resource, count);
  opened.WhenRefused({&base, [&base, resource = resource, amount] {
                        base.ChangeResource(resource, -amount);
                        KnownAmounts::totalsNeeded();
                      }});
  if (reportedKind >= 0 && Conf::GameSettingsConfManager::Instance()->HasCheckGoldFood()) {
    SnsGlobal::instance()->RewardInMailGot(reportedKind, amount);
  }
}

void takeGifts(ReadMailEvent& opened, const std::string& id) {
  const auto mail = giftMail(id);
  const Ref<BuildSceneManager> base = ownCity();
  if (!mail || !base) return;
  // Ids and counts come in two lists that may differ in length. With 3 ids and 2 counts, two gifts
  // are taken and the third id is skipped.
  const std::size_t gifts = std::min(mail->GiftId.size(), mail->GiftCount.size());
  for (std::size_t i = 0; i < gifts; ++i) {
    takeGift(*base, opened, mail->GiftId[i], mail->GiftCount[i]);
  }
}

}  // namespace

// The gold of a mail travels with the news that it was opened: one without the other would be lost.
void GuildManager::ReadMail(const std::string& mailID) {
  // It must live until the request has been handed over, so it is declared first and ends with the
  // method.
  const SentTogether upload;
  const auto opened = std::make_shared<ReadMailEvent>();
  // The gifts are booked before sending, so that their undo steps are already on the request when
  // a refusal comes.
  takeGifts(*opened, mailID);
  opened->setData(mailID);
  askBackend(this, opened, [this](const std::shared_ptr<ReadMailEvent>& answered) {
    // When the mail could not be opened it stays in the inbox, and GiveBack is called instead of
    // removing it.
    if (!answered->getData()) return answered->GiveBack();
    // Looked up before the removal, because giftMail searches the same inbox and would find
    // nothing afterwards.
    const auto gift = giftMail(answered->MailID);
    RemoveMailInList(answered->MailID);
    if (EmpireAndRankUI* const hub = openHub()) hub->RemoveInboxCard(gift);
  });
}

// Opening several mails at once books no gifts and removes nothing from the inbox; the caller has
// to take the mails out itself.
void GuildManager::ReadMail(const std::vector<std::string>& mailIDList) {
  askInBackground(this, requestWith<ReadMailEvent>(mailIDList), [](const auto& answered) {
    tellRefusal(*answered);
    answered->getData();
  });
}

void GuildManager::ReadGiftMail(const std::string& mailID) { ReadMail(mailID); }

void GuildManager::RemoveSingleMail(const std::shared_ptr<QELMailData>& mail) {
  RemoveMailInList(mail->MailId);
  ReadMail(mail->MailId);
  if (EmpireAndRankUI* const hub = openHub()) hub->RemoveInboxCard(mail);
}

void GuildManager::RemoveAllInviteUnionMail() {
  std::vector<std::string> ids;
  std::erase_if(PlayerManager::instance()->mails, [&](const std::shared_ptr<QELMailData>& mail) {
    const bool invitation = std::dynamic_pointer_cast<QELMailData::Invite>(mail) != nullptr;
    // The id is noted while the mail still exists, since erase_if drops the pointer right after.
    // All ids then go out in one request, and none is sent if there was no invitation.
    if (invitation) ids.push_back(mail->MailId);
    return invitation;
  });
  if (!ids.empty()) ReadMail(ids);
  if (EmpireAndRankUI* const hub = openHub()) hub->RemoveInviteCards();
}

// An unknown id changes nothing, so a mail that has already been removed may be passed again.
void GuildManager::RemoveMailInList(const std::string& mailID) {
  auto& mails = PlayerManager::instance()->mails;
  const auto mail = std::ranges::find(mails, mailID, &QELMailData::MailId);
  if (mail != mails.end()) mails.erase(mail);
}
