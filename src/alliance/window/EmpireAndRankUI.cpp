/*
 * Runs one window with many pages: rankings, the own alliance, joining and founding, mail and
 * achievements. A tab name is turned into a Page, and SwitchPage stops the work of the page being
 * left and starts the new one. Answers from GuildManager come back through OnGuildOperateComplete,
 * which picks the method that fills the page. mTabGroup, mCurrPage and mLastPage are shared by
 * nearly all of this and decide what a tap or the return button does. OnOpen subscribes to
 * GuildManager and LeaveOpened undoes it.
 */
#include "alliance/window/EmpireAndRankUI.h"

#include "alliance/guild/GuildInfoData.h"
#include "alliance/guild/GuildManager.h"
#include "alliance/guild/GuildRankData.h"
#include "alliance/inbox/InboxRefreshButton.h"
#include "alliance/ladder/SubPopupUpwardsUI.h"
#include "alliance/window/EmpirePopupUI.h"
#include "config/core/GameSettingsConfManager.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/ScrollPanel.h"
#include "game/AtHand.h"
#include "game/layouts/LevelSaveData.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "pet_modes/dungeon_and_raid/UIPetRaidRankView.h"
#include "pet_modes/pvp/PetChampionRankUI.h"
#include "pet_modes/pvp/SubPopupPetRankUI.h"
#include "ui/hud/BuildUI.h"
#include "ui/lists/DeferredCardsCreator.h"

DESCRIBE(EmpireAndRankUI, QuvUIBase) {
  PARTS(m_TabGroups, m_GetDataInterval, m_SearchInterval, m_ReturnButton, m_PopupPanelRoot,
        m_PopupUI, m_SubUpwardsUI, m_SubPetRankUI, m_TopListGrid, m_EmpireDetailsClipRoot,
        m_EmpireDetailsUIRoot, m_TopListUIRoot, m_TopEmpiresUIRoot, m_TopPlayerUIRoot,
        m_TopCaesarUIRoot, m_TopRewardBG, m_TopCaesarInfo, m_EmpireDetailTip, m_PlayerDetailTip,
        m_TopEmpireCardPrefab, m_TopPlayerCardPrefab, m_AwardTitlePrefab, m_AwardDetailCardPrefab,
        m_EmpireBanner, m_EmpireName, m_EmpirePoint, m_EmpireMembers, m_EmpireJoinRequirement,
        m_EmpireDescription, m_EmpireLevel, m_EmpireStars, m_JoinButtonRoot, m_JoinButtonText,
        m_JoinButtonBackground, m_DismissBtn, m_ProvokeDelay, m_MemberCardPrefab,
        m_CreateEmpireUIRoot, m_CreateRequirement, m_CreateEmpireName, m_CreateEmpireDescription,
        m_CreateEmpireSelectedBanner, m_CreateEmpireRequirement, m_CreateIconGold, m_CreateIconFood,
        m_CreateIconDiamond, m_CreateIconIron, m_TxtCreatedCd, m_BtnCreateEmpire,
        m_EditEmpireUIRoot, m_EditRequirement, m_EditEmpireName, m_EditEmpireDescription,
        m_EditEmpireSelectedBanner, m_EditEmpireStars, m_EditEmpireMembers, m_EditEmpireLevel,
        m_Lbl_PrefixUpgrade, m_Lbl_UpgradeNum, m_EditBtnEmpireLevelup, m_EditBtnLevelup,
        m_SelectEmpireBannerRoot, m_SearchEmpiresRoot, m_SearchEmpiresClipRoot,
        m_InputSearchEmpiresName, m_SearchEmpiresGrid, m_JoinEmpireRoot, m_JoinEmpireClipRoot,
        m_JoinEmpireGrid, m_JoinCardPrefab, m_InvitePlayerCardPrefab, m_BattleLogRoot,
        m_BattleLogClipRoot, m_BattleLogGrid, m_BattleLogTip, m_BattleLogCardPrefab,
        m_InboxInviteCardPrefab, m_InboxSysGiftCardPrefab, m_RecAchievementCardPrefab,
        m_AchievementCardPrefab, m_AchievementRewardCardPrefab, m_BattleLogTips, m_BattleLogTipNum,
        m_MailTips, m_MailTipNum, m_AchievementRewardTipBg, m_AchievementRewardTip,
        m_DailyTaskRewardTipBg, m_DailyTaskRewardTip, m_EmpireChallengeRoot,
        m_EmpireChallengeClipRoot, m_EmpireChallengeGrid, m_EmpireChallengeDonateButton,
        m_EmpireChallengeCount, m_EmpireChallengeStars, m_EmpireChallegeSweepTickets,
        m_EmpireChallengeCardPrefab, ewarControllerBtns, goActivityFlags, mFlagCards, txtAwardsHint,
        txtWarRecord, pfbEWarHistory);
  HANDLERS(OnTabClick, OnReturnClick, OnCloseClick, HidePopup, OnAwardsClick, OnPlayerAwardsClick,
           OnPlayerRuleClick, OnPetChampionUIClose, OnPetRankUIOpen, OnPetRaidViewChanged,
           OnJoinClick, OnProvokeClick, OnLeaveClick, OnEditClick, OnLeaveConfirm,
           OnPreviousReqClick, OnNextReqClick, OnCreateEmpireClick, OnSearchClick,
           OnSaveEmpireClick, OnDismissEmpireClick, OnMemberInfoClick, OnBannerBrowseClick,
           OnBannerClick, OnDismissDialogResult, OnLevelupClick, OnDonateClick, OnSweepChanged,
           OnActivityEWarFlags, OnShowEWarHistory, OnActicityInfoClick);
  // These handlers are overloaded, so each is registered with its signature; the name alone would
  // not tell them apart.
  HANDLER(OnViewEmpireDetail, void(const std::shared_ptr<GuildRankData>&));
  HANDLER(OnViewEmpireDetail, void(const std::shared_ptr<GuildJoinData>&));
  HANDLER(OnViewEmpireDetail, void(const std::shared_ptr<GuildInfoData>&));
  HANDLER(OnShowPopup, void(const std::shared_ptr<GuildMemberDetailData>&));
  HANDLER(OnShowPopup, void(const std::shared_ptr<PlayerRankData>&));
  HANDLER(OnShowPopup, void(const std::shared_ptr<BattleLogData>&));
  HANDLER(OnShowPopup, void(const std::shared_ptr<QELMailData_Invite>&));
  HANDLER(OnShowPopup, void(const std::shared_ptr<InvitePlayerData>&));
  HANDLER(OnShowPopup, void(const std::shared_ptr<LadderRankData>&));
}

// Opens the window on a tab group, at the tab last selected in it. mTabGroup has to be set before
// the tab name is looked up, because the lookup searches that group only.
void EmpireAndRankUI::Init(TabGroup tabGroup) {
  Open(true);
  for (const CTabGroup& group : m_TabGroups) group.m_Root->active(false);
  mTabGroup = tabGroup;
  CTabGroup& tabs = m_TabGroups[static_cast<int>(tabGroup)];
  tabs.m_Root->active(true);
  tabs.Init(tabGroup == TabGroup::Rank);
  // An index outside the tabs, such as -1 for none selected, leaves the window open without
  // switching the page.
  if (tabs.m_SelectedTabIndex < 0 || tabs.m_SelectedTabIndex >= std::ssize(tabs.m_Tabs)) return;
  const Page page =
      TabName2IndexAndPage(tabs.m_Tabs[tabs.m_SelectedTabIndex].m_FackTab->name).second;
  if (page != Page::Empty) SwitchPage(page, Page::Empty);
}

// Opens the window directly on one alliance, with all tab groups hidden. The last page is Empty,
// so there is no return button.
void EmpireAndRankUI::Init(const std::shared_ptr<GuildInfoData>& empire) {
  Open(true);
  for (const CTabGroup& group : m_TabGroups) group.m_Root->active(false);
  Show(*empire);
  SwitchPage(Page::EmpireDetail, Page::Empty);
}

void EmpireAndRankUI::InitOwn() {
  const PlayerData& player = ::player();
  const GuildInfoData& alliance = *player.GuildInfo;
  if (!alliance.HasGuild) return Init(TabGroup::NoEmpire);
  const int challenges =
      LevelSaveData::Instance()->m_PlayerChallengeMinCount + alliance.EmpireChallengeDonateCount;
  // With a minimum of 3 and 2 donations there are 5 challenges. A player who has used 4 lands on
  // tab 1, the challenges; one who has used 5 keeps the tab selected before. The index is set
  // before Init, which reads it.
  if (player.EmpireChallengeCount < challenges) SetGroupTabIndex(TabGroup::Joined, 1);
  Init(TabGroup::Joined);
}

void EmpireAndRankUI::SetGroupTabIndex(TabGroup group, int index) {
  m_TabGroups[static_cast<int>(group)].m_SelectedTabIndex = index;
}

// Expects the node's name to be one of the names in TabName2IndexAndPage.
void EmpireAndRankUI::OnTabClick(Node* tab) {
  const auto [index, page] = TabName2IndexAndPage(tab->name);
  // The page is tested first, so the index -1 of an unknown name never reaches Switch. Switch
  // refuses the tab that is already selected, and the page is then not loaded again.
  if (page == Page::Empty || !m_TabGroups[static_cast<int>(mTabGroup)].Switch(index)) return;
  SwitchPage(page, Page::Empty);
  if (page == Page::Inbox) InboxRefreshButton::AutoClickInboxRefreshButton();
}

void EmpireAndRankUI::OnReturnClick() {
  // Going back from the banners is handled as a click on the banner already chosen, on whichever
  // form opened the selection.
  if (mCurrPage == Page::BannerSelection) {  // the banner stays as it is
    const bool creates = mLastPage == Page::CreateEmpire;
    const auto& chosen = creates ? m_CreateEmpireSelectedBanner : m_EditEmpireSelectedBanner;
    return OnBannerClick(&chosen->node());
  }
  if (mLastPage != Page::Empty) {
    // This is read before the two Hide calls, while the flags still tell whether the history or
    // the badges are on show.
    const Page behind = mDisplayHistory || mDisplayFlags ? mPageBehindAlliance : Page::Empty;
    HideActivityHistory();
    HideActivityFlags();
    // A detail page opened from TopEmpires goes back to TopEmpires with Empty behind it, which
    // also hides the return button.
    SwitchPage(std::exchange(mLastPage, Page::Empty), behind);
  }
  OnPetLadderReturnClick();
  OnPetRankReturnClick();
}

void EmpireAndRankUI::OnCloseClick() {
  // The HUD is brought up to date only when the achievements are the page being closed, and only
  // if the HUD exists.
  if (mCurrPage == Page::Achievement) {
    if (const Ref<BuildUI> hud = QuvGameManager::instance()->buildUI) {
      hud->CheckAchievemnet();
      hud->ShowRecAchPopup();
    }
  }
  if (mPetRaidView) mPetRaidView->OnAllViewClosed();
  Close(false);
}

void EmpireAndRankUI::HidePopup() {
  m_PopupUI->node().active(false);  // the next tap on the same row shows it again
  m_PopupPanelRoot->active(false);
}

// A row is obeyed only while a page that lists such rows is current, so a message from a page
// already left does nothing. The other overloads and OnShowPopup keep the same rule.
void EmpireAndRankUI::OnViewEmpireDetail(const std::shared_ptr<GuildRankData>& empire) {
  if (mCurrPage == Page::TopEmpires) ViewEmpire(*empire);
}

void EmpireAndRankUI::OnViewEmpireDetail(const std::shared_ptr<GuildJoinData>& empire) {
  if (mCurrPage == Page::JoinEmpire || mCurrPage == Page::SearchEmpires) ViewEmpire(*empire);
}

void EmpireAndRankUI::OnViewEmpireDetail(const std::shared_ptr<GuildInfoData>& empire) {
  switch (mCurrPage) {
    case Page::TopPlayers:
    case Page::TopCaesars:
    case Page::TopWorld:
    case Page::BattleLog:
    case Page::Inbox:
      return ViewEmpire(*empire);
    default:
      return;
  }
}

void EmpireAndRankUI::OnShowPopup(const std::shared_ptr<GuildMemberDetailData>& member) {
  if (mCurrPage != Page::MyEmpire && mCurrPage != Page::EmpireDetail) return;
  m_PopupPanelRoot->active(true);
  // Unlike the other popups, this one is also given the alliance on show, from mEmpireData.
  m_PopupUI->Init(member, *mEmpireData);
}

void EmpireAndRankUI::OnShowPopup(const std::shared_ptr<PlayerRankData>& player) {
  const bool accepted =
      mCurrPage == Page::TopPlayers || mCurrPage == Page::TopCaesars || mCurrPage == Page::TopWorld;
  if (accepted) Popup(player);
}

void EmpireAndRankUI::OnShowPopup(const std::shared_ptr<BattleLogData>& log) {
  if (mCurrPage == Page::BattleLog) Popup(log);
}

void EmpireAndRankUI::OnShowPopup(const std::shared_ptr<QELMailData_Invite>& invite) {
  if (mCurrPage == Page::Inbox) Popup(invite);
}

void EmpireAndRankUI::OnShowPopup(const std::shared_ptr<InvitePlayerData>& player) {
  if (mCurrPage == Page::InvitePlayer) Popup(player);
}

// The ladder and the pet ranking are recognised by their active sub-windows rather than by
// mCurrPage. Either sub-window may be missing.
void EmpireAndRankUI::OnShowPopup(const std::shared_ptr<LadderRankData>& player) {
  const bool ladder = m_SubUpwardsUI && m_SubUpwardsUI->node().active();
  const bool duels = m_SubPetRankUI && m_SubPetRankUI->node().active();
  if (ladder || duels) Popup(player);
}

// Whose page is opened next.
void EmpireAndRankUI::Show(const GuildInfoData& empire) {
  mEmpireData->GuildID = empire.GuildID;
  mEmpireData->GuildName = empire.GuildName;
  mEmpireData->BannerId = empire.BannerId;
}

// Works for any type with GuildID, GuildName and BannerId. Only these three are copied, and the
// current page becomes the one to return to.
template <class T>
void EmpireAndRankUI::ViewEmpire(const T& empire) {
  mEmpireData->GuildID = empire.GuildID;
  mEmpireData->GuildName = empire.GuildName;
  mEmpireData->BannerId = empire.BannerId;
  SwitchPage(Page::EmpireDetail, mCurrPage);
}

template <class T>
void EmpireAndRankUI::Popup(const std::shared_ptr<T>& tapped) {
  m_PopupPanelRoot->active(true);
  m_PopupUI->Init(tapped);
}

// Limits how often a list is requested, and returns false if the interval has not passed. With an
// interval of 30 and a last request at 100, a call at 120 is refused and one at 130 goes through.
// True means that the request was sent or is waiting for its turn.
bool EmpireAndRankUI::Ask(float& last, float interval, const std::function<bool()>& ask) {
  const auto now = static_cast<float>(Clock::realNow());
  if (now - last < interval) return false;
  // The waiting routine may run this later, so last is held by reference and has to outlive it;
  // pass a member, not a local. It is updated only once the request is really sent, and to the
  // time of this call.
  AskNow([&last, now, ask] {
    const bool sent = ask();
    if (sent) last = now;
    return sent;
  });
  return true;
}

// Tries at once and starts a routine only if that fails. The earlier waiting request is dropped
// first, so at most one is waiting and the newest wins.
void EmpireAndRankUI::AskNow(const std::function<bool()>& ask) {
  stopRoutines("ask");
  if (!ask()) run(AskWhenFree(ask).named("ask"));
}

// The alliance client sends one request at a time. The page waits for its turn.
Routine EmpireAndRankUI::AskWhenFree(std::function<bool()> ask) {
  while (!ask()) co_await nextFrame();
}

// The member is emptied before Stop is called, so a repeated call finds nothing left to stop.
void EmpireAndRankUI::StopCards() {
  if (const auto process = std::exchange(mDCCProcessEmpire, nullptr)) process->Stop();
}

// Undoes what an open window has started: subscriptions, card creation and routines. It runs on
// opening, on closing and after closing, so it has to stay harmless when repeated. GuildManager
// may be gone by then.
void EmpireAndRankUI::LeaveOpened() {
  if (const Ref<GuildManager> guilds = GuildManager::instance()) {
    guilds->guildOperateCompleteDelegate -= {this, &EmpireAndRankUI::OnGuildOperateComplete};
    guilds->listRefused -= {this, &EmpireAndRankUI::ForgetRequests};
  }
  StopCards();
  stopRoutines();
  mInCountdown = false;
}

// Every list may be asked for.
void EmpireAndRankUI::ForgetRequests() {
  // Minus the interval counts as due even at clock 0: with 30, 0 - (-30) is 30, which is not below
  // the interval.
  for (float* const last : {&mLastTimeGetInvitePlayer, &mLastTimeGetJoinEmpire,
                            &mLastTimeGetTopEmpires, &mLastTimeGetTopPlayers, &mLastTimeGetTopWorld,
                            &mLastTimeGetTopCaesars, &mLastTimeGetEmpireDetail}) {
    *last = -m_GetDataInterval;
  }
  mLastTimeSearch = -m_SearchInterval;
}

void EmpireAndRankUI::onWake() {
  QuvUIBase::onWake();
  m_PopupUI->m_MessageReceiver = this;
  ForgetRequests();
  // The lists have to exist before a page is shown, because AddCard and ClearCards use them
  // without testing for null.
  for (CardList* const list : {&mListTopListCards, &mListJoinEmpireCards, &mListSearchEmpireCards,
                               &mListBattleLogCards, &mListEmpireChallengeCards}) {
    *list = std::make_shared<std::vector<Ref<Component>>>();
  }
  const auto war = Conf::GameSettingsConfManager::Instance()->GetRuntimeConfig(
      Conf::GameSettingsConfManager::cKeyHasEWar);
  // The war buttons are removed only if the setting exists and is below 1; a missing setting
  // leaves them as they are.
  if (war && war->IntVal() < 1) SetControllerButtons(false);
}

void EmpireAndRankUI::OnOpen() {
  LeaveOpened();  // it may be open already
  if (const Ref<GuildManager> guilds = GuildManager::instance()) {
    // Subscribing comes after LeaveOpened, so opening twice does not leave two subscriptions that
    // would fill a page twice for one answer.
    guilds->guildOperateCompleteDelegate += {this, &EmpireAndRankUI::OnGuildOperateComplete};
    guilds->listRefused += {this, &EmpireAndRankUI::ForgetRequests};
  }
}

void EmpireAndRankUI::OnClose() { LeaveOpened(); }

void EmpireAndRankUI::OnCloseComplete() {
  LeaveOpened();  // it may have closed at once
  HideActivityFlags();
  HideActivityHistory();
}

// Makes a page current and starts it. lastPage is where the return button leads, and Empty means
// there is no way back. extra may carry a banner name, which only the create and edit pages use.
void EmpireAndRankUI::SwitchPage(Page page, Page lastPage, const Value& extra) {
  m_PlayerDetailTip->node().active(false);
  // A page cannot be its own way back: such a call hides the player tip and leaves everything else
  // as it was.
  if (page == lastPage) return;
  mLastPage = lastPage;
  m_ReturnButton->active(lastPage != Page::Empty);
  mCurrPage = page;
  // Cards still being created and a request still waiting belong to the page being left, and would
  // otherwise go on under the new one. A request already sent is not called back.
  StopCards();
  stopRoutines("ask");
  // An extra that holds no string gives an empty banner name.
  const std::string banner = extra.get<std::string>() ? *extra.get<std::string>() : "";
  switch (page) {
    case Page::TopEmpires:
      return InitPageTopEmpires();
    case Page::TopPlayers:
      return InitPageTopPlayers();
    case Page::TopCaesars:
      return InitPageTopCaesars();
    case Page::TopWorld:
      return InitPageLadder();
    case Page::JoinEmpire:
      return InitPageJoinEmpire();
    case Page::CreateEmpire:
      return InitPageCreateEmpire(banner);
    case Page::SearchEmpires:
      return InitPageSearchEmpires();
    case Page::MyEmpire:
      return InitPageMyEmpire();
    case Page::EmpireChallenge:
      return InitPageEmpireChallenge();
    case Page::InvitePlayer:
      return InitPageInvitePlayer();
    case Page::EmpireDetail:
      return InitPageEmpireDetail();
    case Page::EditEmpire:
      return InitPageEditEmpire(banner);
    case Page::BannerSelection:
      return InitPageBannerSelection();
    case Page::BattleLog:
      return InitPageBattleLog();
    case Page::Inbox:
      return InitPageInbox();
    case Page::Achievement:
      return InitPageAchievement();
    case Page::EmpireAwardsDetail:
      return InitPageEmpiresAwardsDetail();
    case Page::PlayerAwardsDetail:
      return InitPagePlayerAwardsDetail();
    case Page::TopPetLadder:
      return InitPetLadder();
    case Page::TopPetRaid:
      return InitPetRaidView();
    case Page::Empty:
    case Page::DailyTask:
      return;
  }
}

// Looks a tab up by group and name together. "TopWorld2" gives index 3 and TopWorld while the
// group is Rank, but -1 and Empty in any other group. The index is used as a position in m_Tabs,
// so the table has to follow the order of the tabs there.
std::pair<int, EmpireAndRankUI::Page> EmpireAndRankUI::TabName2IndexAndPage(
    const std::string& tabName) const {
  struct Tab {
    TabGroup group;
    const char* name;
    int index;
    Page page;
  };
  static constexpr Tab tabs[] = {{TabGroup::Rank, "TopEmpire2", 0, Page::TopEmpires},
                                 {TabGroup::Rank, "TopCaesar2", 1, Page::TopCaesars},
                                 {TabGroup::Rank, "TopPlayer2", 2, Page::TopPlayers},
                                 {TabGroup::Rank, "TopWorld2", 3, Page::TopWorld},
                                 {TabGroup::Rank, "TopPetLadder", 4, Page::TopPetLadder},
                                 {TabGroup::Rank, "TopPetRaid", 5, Page::TopPetRaid},
                                 {TabGroup::Joined, "MyEmpire2", 0, Page::MyEmpire},
                                 {TabGroup::Joined, "EmpireChallenge3", 1, Page::EmpireChallenge},
                                 {TabGroup::Joined, "InvitePlayer3", 2, Page::InvitePlayer},
                                 {TabGroup::NoEmpire, "JoinEmpire3", 0, Page::JoinEmpire},
                                 {TabGroup::NoEmpire, "CreateEmpire3", 1, Page::CreateEmpire},
                                 {TabGroup::NoEmpire, "SearchEmpire3", 2, Page::SearchEmpires},
                                 {TabGroup::Mail, "BattleLog2", 0, Page::BattleLog},
                                 {TabGroup::Mail, "Inbox2", 1, Page::Inbox},
                                 {TabGroup::Achievement, "Achievement2", 0, Page::Achievement},
                                 {TabGroup::Achievement, "DailyTask2", 1, Page::DailyTask}};
  const auto tab = std::ranges::find_if(
      tabs, [&](const Tab& one) { return one.group == mTabGroup && one.name == tabName; });
  if (tab == std::end(tabs)) return {-1, Page::Empty};
  return {tab->index, tab->page};
}

// Learns only which operation has finished, not its data or the page that asked. Operations
// without a case are ignored.
void EmpireAndRankUI::OnGuildOperateComplete(GuildOperate operate) {
  switch (operate) {
    case GuildOperate::GetGuildList:
      return FillPageTopEmpires();
    case GuildOperate::GetGuildMemberList:
      return FillPageEmpireDetail(true);
    case GuildOperate::SearchGuild:
      return FillPageSearchEmpires();
    case GuildOperate::GetPlayerList:
      return FillPageTopPlayers();
    case GuildOperate::GetCanJoinGuildList:
      return FillPageJoinEmpire();
    case GuildOperate::GetInvitePlayerList:
      return FillPageInvitePlayer();
    case GuildOperate::GetTopEmpiresAwardsDetail:
      return FillPageEmpiresAwardsDetail();
    case GuildOperate::GetStarPrice:
      return ShowBuyEmpireStar();
    case GuildOperate::BuyStar:
      return RefrushEmpireDetail();
    default:
      return;
  }
}

// Copies the prefab into the grid and enters the copy in the list, through which ClearCards later
// finds and destroys it. The grid is not arranged here; LayOut does that.
Component* EmpireAndRankUI::AddCard(const Component* prefab, const Ref<Grid>& grid,
                                    const CardList& cards) {
  Component* const card = Node::instantiate(prefab, &grid->node());
  card->node().active(true);
  cards->push_back(card);
  return card;
}

// Prepares the area shared by the rankings and the alliance details. header is the root to show: a
// ranking header turns the list on, while m_EmpireDetailsUIRoot turns the details on and the list
// off. tip is a text key, or null for no tip.
void EmpireAndRankUI::ShowList(const Ref<Node>& header, const char* tip) {
  CloseAll();
  // CloseAll has just hidden this panel with the others, so it has to be shown again after that
  // call.
  m_EmpireDetailsClipRoot->node().active(true);
  for (const Ref<Node>& root : {m_TopEmpiresUIRoot, m_TopPlayerUIRoot, m_TopCaesarUIRoot}) {
    root->active(root == header);
  }
  m_TopRewardBG->active(header == m_TopCaesarUIRoot);
  m_TopListUIRoot->active(header != m_EmpireDetailsUIRoot);
  m_EmpireDetailsUIRoot->active(header == m_EmpireDetailsUIRoot);
  m_EmpireDetailTip->node().active(tip != nullptr);
  if (tip) m_EmpireDetailTip->text(Conf::LangMappingKeys::GetString(tip));
  ClearCards(mListTopListCards);
}

// The grid is arranged first, so the panel is reset with the cards in their new places.
void EmpireAndRankUI::LayOut() const {
  m_TopListGrid->layout();
  m_EmpireDetailsClipRoot->reset();
}

// Hides the roots of the pages so that the next one can show just its own. The sub-windows may be
// missing and are tested one by one.
void EmpireAndRankUI::CloseAll() {
  for (const Ref<Node>& root :
       {Ref<Node>(&m_EmpireDetailsClipRoot->node()), m_JoinEmpireRoot, m_CreateEmpireUIRoot,
        m_EditEmpireUIRoot, m_SearchEmpiresRoot, m_SelectEmpireBannerRoot, m_BattleLogRoot,
        m_EmpireChallengeRoot, m_EmpireDetailsUIRoot, m_TopListUIRoot}) {
    root->active(false);
  }
  HidePopup();
  if (m_SubUpwardsUI) m_SubUpwardsUI->node().active(false);
  if (m_SubPetRankUI) m_SubPetRankUI->node().active(false);
  if (m_SubPetChampionUI) m_SubPetChampionUI->node().active(false);
  HideActivityFlags();
  HideActivityHistory();
  mInPetLadderView = mInPetRankView = false;
  // Nothing but the raid view may follow here, as a window without it ends at this point.
  if (!mPetRaidView) return;
  mPetRaidView->node().active(false);
  mPetRaidView->ShowEmpireMemberView(false);
}

// Empties a list but keeps the list object, which stays usable for the next cards.
void EmpireAndRankUI::ClearCards(const CardList& cards) {
  // The deferred creator is cleared first, so that it does not go on adding cards while the old
  // ones are removed.
  if (DeferredCardsCreator* const creator = DeferredCardsCreator::sInstance()) creator->Clear();
  for (const Ref<Component>& card : *cards) {
    if (!card) continue;
    // Hiding the card takes it off the screen even if its destruction takes effect later.
    card->node().active(false);
    card->node().destroy();
  }
  cards->clear();
}

DESCRIBE_ENUM(EmpireAndRankUI::Page) {
  MEMBERS(Empty, TopEmpires, TopPlayers, TopCaesars, TopWorld, JoinEmpire, CreateEmpire,
          SearchEmpires, MyEmpire, EmpireChallenge, InvitePlayer, EmpireDetail, EditEmpire,
          BannerSelection, BattleLog, Inbox, Achievement, DailyTask, EmpireAwardsDetail,
          PlayerAwardsDetail, TopPetLadder, TopPetRaid);
}

DESCRIBE_ENUM(EmpireAndRankUI::PopupButton) {
  MEMBERS(Visit, Kick, View, Promote, PromoteGoddess, Demote, Invite, Provoke, RedPacket, Fight,
          Wonder);
}

DESCRIBE_ENUM(EmpireAndRankUI::TabGroup) { MEMBERS(Rank, Joined, NoEmpire, Mail, Achievement); }

DESCRIBE(EmpireAndRankUI::CTab) { FIELDS(m_FackTab, m_FackTab_Back, m_Text); }

DESCRIBE(EmpireAndRankUI::CTabGroup) {
  FIELDS(m_Root, m_Tabs, m_SelectedTabIndex, m_FrontTextColor, m_BackTextColor);
}

// Changes only how a tab looks; m_SelectedTabIndex is left to the caller.
void EmpireAndRankUI::CTabGroup::Select(CTab& tab, bool selected) const {
  tab.m_FackTab->active(selected);
  tab.m_Text->color = selected ? m_FrontTextColor : m_BackTextColor;
}

// Redraws the tabs for the index already stored, without changing it; -1 draws them all as
// unselected. In the ranking group the back and the label are switched on as well.
void EmpireAndRankUI::CTabGroup::Init(bool isRank) {
  for (int i = 0; i < std::ssize(m_Tabs); ++i) {
    CTab& tab = m_Tabs[i];
    Select(tab, i == m_SelectedTabIndex);
    if (!isRank) continue;
    if (tab.m_FackTab_Back) tab.m_FackTab_Back->active(true);
    tab.m_Text->node().active(true);
  }
}

// Moves the selection and returns whether it changed. From 0 to 2, tab 0 is dimmed and tab 2 lit;
// a second call with 2 returns false. The index has to be valid in m_Tabs, as it is not checked
// here.
bool EmpireAndRankUI::CTabGroup::Switch(int index) {
  if (index == m_SelectedTabIndex) return false;
  // At -1 no tab is selected yet, so there is none to dim.
  if (m_SelectedTabIndex != -1) Select(m_Tabs[m_SelectedTabIndex], false);
  Select(m_Tabs[index], true);
  m_SelectedTabIndex = index;
  return true;
}
