/*
 * Builds long lists of cards page by page over several frames. The setters fill a process with its
 * items, prefab and container, and Begin queues it and enables the component; onLateFrame then
 * calls Do on the queued processes until they report their end, and switches the component off
 * when none is left. CardProcess does the paging and the layout, while its subclasses supply Add
 * for a single item. Clear stops whatever is still queued.
 */
#include "ui/lists/DeferredCardsCreator.h"

#include "alliance/inbox/InboxInviteCardUI.h"
#include "alliance/inbox/InboxSysGiftCardUI.h"
#include "alliance/window/EmpireAndRankUI.h"
#include "alliance/window/EmpireMemberCardUI.h"
#include "alliance/window/EmpireTopCardUI.h"
#include "alliance/window/PlayerTopCardUI.h"
#include "battle_session/replay/BattleLogCardUI.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/ScrollPanel.h"
#include "shop/catalogue/ItemBase.h"
#include "shop/catalogue/ShopItemDatabase.h"
#include "shop/window/ShopItemCard.h"
#include "shop/window/ShopUI.h"
#include "social/profile/QELMailData.h"
#include "tutorial/AchievementCardUI.h"
#include "ui/windows/QuvUIUtility.h"

DESCRIBE(IProcess) {}
DESCRIBE(CardProcess, IProcess) {}
DESCRIBE(ProcessShop, CardProcess) {}
DESCRIBE(WindowProcess, CardProcess) {}
DESCRIBE(ProcessTopEmpire, WindowProcess) {}
DESCRIBE(ProcessTopPlayer, WindowProcess) {}
DESCRIBE(ProcessEmpireDetail, WindowProcess) {}
DESCRIBE(ProcessInbox, WindowProcess) {}
DESCRIBE(ProcessBattleLog, WindowProcess) {}
DESCRIBE(ProcessAchievement, WindowProcess) {}
DESCRIBE(DeferredCardsCreator, Component) { FUNCTIONS(sInstance, Clear); }

bool CardProcess::Do() {
  // A stopped process, or one whose grid node is gone, reports its end so that the creator drops
  // it.
  if (mStop || !mTsfGrid) return true;
  // A negative start marks a process that has just begun: this call only makes it positive. With a
  // first index of 20, a step of 10 and 35 items, the first call builds nothing, the second builds
  // 20 to 29, the third 30 to 34 and reports the end. A first index of 0 has no sign to turn, so
  // building begins at once.
  if (mStartIndex < 0) {
    mStartIndex = -mStartIndex;
    return false;
  }
  const int end = std::min(mStartIndex + mStep, Count());
  while (mStartIndex < end) {
    // Moves on before Add runs, so that a card that fails is passed over and not tried again.
    const int i = mStartIndex++;
    guarded("building a card", [&] { Add(i); });
  }
  Arrange();
  return mStartIndex >= Count();
}

void CardProcess::Arrange() {
  mDgPanel->reset();
  mGrid->layout();
}

void CardProcess::ArrangeByName() {
  mGrid->sorted = true;
  // The qualified call goes past a subclass's Arrange, which could otherwise lead back here
  // without end.
  CardProcess::Arrange();
}

Component* CardProcess::Clone(const Component* prefab) const {
  Component* const card = QuvUIUtility::CreateInstance(prefab, mTsfGrid);
  card->node().active(true);
  return card;
}

// Without the shop the count is 0, so Do builds no further page and reports the end.
int ProcessShop::Count() const { return mShop ? static_cast<int>(mItems.size()) : 0; }

void ProcessShop::Add(int i) {
  const ItemPtr& item = mItems[static_cast<std::size_t>(i)];
  Ref<ShopItemCard> prefab = mShop->GetCardPrefab(item);
  // An item without a card prefab of its own takes the one given for the whole list.
  if (!prefab) prefab = mPrefab;
  Ref<ShopItemCard> card = FreeCard(prefab->type(), i);
  if (card) {
    card->node().active(true);
    item->CreateCard(card);
  } else {
    card = item->CreateCard(prefab, mTsfGrid, mDgPanel);
    // The place is capped at the end of the list: with 3 cards and i = 5, the new one goes to
    // index 3.
    mCards->insert(mCards->begin() + std::min(i, static_cast<int>(mCards->size())), card);
  }
  card->node().siblingIndex(i);  // cards of other categories stand there, too
  // Marks the card as taken, so that it is not handed out again for the next item.
  card->IsFree(false);
}

ShopItemCard* ProcessShop::FreeCard(const Type& type, int i) const {
  const int found = ShopItemDatabase::GetFreeSamePrefabIndex(*mCards, &type);
  if (found < 0) return nullptr;
  // Copied before the erase, after which the same index holds another card or none.
  const Ref<ShopItemCard> card = (*mCards)[static_cast<std::size_t>(found)];
  if (found != i) {
    mCards->erase(mCards->begin() + found);
    // The size is read after the erase. Moving a card from index 1 to 3 in a list of 4 leaves 3
    // cards, so it is inserted at the end and stands at 3 again.
    mCards->insert(mCards->begin() + std::min(i, static_cast<int>(mCards->size())), card);
  }
  return card;
}

void ProcessTopEmpire::Add(int i) {
  auto* const card = NewCard(mPrefab);
  // Listed before Init, so that the container knows the card even if Init fails. The window's
  // other lists keep this order.
  mContainer->emplace_back(card);
  card->Init(mOwner, mItems[static_cast<std::size_t>(i)]);
}

void ProcessTopPlayer::Add(int i) {
  auto* const card = NewCard(mPrefab);
  mContainer->emplace_back(card);
  card->Init(mOwner, mItems[static_cast<std::size_t>(i)]);
}

void ProcessEmpireDetail::Add(int i) {
  auto* const card = NewCard(mPrefab);
  mContainer->emplace_back(card);
  card->Init(mOwner, mItems[static_cast<std::size_t>(i)], i, mRemainKnightCount);
}

// Mails of other kinds have no card.
void ProcessInbox::Add(int i) {
  const std::shared_ptr<QELMailData>& mail = mItems[static_cast<std::size_t>(i)];
  if (const auto invite = std::dynamic_pointer_cast<QELMailData::Invite>(mail)) {
    auto* const card = NewCard(mInvitePrefab);
    // Named here because Arrange has the grid sort the cards.
    card->node().name = NameOf(*mInvitePrefab, i);
    mContainer->emplace_back(card);
    card->Init(mOwner, invite);
  } else if (const auto gift = std::dynamic_pointer_cast<QELMailData::SystemGift>(mail)) {
    auto* const card = NewCard(mSysGiftPrefab);
    card->node().name = NameOf(*mSysGiftPrefab, i);
    mContainer->emplace_back(card);
    card->Init(mOwner, gift);
  }
}

// All numbers have as many digits, so that names sort like them.
std::string ProcessInbox::NameOf(const Component& prefab, int i) const {
  // With 120 mails the width is 3: index 7 becomes 007 and sorts before 010.
  const std::size_t digits = std::to_string(mItems.size()).size();
  return fmt::format("{}_{:0{}}", prefab.node().name, i, digits);
}

void ProcessInbox::Arrange() {
  mGrid->sorted = true;
  mGrid->layout();
  // Unlike in the base class, the panel is reset last, after the layout and the owner's own
  // positioning of the cards.
  mOwner->ResetPosition(*mContainer);
  mDgPanel->reset();
}

void ProcessBattleLog::Add(int i) {
  auto* const card = NewCard(mPrefab);
  mContainer->emplace_back(card);
  card->Init(&mOwner->node(), mItems[static_cast<std::size_t>(i)]);
}

void ProcessAchievement::Add(int i) {
  auto* const card = NewCard(mPrefab);
  mContainer->emplace_back(card);
  // Init returns the character that leads the name: group 'a' and index 4 give "a4_" followed by
  // the prefab's name. Sorted by name, cards of one group stand together.
  const char group = card->Init(mOwner, mItems[static_cast<std::size_t>(i)]);
  card->node().name = fmt::format("{}{}_{}", group, i, mPrefab->node().name);
}

DeferredCardsCreator* DeferredCardsCreator::sInstance() { return *live<DeferredCardsCreator>; }

DeferredCardsCreator::Process DeferredCardsCreator::Begin(
    const std::shared_ptr<CardProcess>& process, int firstIndex, int step, Grid* grid,
    Node* tsfGrid, ScrollPanel* dgPanel) {
  // Stored as a negative number, which Do takes as the sign to let one call pass first. Items
  // before firstIndex are not built by the process and are left to the caller.
  process->mStartIndex = -firstIndex;
  process->mStep = step;
  process->mGrid = grid;
  process->mTsfGrid = tsfGrid;
  process->mDgPanel = dgPanel;
  mProcesses.push_back(process);
  enabled(true);
  return process;
}

DeferredCardsCreator::Process DeferredCardsCreator::SetShopCards(
    ShopUI* shop, ProcessShop::Cards& cards, Grid* grid, Node* tsfGrid,
    const std::vector<std::shared_ptr<ShopItemDatabase_ItemBase>>& items, ShopItemCard* prefab,
    ScrollPanel* dgPanel) {
  const auto process = std::make_shared<ProcessShop>();
  process->mShop = shop;
  // Only the address is kept, so the list must outlive the process or the process must be stopped
  // first.
  process->mCards = &cards;
  process->mItems = items;
  process->mPrefab = prefab;
  return Begin(process, kPageCardCount_Shop, kPageCardCount_Shop, grid, tsfGrid, dgPanel);
}

template <class T, class Item, class Card>
std::shared_ptr<T> DeferredCardsCreator::NewProcess(EmpireAndRankUI* owner,
                                                    const std::vector<Item>& items, Card* prefab,
                                                    const CardList& container) {
  const auto process = std::make_shared<T>();
  process->mOwner = owner;
  process->mItems = items;
  process->mContainer = container;
  // For a process without mPrefab the assignment is dropped at compile time; SetInboxCards sets
  // its two prefabs itself.
  if constexpr (requires { process->mPrefab; }) process->mPrefab = prefab;
  return process;
}

DeferredCardsCreator::Process DeferredCardsCreator::SetTopEmpireCards(
    EmpireAndRankUI* owner, const std::vector<std::shared_ptr<GuildRankData>>& items, Grid* grid,
    Node* tsfGrid, EmpireTopCardUI* prefab, ScrollPanel* dgPanel, const CardList& container) {
  return Begin(NewProcess<ProcessTopEmpire>(owner, items, prefab, container), kPageCardCount_Empire,
               kPageCardCount_Empire, grid, tsfGrid, dgPanel);
}

DeferredCardsCreator::Process DeferredCardsCreator::SetTopPlayerCards(
    EmpireAndRankUI* owner, const std::vector<std::shared_ptr<PlayerRankData>>& items, Grid* grid,
    Node* tsfGrid, PlayerTopCardUI* prefab, ScrollPanel* dgPanel, const CardList& container,
    int firstIndex) {
  // Here the caller chooses the first index, while the other lists start after one full page.
  return Begin(NewProcess<ProcessTopPlayer>(owner, items, prefab, container), firstIndex,
               kPageCardCount_Empire, grid, tsfGrid, dgPanel);
}

DeferredCardsCreator::Process DeferredCardsCreator::SetEmpireDetailCards(
    EmpireAndRankUI* owner, const std::vector<std::shared_ptr<GuildMemberDetailData>>& items,
    Grid* grid, Node* tsfGrid, EmpireMemberCardUI* prefab, ScrollPanel* dgPanel,
    const CardList& container, int remainKnightCount) {
  const auto process = NewProcess<ProcessEmpireDetail>(owner, items, prefab, container);
  process->mRemainKnightCount = remainKnightCount;
  return Begin(process, kPageCardCount_Empire, kPageCardCount_Empire, grid, tsfGrid, dgPanel);
}

DeferredCardsCreator::Process DeferredCardsCreator::SetInboxCards(
    EmpireAndRankUI* owner, const std::vector<std::shared_ptr<QELMailData>>& items, Grid* grid,
    Node* tsfGrid, InboxInviteCardUI* invitePrefab, InboxSysGiftCardUI* sysGiftPrefab,
    ScrollPanel* dgPanel, const CardList& container) {
  const auto process = NewProcess<ProcessInbox>(owner, items, invitePrefab, container);
  process->mInvitePrefab = invitePrefab;
  process->mSysGiftPrefab = sysGiftPrefab;
  return Begin(process, kPageCardCount_Inbox, kPageCardCount_Inbox, grid, tsfGrid, dgPanel);
}

DeferredCardsCreator::Process DeferredCardsCreator::SetBattleLogCards(
    EmpireAndRankUI* owner, const std::vector<std::shared_ptr<BattleLogData>>& items, Grid* grid,
    Node* tsfGrid, BattleLogCardUI* prefab, ScrollPanel* dgPanel, const CardList& container) {
  return Begin(NewProcess<ProcessBattleLog>(owner, items, prefab, container), kPageCardCount_Inbox,
               kPageCardCount_Inbox, grid, tsfGrid, dgPanel);
}

DeferredCardsCreator::Process DeferredCardsCreator::SetAchievementCards(
    EmpireAndRankUI* owner, const std::vector<std::shared_ptr<Conf::AchievementConf>>& items,
    Grid* grid, Node* tsfGrid, AchievementCardUI* prefab, ScrollPanel* dgPanel,
    const CardList& container) {
  return Begin(NewProcess<ProcessAchievement>(owner, items, prefab, container),
               kPageCardCount_Inbox, kPageCardCount_Inbox, grid, tsfGrid, dgPanel);
}

void DeferredCardsCreator::Clear() {
  // The list is emptied before the processes are stopped. Finished ones may have left empty places
  // in it, hence the check.
  for (const Process& process : std::exchange(mProcesses, {})) {
    if (process) process->Stop();
  }
}

void DeferredCardsCreator::onWake() {
  // The first instance stays in charge; a later one removes itself without touching it.
  if (*live<DeferredCardsCreator>) {
    ZVTools::ZVGdb::W("DeferedCardsCreator is a singleton");
    destroy();
    return;
  }
  *live<DeferredCardsCreator> = this;
  // There is no work until Begin enables the component again.
  enabled(false);
}

void DeferredCardsCreator::onLateFrame() {
  // Cards may hand over further lists: these wait for the next frame.
  bool pending = false;
  // The count is taken once, so lists added by a card are not reached in this pass. The present
  // size is checked too, because a card may call Clear and shorten the list.
  for (std::size_t i = 0, count = mProcesses.size(); i < std::min(count, mProcesses.size()); ++i) {
    // The copy keeps the process alive during Do, even if Clear drops it from the list.
    const Process process = mProcesses[i];
    if (!process) continue;
    const bool done = process->Do();
    // After a Clear this place may be gone or hold a new process, so it is emptied only if it
    // still holds the one that ended. Erasing it here would shift the places still to be visited.
    if (done && i < mProcesses.size() && mProcesses[i] == process) mProcesses[i] = nullptr;
    pending |= !done;
  }
  if (pending) return;
  std::erase(mProcesses, nullptr);
  // Lists added during this pass are still in mProcesses and keep the component enabled.
  if (mProcesses.empty()) enabled(false);
}
