// Builds the rest of a long list of cards, a few after each frame. The screen builds the first page
// itself, and keeps the process to stop it when it closes or fills the list anew. Both add to the
// screen's own list, which they share.
#pragma once

#include "engine/object/Component.h"

// Only pointers, references and handles to these types appear below, so bare declarations do and
// users of the header are spared the card headers.
class AchievementCardUI;
class BattleLogCardUI;
class EmpireAndRankUI;
class EmpireMemberCardUI;
class EmpireTopCardUI;
class Grid;
class InboxInviteCardUI;
class InboxSysGiftCardUI;
class Node;
class PlayerTopCardUI;
class ScrollPanel;
class ShopItemCard;
class ShopUI;
struct BattleLogData;
struct GuildMemberDetailData;
struct GuildRankData;
struct PlayerRankData;
struct QELMailData;
struct ShopItemDatabase_ItemBase;
namespace Conf {
struct AchievementConf;
}

// One job under way, as both the creator and the screen see it. Do() makes one pass and Stop()
// calls the job off, so neither side needs to know which list is being built.
class IProcess {
 public:
  virtual ~IProcess() = default;
  virtual bool Do() = 0;  // true when it has finished
  // Both versions below just set a flag. The call itself removes no card, so those already built
  // stay in the shared list for the screen to deal with.
  virtual void Stop() = 0;
  DESCRIBED(IProcess)
};

// What all of them have in common: where the cards go, and how far they are.
class CardProcess : public IProcess {
 public:
  using CardList = std::shared_ptr<std::vector<Ref<Component>>>;

  void Stop() override { mStop = true; }

 protected:
  // Stop() sets it and nothing in this header clears it, so treat a stopped process as spent and
  // ask the creator for a new one.
  bool mStop = false;
  Ref<EmpireAndRankUI> mOwner;
  Ref<Grid> mGrid;
  Ref<Node> mTsfGrid;  // parent of the cards
  Ref<ScrollPanel> mDgPanel;
  // The same vector the screen holds, not a copy. The screen has to keep using this vector,
  // because pointing its own handle at a new one would leave the two adding to separate lists.
  CardList mContainer;
  int mStartIndex = -1;  // before the first pass
  DESCRIBED(CardProcess)
};

// Stands apart from CardProcess because its list holds ShopItemCard rather than Component and its
// owner is a ShopUI. It therefore repeats the stop flag, the grid fields and the start index.
class ProcessShop : public IProcess {
 public:
  using CardList = std::shared_ptr<std::vector<Ref<ShopItemCard>>>;

  bool Do() override;
  void Stop() override { mStop = true; }

 private:
  // There is no constructor or setter for the private fields below, so the creator needs
  // friendship to fill them in.
  friend class DeferredCardsCreator;
  bool mStop = false;
  Ref<ShopUI> mShop;
  CardList mCards;
  int mCardsCount = 0;  // when it began
  Ref<Grid> mGrid;
  Ref<Node> mTsfGrid;
  // A vector of its own, so the screen may change its list without shifting the indices here. The
  // items themselves are still shared.
  std::vector<std::shared_ptr<ShopItemDatabase_ItemBase>> mItems;
  Ref<ShopItemCard> mPrefab;
  Ref<ScrollPanel> mDgPanel;
  int mStartIndex = -1;
  DESCRIBED(ProcessShop)
};

class ProcessTopEmpire : public CardProcess {
 public:
  bool Do() override;

 private:
  // This also lets the creator reach the protected fields of CardProcess, but through a
  // ProcessTopEmpire, not through a plain CardProcess. The same holds for the processes below.
  friend class DeferredCardsCreator;
  std::vector<std::shared_ptr<GuildRankData>> mItems;
  Ref<EmpireTopCardUI> mPrefab;
  DESCRIBED(ProcessTopEmpire)
};

class ProcessTopPlayer : public CardProcess {
 public:
  bool Do() override;

 private:
  friend class DeferredCardsCreator;
  std::vector<std::shared_ptr<PlayerRankData>> mItems;
  Ref<PlayerTopCardUI> mPrefab;
  DESCRIBED(ProcessTopPlayer)
};

class ProcessEmpireDetail : public CardProcess {
 public:
  bool Do() override;

 private:
  friend class DeferredCardsCreator;
  std::vector<std::shared_ptr<GuildMemberDetailData>> mItems;
  Ref<EmpireMemberCardUI> mPrefab;
  // A field and not a local, since what is left after one pass has to carry over to the next.
  int mRemainKnightCount = 0;  // the cards use it up
  DESCRIBED(ProcessEmpireDetail)
};

class ProcessInbox : public CardProcess {
 public:
  bool Do() override;

 private:
  friend class DeferredCardsCreator;
  std::vector<std::shared_ptr<QELMailData>> mItems;
  // Mail is shown on two kinds of card, so this process carries two prefabs where the others have
  // one.
  Ref<InboxInviteCardUI> mInvitePrefab;
  Ref<InboxSysGiftCardUI> mSysGiftPrefab;
  DESCRIBED(ProcessInbox)
};

class ProcessBattleLog : public CardProcess {
 public:
  bool Do() override;

 private:
  friend class DeferredCardsCreator;
  std::vector<std::shared_ptr<BattleLogData>> mItems;
  Ref<BattleLogCardUI> mPrefab;
  DESCRIBED(ProcessBattleLog)
};

class ProcessAchievement : public CardProcess {
 public:
  bool Do() override;

 private:
  friend class DeferredCardsCreator;
  std::vector<std::shared_ptr<Conf::AchievementConf>> mItems;
  Ref<AchievementCardUI> mPrefab;
  DESCRIBED(ProcessAchievement)
};

// Hands out one process for each list to be filled and holds it in mProcesses as well. Both
// holders share ownership, so a screen that lets go of its handle does not end the process; it has
// to call Stop().
class DeferredCardsCreator : public Component {
 public:
  using CardList = CardProcess::CardList;
  using Process = std::shared_ptr<IProcess>;

  // Cards that the screen builds itself, and that each pass adds.
  static constexpr int kPageCardCount_Shop = 6;
  static constexpr int kPageCardCount_Empire = 6;
  // By the rule above, ten mails would be three cards from the screen, then passes of three, three
  // and one.
  static constexpr int kPageCardCount_Inbox = 3;

  static DeferredCardsCreator* sInstance();

  Process SetShopCards(ShopUI* shop, const ProcessShop::CardList& cards, Grid* grid, Node* tsfGrid,
                       const std::vector<std::shared_ptr<ShopItemDatabase_ItemBase>>& items,
                       ShopItemCard* prefab, ScrollPanel* dgPanel);
  Process SetTopEmpireCards(EmpireAndRankUI* owner,
                            const std::vector<std::shared_ptr<GuildRankData>>& items, Grid* grid,
                            Node* tsfGrid, EmpireTopCardUI* prefab, ScrollPanel* dgPanel,
                            const CardList& container);
  // The one call that takes a firstIndex.
  Process SetTopPlayerCards(EmpireAndRankUI* owner,
                            const std::vector<std::shared_ptr<PlayerRankData>>& items, Grid* grid,
                            Node* tsfGrid, PlayerTopCardUI* prefab, ScrollPanel* dgPanel,
                            const CardList& container, int firstIndex);
  // The count is passed by value, so what the cards use up comes off the process's number and not
  // off the caller's.
  Process SetEmpireDetailCards(EmpireAndRankUI* owner,
                               const std::vector<std::shared_ptr<GuildMemberDetailData>>& items,
                               Grid* grid, Node* tsfGrid, EmpireMemberCardUI* prefab,
                               ScrollPanel* dgPanel, const CardList& container,
                               int remainKnightCount);
  Process SetInboxCards(EmpireAndRankUI* owner,
                        const std::vector<std::shared_ptr<QELMailData>>& items, Grid* grid,
                        Node* tsfGrid, InboxInviteCardUI* invitePrefab,
                        InboxSysGiftCardUI* sysGiftPrefab, ScrollPanel* dgPanel,
                        const CardList& container);
  Process SetBattleLogCards(EmpireAndRankUI* owner,
                            const std::vector<std::shared_ptr<BattleLogData>>& items, Grid* grid,
                            Node* tsfGrid, BattleLogCardUI* prefab, ScrollPanel* dgPanel,
                            const CardList& container);
  Process SetAchievementCards(EmpireAndRankUI* owner,
                              const std::vector<std::shared_ptr<Conf::AchievementConf>>& items,
                              Grid* grid, Node* tsfGrid, AchievementCardUI* prefab,
                              ScrollPanel* dgPanel, const CardList& container);
  void Clear();  // stops them all

  void onWake() override;
  void onLateFrame() override;
  void onDestroy() override;

 private:
  // A finished process leaves an empty slot, so check each entry before calling Do() or Stop() on
  // it.
  std::vector<Process> mProcesses;  // none where one has finished
  DESCRIBED(DeferredCardsCreator)
};
