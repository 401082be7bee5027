// Builds the rest of a long list of cards, a few after each frame. The screen builds the first page
// itself, and keeps the process to stop it when it closes or fills the list anew. Both add to the
// screen's own list, which they share.
#pragma once

#include "engine/object/Component.h"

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

class IProcess {
 public:
  virtual ~IProcess() = default;
  virtual bool Do() = 0;  // true when it has finished
  virtual void Stop() = 0;
  DESCRIBED(IProcess)
};

// Where the cards go, and how far it is. Each pass adds a few and lays out the list.
class CardProcess : public IProcess {
 public:
  bool Do() override;
  // Raises a flag and does nothing else: cards that were added before stay in the screen's list.
  void Stop() override { mStop = true; }

 protected:
  virtual int Count() const = 0;
  virtual void Add(int i) = 0;
  // The inbox and the achievements put their own layout in place of this one; the other lists use
  // it as it is.
  virtual void Arrange();
  void ArrangeByName();
  template <class T>
  T* NewCard(const Ref<T>& prefab) const {
    // The cast is valid because the copy has the class of its template. T must be a complete type
    // derived from Component where this is used, so a source that makes cards needs their headers,
    // while the forward declarations are enough here.
    return static_cast<T*>(Clone(prefab.get()));
  }

  Ref<Grid> mGrid;
  Ref<Node> mTsfGrid;  // parent of the cards
  Ref<ScrollPanel> mDgPanel;

 private:
  friend class DeferredCardsCreator;
  Component* Clone(const Component* prefab) const;

  bool mStop = false;
  int mStep = 0;
  // Kept as -6, it becomes 6 in the first pass, which adds no card, and the next pass goes on with
  // item 6.
  int mStartIndex = 0;  // below 0 before the first pass, which only turns it round
  DESCRIBED(CardProcess)
};

class ProcessShop : public CardProcess {
 public:
  using Cards = std::vector<Ref<ShopItemCard>>;
  using ItemPtr = std::shared_ptr<ShopItemDatabase_ItemBase>;

 private:
  friend class DeferredCardsCreator;
  int Count() const override;
  void Add(int i) override;
  ShopItemCard* FreeCard(const Type& type, int i) const;  // moved to that place; or none

  Ref<ShopUI> mShop;
  // A plain pointer into the vector that SetShopCards gets by reference. It keeps nothing alive,
  // so the process has to be stopped before that vector goes.
  Cards* mCards = nullptr;  // of the shop
  // The process's own vector. Its shared pointers keep the items alive until the process is gone,
  // even when the screen has dropped its list.
  std::vector<ItemPtr> mItems;
  Ref<ShopItemCard> mPrefab;
  DESCRIBED(ProcessShop)
};

// One of the lists of the window of alliances, ranks, mails and achievements.
class WindowProcess : public CardProcess {
 public:
  using CardList = std::shared_ptr<std::vector<Ref<Component>>>;

 protected:
  friend class DeferredCardsCreator;
  Ref<EmpireAndRankUI> mOwner;
  // Shared with the window, so the vector stays valid whichever of the two lets go first. Its
  // elements are plain Components, so that cards of different classes fit in; to use one as its
  // own class takes a cast.
  CardList mContainer;
  DESCRIBED(WindowProcess)
};

class ProcessTopEmpire : public WindowProcess {
  // Friendship is not inherited. The derived processes name the creator again, since their items
  // and templates are private and no constructor takes them.
  friend class DeferredCardsCreator;
  int Count() const override { return static_cast<int>(mItems.size()); }
  void Add(int i) override;

  std::vector<std::shared_ptr<GuildRankData>> mItems;
  Ref<EmpireTopCardUI> mPrefab;
  DESCRIBED(ProcessTopEmpire)
};

class ProcessTopPlayer : public WindowProcess {
  friend class DeferredCardsCreator;
  int Count() const override { return static_cast<int>(mItems.size()); }
  void Add(int i) override;

  std::vector<std::shared_ptr<PlayerRankData>> mItems;
  Ref<PlayerTopCardUI> mPrefab;
  DESCRIBED(ProcessTopPlayer)
};

class ProcessEmpireDetail : public WindowProcess {
  friend class DeferredCardsCreator;
  int Count() const override { return static_cast<int>(mItems.size()); }
  void Add(int i) override;

  std::vector<std::shared_ptr<GuildMemberDetailData>> mItems;
  Ref<EmpireMemberCardUI> mPrefab;
  // Carries over from pass to pass, so the cards have to be made in order and once each; a card
  // made twice would take its share twice.
  int mRemainKnightCount = 0;  // the cards use it up
  DESCRIBED(ProcessEmpireDetail)
};

class ProcessInbox : public WindowProcess {
  friend class DeferredCardsCreator;
  int Count() const override { return static_cast<int>(mItems.size()); }
  void Add(int i) override;
  void Arrange() override;
  std::string NameOf(const Component& prefab, int i) const;

  std::vector<std::shared_ptr<QELMailData>> mItems;
  Ref<InboxInviteCardUI> mInvitePrefab;
  Ref<InboxSysGiftCardUI> mSysGiftPrefab;
  DESCRIBED(ProcessInbox)
};

class ProcessBattleLog : public WindowProcess {
  friend class DeferredCardsCreator;
  int Count() const override { return static_cast<int>(mItems.size()); }
  void Add(int i) override;

  std::vector<std::shared_ptr<BattleLogData>> mItems;
  Ref<BattleLogCardUI> mPrefab;
  DESCRIBED(ProcessBattleLog)
};

class ProcessAchievement : public WindowProcess {
  friend class DeferredCardsCreator;
  int Count() const override { return static_cast<int>(mItems.size()); }
  void Add(int i) override;
  void Arrange() override { ArrangeByName(); }

  std::vector<std::shared_ptr<Conf::AchievementConf>> mItems;
  Ref<AchievementCardUI> mPrefab;
  DESCRIBED(ProcessAchievement)
};

// Keeps the running lists of the shop and the window together. The creator and the screen share a
// process, so a screen can still call Stop after the creator has dropped its pointer.
class DeferredCardsCreator : public Component {
 public:
  using CardList = WindowProcess::CardList;
  using Process = std::shared_ptr<IProcess>;

  // Cards that the screen builds itself, and that each pass adds.
  static constexpr int kPageCardCount_Shop = 6;
  static constexpr int kPageCardCount_Empire = 6;
  // With 10 mails the screen builds 3, and the passes add 3, 3 and 1.
  static constexpr int kPageCardCount_Inbox = 3;

  static DeferredCardsCreator* sInstance();

  Process SetShopCards(ShopUI* shop, ProcessShop::Cards& cards, Grid* grid, Node* tsfGrid,
                       const std::vector<std::shared_ptr<ShopItemDatabase_ItemBase>>& items,
                       ShopItemCard* prefab, ScrollPanel* dgPanel);
  Process SetTopEmpireCards(EmpireAndRankUI* owner,
                            const std::vector<std::shared_ptr<GuildRankData>>& items, Grid* grid,
                            Node* tsfGrid, EmpireTopCardUI* prefab, ScrollPanel* dgPanel,
                            const CardList& container);
  // Takes the first index from its caller, unlike the other lists, so it has to match the number
  // of players that the screen has built itself.
  Process SetTopPlayerCards(EmpireAndRankUI* owner,
                            const std::vector<std::shared_ptr<PlayerRankData>>& items, Grid* grid,
                            Node* tsfGrid, PlayerTopCardUI* prefab, ScrollPanel* dgPanel,
                            const CardList& container, int firstIndex);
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

 private:
  // With its first page built by the screen.
  Process Begin(const std::shared_ptr<CardProcess>& process, int firstIndex, int step, Grid* grid,
                Node* tsfGrid, ScrollPanel* dgPanel);
  // T stands only in the return type, so a caller has to name it, while Item and Card follow from
  // the arguments. The shop cannot use this, as it has no EmpireAndRankUI and no CardList.
  template <class T, class Item, class Card>
  std::shared_ptr<T> NewProcess(EmpireAndRankUI* owner, const std::vector<Item>& items,
                                Card* prefab, const CardList& container);

  // Entries can be null, so a loop over them has to check before it calls Do or Stop.
  std::vector<Process> mProcesses;  // none where one has finished
  DESCRIBED(DeferredCardsCreator)
};
