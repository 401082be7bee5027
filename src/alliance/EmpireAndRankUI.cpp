/*
 * Describes the EmpireAndRankUI panel, a QuvUIBase, with its parts and handlers, and names the
 * values of its Page, PopupButton and TabGroup enums. The class is spread over several source
 * files: the descriptors, the Init overloads and the tab groups are here, and files named
 * EmpireAndRankUI_ plus a topic hold the members for the single pages. They all belong to the one
 * descriptor here, so a handler defined in a topic file is listed here as well.
 */
#include "alliance/EmpireAndRankUI.h"

// PARTS and HANDLERS take member names exactly as written, including spellings such as
// m_EmpireChallegeSweepTickets, so a rename has to be made here as well as at the member.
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
        pfbEWarHistory);
  // The first four are defined in this file. The rest follow the topic files in blocks: six in
  // Ranks, five in Detail, ten in Forms, one in Levelup, two in Challenge and three in War.
  // Achievement and Mail add none.
  HANDLERS(OnTabClick, OnReturnClick, OnCloseClick, HidePopup, OnAwardsClick, OnPlayerAwardsClick,
           OnPlayerRuleClick, OnPetChampionUIClose, OnPetRankUIOpen, OnPetRaidViewChanged,
           OnJoinClick, OnProvokeClick, OnLeaveClick, OnEditClick, OnLeaveConfirm,
           OnPreviousReqClick, OnNextReqClick, OnCreateEmpireClick, OnSearchClick,
           OnSaveEmpireClick, OnDismissEmpireClick, OnMemberInfoClick, OnBannerBrowseClick,
           OnBannerClick, OnDismissDialogResult, OnLevelupClick, OnDonateClick, OnSweepChanged,
           OnActivityEWarFlags, OnShowEWarHistory, OnActicityInfoClick);
  // Overloaded handlers are listed one by one with their signature, because the bare name
  // OnViewEmpireDetail would not tell which of the three functions is meant.
  HANDLER(OnViewEmpireDetail, void(const std::shared_ptr<GuildRankData>&));
  HANDLER(OnViewEmpireDetail, void(const std::shared_ptr<GuildJoinData>&));
  HANDLER(OnViewEmpireDetail, void(const std::shared_ptr<GuildInfoData>&));
  // Six overloads, one for each kind of record. EmpirePopupUI::Init has an overload for each of
  // these types too, so a new kind of record needs a HANDLER entry here and an Init there.
  HANDLER(OnShowPopup, void(const std::shared_ptr<GuildMemberDetailData>&));
  HANDLER(OnShowPopup, void(const std::shared_ptr<PlayerRankData>&));
  HANDLER(OnShowPopup, void(const std::shared_ptr<BattleLogData>&));
  HANDLER(OnShowPopup, void(const std::shared_ptr<QELMailData_Invite>&));
  HANDLER(OnShowPopup, void(const std::shared_ptr<InvitePlayerData>&));
  HANDLER(OnShowPopup, void(const std::shared_ptr<LadderRankData>&));
}

// TabGroup is a scoped enum and does not convert from int, so a caller writes Init(TabGroup::Mail)
// and not Init(3).
void EmpireAndRankUI::Init(TabGroup /*tabGroup*/) { NOT_BUILT(); }

void EmpireAndRankUI::Init(const std::shared_ptr<GuildInfoData>& /*empire*/) { NOT_BUILT(); }

// The group is a scoped enum and the index a plain int, so swapped arguments do not compile.
void EmpireAndRankUI::SetGroupTabIndex(TabGroup /*group*/, int /*index*/) { NOT_BUILT(); }

void EmpireAndRankUI::OnTabClick(Node* /*tab*/) { NOT_BUILT(); }

void EmpireAndRankUI::OnReturnClick() { NOT_BUILT(); }

void EmpireAndRankUI::OnCloseClick() { NOT_BUILT(); }

void EmpireAndRankUI::HidePopup() { NOT_BUILT(); }

void EmpireAndRankUI::OnViewEmpireDetail(const std::shared_ptr<GuildRankData>& /*empire*/) {
  NOT_BUILT();
}

void EmpireAndRankUI::OnViewEmpireDetail(const std::shared_ptr<GuildJoinData>& /*empire*/) {
  NOT_BUILT();
}

void EmpireAndRankUI::OnViewEmpireDetail(const std::shared_ptr<GuildInfoData>& /*empire*/) {
  NOT_BUILT();
}

// The matching EmpirePopupUI::Init also wants the GuildInfoData of the empire, which this
// signature does not carry.
void EmpireAndRankUI::OnShowPopup(const std::shared_ptr<GuildMemberDetailData>& /*member*/) {
  NOT_BUILT();
}

void EmpireAndRankUI::OnShowPopup(const std::shared_ptr<PlayerRankData>& /*player*/) {
  NOT_BUILT();
}

void EmpireAndRankUI::OnShowPopup(const std::shared_ptr<BattleLogData>& /*log*/) { NOT_BUILT(); }

void EmpireAndRankUI::OnShowPopup(const std::shared_ptr<QELMailData_Invite>& /*invite*/) {
  NOT_BUILT();
}

void EmpireAndRankUI::OnShowPopup(const std::shared_ptr<InvitePlayerData>& /*player*/) {
  NOT_BUILT();
}

void EmpireAndRankUI::OnShowPopup(const std::shared_ptr<LadderRankData>& /*player*/) {
  NOT_BUILT();
}

void EmpireAndRankUI::onWake() { NOT_BUILT(); }

void EmpireAndRankUI::OnOpen() { NOT_BUILT(); }

void EmpireAndRankUI::OnClose() { NOT_BUILT(); }

void EmpireAndRankUI::OnCloseComplete() { NOT_BUILT(); }

// The new page comes first and the old one second. Both have the type Page, so swapped arguments
// would compile without a warning.
void EmpireAndRankUI::SwitchPage(Page /*page*/, Page /*lastPage*/, const Value& /*extra*/) {
  NOT_BUILT();
}

// The return type stands before the class scope is entered and therefore needs
// EmpireAndRankUI::Page in full, while SwitchPage can write plain Page among its parameters. In
// the result, the index is first and the page is second.
std::pair<int, EmpireAndRankUI::Page> EmpireAndRankUI::TabName2IndexAndPage(
    const std::string& /*tabName*/) const {
  NOT_BUILT();
}

void EmpireAndRankUI::OnGuildOperateComplete(GuildOperate /*operate*/) { NOT_BUILT(); }

void EmpireAndRankUI::CloseAll() { NOT_BUILT(); }

void EmpireAndRankUI::ClearCards(const CardList& /*cards*/) { NOT_BUILT(); }

// Listed in the order of the header, where the values run from 0 to 21 without gaps, so place and
// value agree: BattleLog has 14 names before it and the value 14. A new page belongs at the same
// place in both lists.
DESCRIBE_ENUM(EmpireAndRankUI::Page) {
  MEMBERS(Empty, TopEmpires, TopPlayers, TopCaesars, TopWorld, JoinEmpire, CreateEmpire,
          SearchEmpires, MyEmpire, EmpireChallenge, InvitePlayer, EmpireDetail, EditEmpire,
          BannerSelection, BattleLog, Inbox, Achievement, DailyTask, EmpireAwardsDetail,
          PlayerAwardsDetail, TopPetLadder, TopPetRaid);
}

// Here place and value differ, because the values are single bits: Fight has nine names before it
// and the value 1 << 9 = 512.
DESCRIBE_ENUM(EmpireAndRankUI::PopupButton) {
  MEMBERS(Visit, Kick, View, Promote, PromoteGoddess, Demote, Invite, Provoke, RedPacket, Fight,
          Wonder);
}

// Same order as in the header, 0 to 4. Achievement is also a Page, but with the value 16 there and
// 4 here, so the two must not be cast into each other.
DESCRIBE_ENUM(EmpireAndRankUI::TabGroup) { MEMBERS(Rank, Joined, NoEmpire, Mail, Achievement); }

DESCRIBE(EmpireAndRankUI::CTab) { FIELDS(m_FackTab, m_FackTab_Back, m_Text); }

// A plain struct without a base, hence FIELDS where the panel itself has PARTS. It keeps its own
// selected index beside its tabs and the two text colours.
DESCRIBE(EmpireAndRankUI::CTabGroup) {
  FIELDS(m_Root, m_Tabs, m_SelectedTabIndex, m_FrontTextColor, m_BackTextColor);
}

// The argument type picks the overload: Init(true) comes here, Init(1) goes to the int form below.
// A comparison passed by mistake would land here silently.
void EmpireAndRankUI::CTabGroup::Init(bool /*isRank*/) { NOT_BUILT(); }

void EmpireAndRankUI::CTabGroup::Init(int /*index*/) { NOT_BUILT(); }

bool EmpireAndRankUI::CTabGroup::Switch(int /*index*/) { NOT_BUILT(); }
