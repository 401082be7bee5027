/*
 * Fills the one scroll list that the battle log and the inbox share: both pages draw into
 * mBattleLogView. Opening either page empties the list, loads its rows from PlayerManager, stores
 * the server time as the moment the page was read, hides that page's own badge and recounts the
 * other's. A picked mail leaves in two steps: RemoveInboxCard starts a fade, and DoClearScrollItem
 * takes the row out when the effect calls back.
 */
#include "alliance/window/EmpireAndRankUI.h"

#include "alliance/inbox/InboxInviteCardUI.h"
#include "alliance/inbox/InboxSysGiftCardUI.h"
#include "battle_session/replay/BattleLogCardUI.h"
#include "battle_session/replay/BattleLogData.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/ScrollPanel.h"
#include "game/AtHand.h"
#include "game/effects_and_sound/CardFadeEffect.h"
#include "game/player/PlayerManager.h"
#include "game/player/SaveDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "social/profile/QELMailData.h"
#include "ui/lists/InfiniteScrollView.h"

using Conf::LangMappingKeys;

namespace {

std::shared_ptr<QELMailData> mailOf(const Value& data) {
  return data.as<std::shared_ptr<QELMailData>>();
}

// Null for mail of any other kind, so it also serves as the test for an invite.
std::shared_ptr<QELMailData_Invite> inviteOf(const Value& data) {
  return std::dynamic_pointer_cast<QELMailData_Invite>(mailOf(data));
}

void markRead(SaveDataManager::SAVETIMESTAMP kind) {
  if (const Ref<SaveDataManager> saved = SaveDataManager::instance()) {
    saved->SaveTimeStamp(kind, serverNow());
  }
}

void showCount(Node& badge, Label& number, int count) {
  badge.active(count >= 1);
  number.text(std::to_string(count));
}

}  // namespace

void EmpireAndRankUI::BattleLogRefreshed() {
  // Skipping the redraw loses nothing, because InitPageBattleLog reads the logs from PlayerManager
  // afresh each time it runs.
  if (mCurrPage == Page::BattleLog && node().active()) InitPageBattleLog();
}

void EmpireAndRankUI::InboxRefreshed() {
  if (mCurrPage == Page::Inbox && node().active()) InitPageInbox();
}

void EmpireAndRankUI::RemoveInboxCard(const std::shared_ptr<QELMailData>& mail) {
  // The view is built by the first ShowMailList, so it may still be null. On the battle log page
  // its rows stand for logs, not mails.
  if (mCurrPage != Page::Inbox || !mBattleLogView) return;
  const Ref<ZVTools::ScrollItem> row = mBattleLogView->GetScrollItem(mail);
  if (!row) return;
  // Nobody accepts it twice while it fades. Who goes on clicking there means the next gift.
  if (auto* const gift = dynamic_cast<InboxSysGiftCardUI*>(row.get())) {
    // The row below takes over the clicks. PassOn gets null when this is the last row or when the
    // next one is not a system gift.
    const auto& rows = mBattleLogView->ViewList();
    const auto next = std::ranges::find(rows, row) + 1;
    gift->PassOn(next == rows.end() ? nullptr : dynamic_cast<InboxSysGiftCardUI*>(next->get()));
  } else {
    for (BoxCollider* const touch : row->node().allBelow<BoxCollider>(true)) touch->enabled(false);
  }
  constexpr float fadeRate = 4;
  // The row stays in the list while it fades; only the callback removes it.
  row->node().getOrAdd<CardFadeEffect>()->Play(0, fadeRate,
                                               {this, &EmpireAndRankUI::DoClearScrollItem});
  if (!std::dynamic_pointer_cast<QELMailData_Invite>(mail)) {
    showGreenTip(LangMappingKeys::notication_email_picked_hint());
  }
}

void EmpireAndRankUI::RemoveInviteCards() {
  if (mCurrPage == Page::Inbox && node().active()) InitPageInbox();
}

// Stacks the cards downwards by their centres, with 10 between the edges. Heights 100, 60 and 80
// give y = 0, then -(0 + 50 + 10) - 30 = -90, then -(90 + 30 + 10) - 40 = -170. Entries that are
// not inbox cards are skipped and take no room.
void EmpireAndRankUI::ResetPosition(const std::vector<Ref<Component>>& cards) {
  constexpr float gap = 10;
  float y = 0, above = 0;
  for (int i = 0; i < std::ssize(cards); ++i) {
    const auto* const card = dynamic_cast<const InboxCardUI*>(cards[i].get());
    if (!card) continue;
    if (i > 0) y = -(std::abs(y) + above / 2 + gap) - card->Height() / 2;
    above = card->Height();
    card->node().localPosition({0, y, 0});
  }
}

void EmpireAndRankUI::ShowMailList() {
  CloseAll();
  m_BattleLogRoot->active(true);
  ClearCards(mListBattleLogCards);
  // Built once and kept, so everything that uses the view without a null test has to run after
  // this.
  if (!mBattleLogView) {
    mBattleLogView = ZVTools::InfiniteScrollView::NewInstance(&m_BattleLogClipRoot->node());
    mBattleLogView->SetPrefabRoot(&m_BattleLogGrid->node());
  }
  // The two pages share the view, so the rows of the one have to go before the other adds its own.
  mBattleLogView->Clear();
}

void EmpireAndRankUI::InitPageBattleLog() {
  ShowMailList();
  const auto& logs = PlayerManager::instance()->battleLog;
  m_BattleLogTip->text(
      LangMappingKeys::GetString(logs.empty() ? "IET_NOBATTLELOG" : "IET_BATTLELOGTIP"));
  if (!logs.empty()) FillPageBattleLog();
  markRead(SaveDataManager::SAVETIMESTAMP::BattleLog);
  // This page has just been read, so its badge goes without a count, while the mail badge is
  // counted anew.
  m_BattleLogTips->active(false);
  showCount(*m_MailTips, *m_MailTipNum, PlayerManager::instance()->CheckMailTipsCount());
}

void EmpireAndRankUI::FillPageBattleLog() {
  if (mCurrPage != Page::BattleLog) return;
  auto& logs = PlayerManager::instance()->battleLog;
  // Sorts the list held by PlayerManager itself, newest first; logs with the same time keep their
  // order.
  std::ranges::stable_sort(
      logs, [](const auto& a, const auto& b) { return BattleLogDataComparer(*a, *b) < 0; });
  mBattleLogView->InitData(std::vector<Value>(logs.begin(), logs.end()),
                           m_BattleLogCardPrefab.get(),
                           {this, &EmpireAndRankUI::OnBattleLogCreated});
}

// Negative when a is the newer one: times 200 and 100 give -1, which puts a first.
int EmpireAndRankUI::BattleLogDataComparer(const BattleLogData& a, const BattleLogData& b) {
  return b.TimeStamp < a.TimeStamp ? -1 : b.TimeStamp > a.TimeStamp ? 1 : 0;
}

void EmpireAndRankUI::OnBattleLogCreated(ZVTools::ScrollItem* view) {
  auto* const card = dynamic_cast<BattleLogCardUI*>(view);
  if (card) card->Init(&node(), view->Data().as<std::shared_ptr<BattleLogData>>());
}

void EmpireAndRankUI::InitPageInbox() {
  ShowMailList();
  const bool any = !PlayerManager::instance()->mails.empty();
  m_BattleLogTip->text(any ? "" : LangMappingKeys::IET_NOMAIL());
  if (any) FillPageInbox();
  markRead(SaveDataManager::SAVETIMESTAMP::Mail);
  m_MailTips->active(false);
  showCount(*m_BattleLogTips, *m_BattleLogTipNum,
            PlayerManager::instance()->CheckBattleLogTipsCount());
}

// Mails are shown in the order in which PlayerManager holds them; unlike the battle log, nothing
// is sorted here.
void EmpireAndRankUI::FillPageInbox() {
  if (mCurrPage != Page::Inbox) return;
  const auto& mails = PlayerManager::instance()->mails;
  mBattleLogView->InitData(std::vector<Value>(mails.begin(), mails.end()),
                           {this, &EmpireAndRankUI::GetCustomInboxPrefab},
                           {this, &EmpireAndRankUI::OnInboxCardCreated});
}

// Asked for each mail, since the inbox mixes two kinds of card. Whatever is not an invite gets the
// gift card.
Ref<ZVTools::ScrollItem> EmpireAndRankUI::GetCustomInboxPrefab(const Value& data) {
  if (inviteOf(data)) return m_InboxInviteCardPrefab;
  return m_InboxSysGiftCardPrefab;
}

// The class of the card follows from the prefab chosen in GetCustomInboxPrefab, and it decides
// which kind of mail is taken from the row's data.
void EmpireAndRankUI::OnInboxCardCreated(ZVTools::ScrollItem* view) {
  if (auto* const invite = dynamic_cast<InboxInviteCardUI*>(view)) {
    invite->Init(this, inviteOf(view->Data()));
  } else if (auto* const gift = dynamic_cast<InboxSysGiftCardUI*>(view)) {
    gift->Init(this, std::dynamic_pointer_cast<QELMailData_SystemGift>(mailOf(view->Data())));
  }
}

// The effect sits on the row's own node, which is how the row is found. IsEmpty is asked after the
// removal, so the last mail to go brings up the hint.
void EmpireAndRankUI::DoClearScrollItem(CardFadeEffect* effect) {
  if (auto* const row = effect->get<ZVTools::ScrollItem>()) mBattleLogView->RemoveItem(row);
  if (mBattleLogView->IsEmpty()) m_BattleLogTip->text(LangMappingKeys::IET_NOMAIL());
}

void EmpireAndRankUI::RemoveInboxCardCallback(CardFadeEffect* effect) { effect->node().destroy(); }
