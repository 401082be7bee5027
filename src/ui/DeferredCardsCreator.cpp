/*
 * Describes a family of processes and the component that deals with them. A process is an IProcess
 * whose Do returns a bool, and there is one type for each kind of card. DeferredCardsCreator has a
 * matching Set method for each type, which takes the items, the grid and the prefab and returns a
 * Process.
 */
#include "ui/DeferredCardsCreator.h"

DESCRIBE(IProcess) {}

DESCRIBE(CardProcess, IProcess) {}

// Derives from IProcess directly, while the other card types go through CardProcess. Something
// added to CardProcess therefore doesn't reach the shop.
DESCRIBE(ProcessShop, IProcess) {}

bool ProcessShop::Do() { NOT_BUILT(); }

DESCRIBE(ProcessTopEmpire, CardProcess) {}

bool ProcessTopEmpire::Do() { NOT_BUILT(); }

DESCRIBE(ProcessTopPlayer, CardProcess) {}

bool ProcessTopPlayer::Do() { NOT_BUILT(); }

DESCRIBE(ProcessEmpireDetail, CardProcess) {}

bool ProcessEmpireDetail::Do() { NOT_BUILT(); }

DESCRIBE(ProcessInbox, CardProcess) {}

bool ProcessInbox::Do() { NOT_BUILT(); }

DESCRIBE(ProcessBattleLog, CardProcess) {}

bool ProcessBattleLog::Do() { NOT_BUILT(); }

DESCRIBE(ProcessAchievement, CardProcess) {}

bool ProcessAchievement::Do() { NOT_BUILT(); }

DESCRIBE(DeferredCardsCreator, Component) {}

DeferredCardsCreator* DeferredCardsCreator::sInstance() { NOT_BUILT(); }

// The cards go in a list type of ProcessShop's own, in second place, where the other Set methods
// take a CardList after the panel. The items come by reference, so work that goes on after the
// call needs its own copy of the vector; the items themselves are shared.
DeferredCardsCreator::Process DeferredCardsCreator::SetShopCards(
    ShopUI* /*shop*/, const ProcessShop::CardList& /*cards*/, Grid* /*grid*/, Node* /*tsfGrid*/,
    const std::vector<std::shared_ptr<ShopItemDatabase_ItemBase>>& /*items*/,
    ShopItemCard* /*prefab*/, ScrollPanel* /*dgPanel*/) {
  NOT_BUILT();
}

DeferredCardsCreator::Process DeferredCardsCreator::SetTopEmpireCards(
    EmpireAndRankUI* /*owner*/, const std::vector<std::shared_ptr<GuildRankData>>& /*items*/,
    Grid* /*grid*/, Node* /*tsfGrid*/, EmpireTopCardUI* /*prefab*/, ScrollPanel* /*dgPanel*/,
    const CardList& /*container*/) {
  NOT_BUILT();
}

// Alone among the Set methods in taking a first index, given after the container.
DeferredCardsCreator::Process DeferredCardsCreator::SetTopPlayerCards(
    EmpireAndRankUI* /*owner*/, const std::vector<std::shared_ptr<PlayerRankData>>& /*items*/,
    Grid* /*grid*/, Node* /*tsfGrid*/, PlayerTopCardUI* /*prefab*/, ScrollPanel* /*dgPanel*/,
    const CardList& /*container*/, int /*firstIndex*/) {
  NOT_BUILT();
}

// The number at the end is an extra that the other Set methods don't have. It is an int, just like
// the first index of SetTopPlayerCards, but stands for something else.
DeferredCardsCreator::Process DeferredCardsCreator::SetEmpireDetailCards(
    EmpireAndRankUI* /*owner*/,
    const std::vector<std::shared_ptr<GuildMemberDetailData>>& /*items*/, Grid* /*grid*/,
    Node* /*tsfGrid*/, EmpireMemberCardUI* /*prefab*/, ScrollPanel* /*dgPanel*/,
    const CardList& /*container*/, int /*remainKnightCount*/) {
  NOT_BUILT();
}

// Takes two prefabs where the other Set methods take one, because two kinds of card, invitations
// and system gifts, share this list.
DeferredCardsCreator::Process DeferredCardsCreator::SetInboxCards(
    EmpireAndRankUI* /*owner*/, const std::vector<std::shared_ptr<QELMailData>>& /*items*/,
    Grid* /*grid*/, Node* /*tsfGrid*/, InboxInviteCardUI* /*invitePrefab*/,
    InboxSysGiftCardUI* /*sysGiftPrefab*/, ScrollPanel* /*dgPanel*/,
    const CardList& /*container*/) {
  NOT_BUILT();
}

DeferredCardsCreator::Process DeferredCardsCreator::SetBattleLogCards(
    EmpireAndRankUI* /*owner*/, const std::vector<std::shared_ptr<BattleLogData>>& /*items*/,
    Grid* /*grid*/, Node* /*tsfGrid*/, BattleLogCardUI* /*prefab*/, ScrollPanel* /*dgPanel*/,
    const CardList& /*container*/) {
  NOT_BUILT();
}

// The items are configuration entries of type Conf::AchievementConf, unlike the data objects given
// to the other methods with an EmpireAndRankUI owner.
DeferredCardsCreator::Process DeferredCardsCreator::SetAchievementCards(
    EmpireAndRankUI* /*owner*/,
    const std::vector<std::shared_ptr<Conf::AchievementConf>>& /*items*/, Grid* /*grid*/,
    Node* /*tsfGrid*/, AchievementCardUI* /*prefab*/, ScrollPanel* /*dgPanel*/,
    const CardList& /*container*/) {
  NOT_BUILT();
}

void DeferredCardsCreator::Clear() { NOT_BUILT(); }

void DeferredCardsCreator::onWake() { NOT_BUILT(); }

void DeferredCardsCreator::onLateFrame() { NOT_BUILT(); }

void DeferredCardsCreator::onDestroy() { NOT_BUILT(); }
