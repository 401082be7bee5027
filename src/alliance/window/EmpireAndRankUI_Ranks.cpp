/*
 * Shows the rankings of alliances, players and Caesars, the award pages, the ladder and the pet
 * views. For a ranking, an InitPage method prepares the page and calls Ask; when that returns
 * false, the matching FillPage method draws the data already held. The fill methods check the
 * current page first, so late data cannot draw over another page. Rankings and the awards table
 * share m_TopListGrid and mListTopListCards, which each fill clears before it adds cards. Long
 * rankings are split: the first cards are made at once and DeferredCardsCreator is given the list
 * for the others.
 */
#include "alliance/window/EmpireAndRankUI.h"

#include "alliance/guild/GuildManager.h"
#include "alliance/guild/GuildRankData.h"
#include "alliance/ladder/SubPopupUpwardsUI.h"
#include "alliance/window/EmpireAwardDetailCardUI.h"
#include "alliance/window/EmpireTopCardUI.h"
#include "alliance/window/PlayerTopCardUI.h"
#include "api/alliance/GetTopUnionsAwardsDetailEvent.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/ScrollPanel.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "l10n/LangMappingKeys.h"
#include "modes/player_challenges/UIOperation.h"
#include "pet_modes/dungeon_and_raid/UIPetRaidRankView.h"
#include "pet_modes/pvp/PetChampionRankUI.h"
#include "pet_modes/pvp/SubPopupPetRankUI.h"
#include "ui/lists/DeferredCardsCreator.h"

using Conf::LangMappingKeys;

// The number of ranking cards built at once when a page is filled; a list no longer than this
// never reaches DeferredCardsCreator.
static constexpr int firstCards = DeferredCardsCreator::kPageCardCount_Empire;

// The static points to a pointer, which is null as long as there is no table. Check this before
// following both.
static bool hasAwards() {
  return *GetTopUnionsAwardsDetailEvent::mTopEmpiresAwardsDetail != nullptr;
}

void EmpireAndRankUI::OnAwardsClick() {
  if (mCurrPage == Page::TopEmpires) SwitchPage(Page::EmpireAwardsDetail, mCurrPage);
}

// TopPlayers and PlayerAwardsDetail use the same root, so both set these parts. They are found by
// name, and a name that the layout lacks is skipped without notice.
void EmpireAndRankUI::ShowPlayerHeader() {
  const auto show = [this](const char* name, bool shown) {
    if (Node* const part = m_TopPlayerUIRoot->find(name)) part->active(shown);
  };
  show("L2-Lbl-Tournament", true);
  show("L3-Lbl-Time", true);
  show("L4-Lbl-Info", false);
  show("L6-Lbl-Value", false);
  show("Sprite (IconChest1)", false);
}

// The text is stored before the switch because InitPagePlayerAwardsDetail shows mPlayerDetailText
// through ShowPlayerTip. If the detail page is already open, only its text changes, for example
// from the awards to the rules.
void EmpireAndRankUI::ShowPlayerText(const char* key) {
  if (mCurrPage != Page::TopPlayers && mCurrPage != Page::PlayerAwardsDetail) return;
  mPlayerDetailText = LangMappingKeys::GetString(key);
  m_EmpireDetailTip->node().active(false);
  if (mCurrPage == Page::TopPlayers) {
    SwitchPage(Page::PlayerAwardsDetail, Page::TopPlayers);
  } else {
    ShowPlayerTip();
  }
}

void EmpireAndRankUI::ShowPlayerTip() {
  m_PlayerDetailTip->node().active(true);
  m_PlayerDetailTip->text(mPlayerDetailText);
  // Fitted last, because the size of the touch area depends on the text just set.
  BoxCollider::fit(m_PlayerDetailTip->node());
}

void EmpireAndRankUI::OnPlayerAwardsClick() { ShowPlayerText("IET_PlayerAwardsInfo"); }

void EmpireAndRankUI::OnPlayerRuleClick() { ShowPlayerText("IET_PlayerRuleInfo"); }

// On confirm the pet ranking opens, and the return button waits for OnPetRankUIOpen. Otherwise, or
// without a ranking to open, the button goes and the ranking is hidden.
void EmpireAndRankUI::OnPetChampionUIClose(bool confirm) {
  if (confirm && m_SubPetRankUI) {
    return m_SubPetRankUI->Open({this, &EmpireAndRankUI::OnPetRankUIOpen});
  }
  m_ReturnButton->active(false);
  if (m_SubPetRankUI) m_SubPetRankUI->node().active(false);
}

void EmpireAndRankUI::OnPetRankUIOpen() { m_ReturnButton->active(true); }

// The return button is needed only inside the sub view, where OnPetRankReturnClick leads back out.
void EmpireAndRankUI::OnPetRaidViewChanged(PetRankViewState state) {
  m_ReturnButton->active(state == PetRankViewState::SubView);
}

void EmpireAndRankUI::InitPageTopEmpires() {
  ShowList(m_TopEmpiresUIRoot, "IET_TIP");
  const bool asked = Ask(mLastTimeGetTopEmpires, m_GetDataInterval,
                         [] { return GuildManager::instance()->GetGuildList(); });
  if (!asked) FillPageTopEmpires();
  // Asked for already here, so that the awards page can be filled at once if the table has arrived
  // by the time it opens.
  if (!hasAwards()) GetTopUnionsAwardsDetailEvent::Request();
}

// The deferred creator is handed the same card list, so a later ClearCards covers its cards as
// well as those made here.
void EmpireAndRankUI::FillPageTopEmpires() {
  if (mCurrPage != Page::TopEmpires) return;
  ClearCards(mListTopListCards);
  const auto& empires = PlayerManager::instance()->guildRank;
  for (int i = 0; i < std::min<int>(std::ssize(empires), firstCards); ++i) {
    NewCard(m_TopEmpireCardPrefab, m_TopListGrid, mListTopListCards)->Init(this, empires[i]);
  }
  if (std::ssize(empires) > firstCards) {
    mDCCProcessEmpire = DeferredCardsCreator::sInstance()->SetTopEmpireCards(
        this, empires, m_TopListGrid, &m_TopListGrid->node(), m_TopEmpireCardPrefab,
        m_EmpireDetailsClipRoot, mListTopListCards);
  }
  LayOut();
}

// Shares FillPageTopPlayers with the Caesars page. HasPvp is set before the fill, to true here and
// to false there.
void EmpireAndRankUI::InitPageTopPlayers() {
  ShowList(m_TopPlayerUIRoot, "IET_TIP");
  ShowPlayerHeader();
  *Pvp::UIOperation::HasPvp = true;
  const bool asked = Ask(mLastTimeGetTopPlayers, m_GetDataInterval,
                         [] { return GuildManager::instance()->GetPlayerList(); });
  if (!asked) FillPageTopPlayers();
}

void EmpireAndRankUI::InitPageTopCaesars() {
  ShowList(m_TopCaesarUIRoot, "IET_TIP");
  m_TopCaesarInfo->text(
      text::format(LangMappingKeys::WM_TopCaesarRewardInfo(),
                   {std::to_string(PlayerManager::instance()->CaesarReqiredPoint)}));
  *Pvp::UIOperation::HasPvp = false;
  const bool asked = Ask(mLastTimeGetTopCaesars, m_GetDataInterval,
                         [] { return GuildManager::instance()->GetCaesarList(); });
  if (!asked) FillPageTopPlayers();
}

void EmpireAndRankUI::FillPageTopPlayers() {
  PlayerManager& held = *PlayerManager::instance();
  // One fill serves three rankings, and the page picks the list. On any other page the result is
  // null and nothing is touched.
  const auto* const players = mCurrPage == Page::TopPlayers   ? &held.playerRank
                              : mCurrPage == Page::TopCaesars ? &held.caesarRank
                              : mCurrPage == Page::TopWorld   ? &held.worldRank
                                                              : nullptr;
  if (!players) return;
  ClearCards(mListTopListCards);
  // The player's rank comes from the matching entry, not from its position. A player who is not
  // listed gets the size of the list: 50 for a list of 50.
  const auto own = std::ranges::find(*players, held.Player->GUID, &PlayerRankData::UID);
  held.curPlayerRank = own == players->end() ? static_cast<int>(players->size()) : (*own)->Rank;
  for (int i = 0; i < std::min<int>(std::ssize(*players), firstCards); ++i) {
    NewCard(m_TopPlayerCardPrefab, m_TopListGrid, mListTopListCards)->Init(this, (*players)[i]);
  }
  if (std::ssize(*players) > firstCards) {
    mDCCProcessEmpire = DeferredCardsCreator::sInstance()->SetTopPlayerCards(
        this, *players, m_TopListGrid, &m_TopListGrid->node(), m_TopPlayerCardPrefab,
        m_EmpireDetailsClipRoot, mListTopListCards, firstCards);
  }
  LayOut();
  // A routine left from an earlier fill would go on walking through the new cards beside the new
  // one, so it is stopped first.
  stopRoutines("portraits");
  run(setPlayerAvatar(0.05f).named("portraits"));
}

// Loads one portrait per step instead of all in one frame; at 0.05 seconds each, 20 cards take a
// second. The size is read again on every pass because the list can grow or be cleared during the
// wait, so don't keep it in a variable.
Routine EmpireAndRankUI::setPlayerAvatar(float delay) {
  for (int i = 0; i < std::ssize(*mListTopListCards); ++i) {
    if (auto* const card = dynamic_cast<PlayerTopCardUI*>((*mListTopListCards)[i].get())) {
      card->InitPlayerAvatar();
    }
    co_await seconds(delay);
  }
}

void EmpireAndRankUI::InitPageLadder() {
  CloseAll();
  if (m_SubUpwardsUI) m_SubUpwardsUI->Open();
}

void EmpireAndRankUI::InitPageEmpiresAwardsDetail() {
  ShowList(m_TopEmpiresUIRoot, "IET_AWARD_TOP_TIP");
  if (hasAwards()) {
    FillPageEmpiresAwardsDetail();
  } else {
    GetTopUnionsAwardsDetailEvent::Request();
  }
}

// Needs both the right page and the table, so it may be called before either is there.
void EmpireAndRankUI::FillPageEmpiresAwardsDetail() {
  if (mCurrPage != Page::EmpireAwardsDetail || !hasAwards()) return;
  ClearCards(mListTopListCards);
  Node* const title = Node::instantiate(m_AwardTitlePrefab, &m_TopListGrid->node());
  title->active(true);
  // Names give the order when the grid sorts: "B" puts the title above the "C" cards. The two
  // digits keep C02 ahead of C10.
  title->name = "B";
  // The title joins the card list so that ClearCards removes it with the rest. The list holds
  // components, hence the getOrAdd.
  mListTopListCards->push_back(title->getOrAdd<Component>());
  constexpr int jobs = GetTopUnionsAwardsDetailEvent::kJobCount;
  const std::vector<int>& table = **GetTopUnionsAwardsDetailEvent::mTopEmpiresAwardsDetail;
  Array<int> awards(static_cast<int>(table.size()));
  std::ranges::copy(table, awards.begin());
  // The table is flat, with one number per job for each rank. If jobs is 5, starts 0 and 5 give
  // ranks 1 and 2; a table of 12 numbers ends there, and the incomplete last group gets no card.
  for (int start = 0; start + jobs <= std::ssize(awards); start += jobs) {
    auto* const card = NewCard(m_AwardDetailCardPrefab, m_TopListGrid, mListTopListCards);
    const int rank = start / jobs + 1;
    card->Init(awards, start, rank);
    card->node().name = fmt::format("C{:02}", rank);
  }
  // Sorting is on for this layout only, because the rankings use the same grid and add their cards
  // in rank order.
  m_TopListGrid->sorted = true;
  LayOut();
  m_TopListGrid->sorted = false;
}

void EmpireAndRankUI::InitPagePlayerAwardsDetail() {
  ShowList(m_TopPlayerUIRoot, nullptr);
  ShowPlayerHeader();
  ShowPlayerTip();
}

// Later visits ask for fresh data and show the window that is kept. The first visit creates it,
// beside m_SubPetRankUI if there is one and otherwise under this node.
void EmpireAndRankUI::InitPetLadder() {
  CloseAll();
  if (m_SubPetChampionUI) {
    m_SubPetChampionUI->RequestLeaderBoardData();
    m_SubPetChampionUI->ShowUI();
  } else {
    Node* const parent = m_SubPetRankUI ? m_SubPetRankUI->node().parent() : &node();
    m_SubPetChampionUI =
        QelPet::PetChampionRankUI::Open(parent, {this, &EmpireAndRankUI::OnPetChampionUIClose});
  }
  mInPetLadderView = true;
}

void EmpireAndRankUI::OnPetLadderReturnClick() {
  if (mInPetLadderView && m_SubPetChampionUI) m_SubPetChampionUI->ShowUI();
}

// Created on the first visit; afterwards the kept view checks its data before it is shown again.
void EmpireAndRankUI::InitPetRaidView() {
  CloseAll();
  if (mPetRaidView) {
    mPetRaidView->CheckRequestData();
    mPetRaidView->node().active(true);
  } else {
    mPetRaidView =
        QelPet::UIPetRaidRankView::Open(&node(), {this, &EmpireAndRankUI::OnPetRaidViewChanged});
  }
  mInPetRankView = true;
}

// Leaves the member view for the ranking above it. Nothing is left to return to after that, so the
// button hides.
void EmpireAndRankUI::OnPetRankReturnClick() {
  if (!mInPetRankView) return;
  if (mPetRaidView) mPetRaidView->ShowEmpireMemberView(false);
  m_ReturnButton->active(false);
}
