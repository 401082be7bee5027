// The window of the alliances: leaderboards, the pages of members and of players without an
// alliance, battle log and mails, achievements. Tabs lead to most pages; rows and buttons lead to
// the others, which show a button for the way back. Lists come from the alliance client; between
// two requests the pages show what PlayerManager still holds.
//
// Its source is split by pages: the window itself, _Ranks, _Detail, _Forms (creating, editing,
// searching, joining, inviting), _Levelup, _Mail, _Achievement, _Challenge, _War.
#pragma once

#include "alliance/guild/GuildInfoData.h"
#include "game/player/Resource.h"
#include "ui/windows/QuvUIBase.h"

class AchievementCardUI;
class AchievementRewardCardUI;
class BattleLogCardUI;
class Button;
class CardFadeEffect;
class CardFlyEffect;
class EmpireAwardDetailCardUI;
class EmpireChallengeCard;
class EmpireJoinCardUI;
class EmpireMemberCardUI;
class EmpirePopupUI;
class EmpireTopCardUI;
class Grid;
class IProcess;
class Image;
class InboxInviteCardUI;
class InboxSysGiftCardUI;
class InvitePlayerCardUI;
class Label;
class Node;
class PlayerTopCardUI;
class RecAchievementCardUI;
class Routine;
class ScrollPanel;
class SubPopupUpwardsUI;
class TextInput;
class ZVSnsEvent;
enum class GuildOperate : int;
enum class VipAssets_PrivilegeType : int;
struct BattleLogData;
struct EmpireAndRankUI_CConfirmCreateEmpire;
struct EmpireAndRankUI_CConfirmDonate;
struct EmpireAndRankUI_CConfirmLevelUp;
struct EmpireAndRankUI_CConfirmLevelUpByRes;
struct GetUnionStatusEvent_UnionStatus;
struct GuildDetailData;
struct GuildJoinData;
struct GuildMemberDetailData;
struct GuildRankData;
struct InvitePlayerData;
struct LadderRankData;
struct PlayerRankData;
struct QELMailData;
struct QELMailData_Invite;
namespace Conf {
struct AchievementConf;
}
namespace EWar {
class EWarFlagRewardCard;
class EWarHistoryCard;
}  // namespace EWar
namespace EWarData {
struct BadgeData;
struct FlagRewards;
}  // namespace EWarData
namespace QelPet {
class PetChampionRankUI;
class SubPopupPetRankUI;
class UIPetRaidRankView;
enum class PetRankViewState : int;
}  // namespace QelPet
namespace ZVTools {
class InfiniteScrollView;
class ScrollItem;
}  // namespace ZVTools

class EmpireAndRankUI : public QuvUIBase {
 public:
  enum class Page : int {
    Empty = 0,  // no page to go back to
    TopEmpires = 1,
    TopPlayers = 2,
    TopCaesars = 3,
    TopWorld = 4,  // the ladder
    JoinEmpire = 5,
    CreateEmpire = 6,
    SearchEmpires = 7,
    MyEmpire = 8,
    EmpireChallenge = 9,
    InvitePlayer = 10,
    EmpireDetail = 11,
    EditEmpire = 12,
    BannerSelection = 13,
    BattleLog = 14,
    Inbox = 15,
    Achievement = 16,
    DailyTask = 17,
    EmpireAwardsDetail = 18,
    PlayerAwardsDetail = 19,
    TopPetLadder = 20,
    TopPetRaid = 21
  };
  // What the menu beside a row offers.
  enum class PopupButton : int {
    Visit = 1,
    Kick = 2,
    View = 4,
    Promote = 8,
    PromoteGoddess = 16,
    Demote = 32,
    Invite = 64,
    Provoke = 128,
    RedPacket = 256,
    Fight = 512,
    Wonder = 1024
  };
  enum class TabGroup : int { Rank = 0, Joined = 1, NoEmpire = 2, Mail = 3, Achievement = 4 };
  using PetRankViewState = QelPet::PetRankViewState;
  using CConfirmCreateEmpire = EmpireAndRankUI_CConfirmCreateEmpire;
  using CConfirmDonate = EmpireAndRankUI_CConfirmDonate;
  using CConfirmLevelUp = EmpireAndRankUI_CConfirmLevelUp;
  using CConfirmLevelUpByRes = EmpireAndRankUI_CConfirmLevelUpByRes;
  using CardList = std::shared_ptr<std::vector<Ref<Component>>>;

  struct CTab {
    Ref<Node> m_FackTab;       // its face while it is selected; its name says which tab it is
    Ref<Node> m_FackTab_Back;  // the face of the others, may be missing
    Ref<Label> m_Text;
    DESCRIBED(CTab)
  };
  struct CTabGroup {
    Ref<Node> m_Root;
    Array<CTab> m_Tabs;
    int m_SelectedTabIndex = 0;  // -1: none; it outlives the opening
    Color m_FrontTextColor{1, 1, 1, 1}, m_BackTextColor{0.5f, 0.5f, 0.5f, 1};

    void Init(bool isRank);
    bool Switch(int index);  // false when it is selected already
    void Select(CTab& tab, bool selected) const;
    DESCRIBED(CTabGroup)
  };

  // The window.
  Array<CTabGroup> m_TabGroups;  // by TabGroup
  float m_GetDataInterval = 30;  // seconds between two requests for one list
  float m_SearchInterval = 10;
  Ref<Node> m_ReturnButton;
  Ref<Node> m_PopupPanelRoot;
  Ref<EmpirePopupUI> m_PopupUI;
  Ref<SubPopupUpwardsUI> m_SubUpwardsUI;
  Ref<QelPet::SubPopupPetRankUI> m_SubPetRankUI;

  // Leaderboards.
  Ref<Grid> m_TopListGrid;
  Ref<ScrollPanel> m_EmpireDetailsClipRoot;
  Ref<Node> m_EmpireDetailsUIRoot;  // what stands above the members of an alliance
  Ref<Node> m_TopListUIRoot, m_TopEmpiresUIRoot, m_TopPlayerUIRoot, m_TopCaesarUIRoot;
  Ref<Node> m_TopRewardBG;
  Ref<Label> m_TopCaesarInfo;
  Ref<Label> m_EmpireDetailTip, m_PlayerDetailTip;
  Ref<EmpireTopCardUI> m_TopEmpireCardPrefab;
  Ref<PlayerTopCardUI> m_TopPlayerCardPrefab;
  Ref<Node> m_AwardTitlePrefab;
  Ref<EmpireAwardDetailCardUI> m_AwardDetailCardPrefab;

  // An alliance.
  Ref<Image> m_EmpireBanner;
  Ref<Label> m_EmpireName, m_EmpirePoint, m_EmpireMembers, m_EmpireJoinRequirement;
  Ref<Label> m_EmpireDescription, m_EmpireLevel, m_EmpireStars;
  Ref<Button> m_JoinButtonRoot;  // joins, provokes, leaves or edits
  Ref<Label> m_JoinButtonText;
  Ref<Image> m_JoinButtonBackground;
  Ref<Node> m_DismissBtn;
  Ref<Label> m_ProvokeDelay;
  Ref<EmpireMemberCardUI> m_MemberCardPrefab;

  // Creating one.
  Ref<Node> m_CreateEmpireUIRoot;
  Ref<Label> m_CreateRequirement;
  Ref<TextInput> m_CreateEmpireName, m_CreateEmpireDescription;
  Ref<Image> m_CreateEmpireSelectedBanner;
  Ref<Label> m_CreateEmpireRequirement;  // its price
  Ref<Node> m_CreateIconGold, m_CreateIconFood, m_CreateIconDiamond, m_CreateIconIron;
  Ref<Label> m_TxtCreatedCd;
  Ref<Node> m_BtnCreateEmpire;

  // Editing the own one, and raising its level.
  Ref<Node> m_EditEmpireUIRoot;
  Ref<Label> m_EditRequirement, m_EditEmpireName;
  Ref<TextInput> m_EditEmpireDescription;
  Ref<Image> m_EditEmpireSelectedBanner;
  Ref<Label> m_EditEmpireStars, m_EditEmpireMembers, m_EditEmpireLevel;
  Ref<Label> m_Lbl_PrefixUpgrade, m_Lbl_UpgradeNum;
  Ref<Image> m_EditBtnEmpireLevelup;
  Ref<Node> m_EditBtnLevelup;
  Ref<Node> m_SelectEmpireBannerRoot;

  // Searching, joining and inviting.
  Ref<Node> m_SearchEmpiresRoot;
  Ref<ScrollPanel> m_SearchEmpiresClipRoot;
  Ref<TextInput> m_InputSearchEmpiresName;
  Ref<Grid> m_SearchEmpiresGrid;
  Ref<Node> m_JoinEmpireRoot;
  Ref<ScrollPanel> m_JoinEmpireClipRoot;
  Ref<Grid> m_JoinEmpireGrid;
  Ref<EmpireJoinCardUI> m_JoinCardPrefab;
  Ref<InvitePlayerCardUI> m_InvitePlayerCardPrefab;

  // Battle log, mails and achievements share one list.
  Ref<Node> m_BattleLogRoot;
  Ref<ScrollPanel> m_BattleLogClipRoot;
  Ref<Grid> m_BattleLogGrid;
  Ref<Label> m_BattleLogTip;
  Ref<BattleLogCardUI> m_BattleLogCardPrefab;
  Ref<InboxInviteCardUI> m_InboxInviteCardPrefab;
  Ref<InboxSysGiftCardUI> m_InboxSysGiftCardPrefab;
  Ref<RecAchievementCardUI> m_RecAchievementCardPrefab;
  Ref<AchievementCardUI> m_AchievementCardPrefab;
  Ref<AchievementRewardCardUI> m_AchievementRewardCardPrefab;
  // What is new there, on the tabs.
  Ref<Node> m_BattleLogTips;
  Ref<Label> m_BattleLogTipNum;
  Ref<Node> m_MailTips;
  Ref<Label> m_MailTipNum;
  Ref<Node> m_AchievementRewardTipBg;
  Ref<Label> m_AchievementRewardTip;
  Ref<Node> m_DailyTaskRewardTipBg;
  Ref<Label> m_DailyTaskRewardTip;

  // Challenges of the alliance.
  Ref<Node> m_EmpireChallengeRoot;
  Ref<ScrollPanel> m_EmpireChallengeClipRoot;
  Ref<Grid> m_EmpireChallengeGrid;
  Ref<Node> m_EmpireChallengeDonateButton;
  Ref<Label> m_EmpireChallengeCount, m_EmpireChallengeStars, m_EmpireChallegeSweepTickets;
  Ref<EmpireChallengeCard> m_EmpireChallengeCardPrefab;

  // Its wars.
  std::vector<Ref<Node>> ewarControllerBtns;  // hidden while one of the two views shows
  Ref<Node> goActivityFlags;
  std::vector<Ref<EWar::EWarFlagRewardCard>> mFlagCards;
  Ref<Label> txtAwardsHint;
  Ref<Label> txtWarRecord;  // above the past wars
  Ref<EWar::EWarHistoryCard> pfbEWarHistory;

  // All three open it.
  void Init(TabGroup tabGroup);
  void Init(const std::shared_ptr<GuildInfoData>& empire);
  void InitOwn();  // the player's alliance, or the ways into one
  Page CurrentPage() const { return mCurrPage; }
  void SetGroupTabIndex(TabGroup group, int index);  // for the next opening
  void OnTabClick(Node* tab);
  void OnReturnClick();
  void OnCloseClick();
  void HidePopup();

  // Rows tell what was tapped. Only the pages that show such rows react.
  void OnViewEmpireDetail(const std::shared_ptr<GuildRankData>& empire);
  void OnViewEmpireDetail(const std::shared_ptr<GuildJoinData>& empire);
  void OnViewEmpireDetail(const std::shared_ptr<GuildInfoData>& empire);
  void OnShowPopup(const std::shared_ptr<GuildMemberDetailData>& member);
  void OnShowPopup(const std::shared_ptr<PlayerRankData>& player);
  void OnShowPopup(const std::shared_ptr<BattleLogData>& log);
  void OnShowPopup(const std::shared_ptr<QELMailData_Invite>& invite);
  void OnShowPopup(const std::shared_ptr<InvitePlayerData>& player);
  void OnShowPopup(const std::shared_ptr<LadderRankData>& player);

  void OnAwardsClick();
  void OnPlayerAwardsClick();
  void OnPlayerRuleClick();
  void OnPetChampionUIClose(bool confirm);
  void OnPetRankUIOpen();
  void OnPetRaidViewChanged(PetRankViewState state);

  void OnJoinClick();
  void OnProvokeClick();
  void OnLeaveClick();
  void OnEditClick();
  void OnLeaveConfirm(bool result);
  void showProvokeBtn(bool isShow);  // by the horn's delay

  void OnPreviousReqClick();
  void OnNextReqClick();
  void OnCreateEmpireClick();
  void OnSearchClick();
  void OnSaveEmpireClick();
  void OnDismissEmpireClick();
  void OnMemberInfoClick();
  void OnBannerBrowseClick();
  void OnBannerClick(Node* banner);
  void OnDismissDialogResult(bool result);
  void EventCreateEmpire(const Value& argument);  // gems have bought what it lacked
  void EnableCreateButton(const std::shared_ptr<ZVSnsEvent>& reply);
  // The text for one of the seven choices who may join; below 0 the last one.
  static std::string GetRequirementString(int selection);

  void RefrushEmpireDetail();
  void OnLevelupClick();
  void ShowBuyEmpireStar();

  void BattleLogRefreshed();
  void InboxRefreshed();
  void ChallengesRefreshed();
  void RemoveInboxCard(const std::shared_ptr<QELMailData>& mail);
  void RemoveInviteCards();
  void ResetPosition(const std::vector<Ref<Component>>& cards);  // one below the other

  void AchievementCompletes();
  void SetCompletedAchievementAndTask(int achievement, int task);
  void OnReplaceAchievementCard(AchievementCardUI* card,
                                const std::shared_ptr<Conf::AchievementConf>& achievement);
  void OnReplaceAchievementRewardCard(AchievementRewardCardUI* card,
                                      const std::shared_ptr<Conf::AchievementConf>& achievement,
                                      int index);

  void OnDonateClick();
  void OnSweepChanged(VipAssets_PrivilegeType type);

  void OnActivityEWarFlags();
  void OnShowEWarHistory();
  void OnActicityInfoClick();
  void SetControllerButtons(bool active);
  void HideActivityFlags();
  void HideActivityHistory();

  void onWake() override;

 protected:
  void OnOpen() override;
  void OnClose() override;
  void OnCloseComplete() override;

 private:
  void SwitchPage(Page page, Page lastPage, const Value& extra = {});
  std::pair<int, Page> TabName2IndexAndPage(const std::string& tabName) const;
  void OnGuildOperateComplete(GuildOperate operate);
  void Show(const GuildInfoData& empire);
  template <class T>
  void ViewEmpire(const T& empire);
  template <class T>
  void Popup(const std::shared_ptr<T>& tapped);
  // Asks for a list unless that was a moment ago. False: what is held has to do.
  bool Ask(float& last, float interval, const std::function<bool()>& ask);
  void AskNow(const std::function<bool()>& ask);
  void ForgetRequests();
  Routine AskWhenFree(std::function<bool()> ask);
  static Component* AddCard(const Component* prefab, const Ref<Grid>& grid, const CardList& cards);
  template <class T>
  static T* NewCard(const Ref<T>& prefab, const Ref<Grid>& grid, const CardList& cards) {
    return static_cast<T*>(AddCard(prefab.get(), grid, cards));
  }
  void ShowList(const Ref<Node>& header, const char* tip);  // the list area with this above it
  void LayOut() const;                                      // the list, from its start
  void StopCards();
  void LeaveOpened();
  void CloseAll();
  void ClearCards(const CardList& cards);

  void InitPageTopEmpires();
  void FillPageTopEmpires();
  void InitPageTopPlayers();
  void InitPageTopCaesars();
  void FillPageTopPlayers();
  Routine setPlayerAvatar(float delay);
  void InitPageLadder();
  void InitPageEmpiresAwardsDetail();
  void FillPageEmpiresAwardsDetail();
  void InitPagePlayerAwardsDetail();
  void ShowPlayerHeader();
  void ShowPlayerText(const char* key);
  void ShowPlayerTip();
  void InitPetLadder();
  void OnPetLadderReturnClick();
  void InitPetRaidView();
  void OnPetRankReturnClick();

  void InitPageMyEmpire();
  void InitPageEmpireDetail();
  void FillPageEmpireDetail(bool cacheData);
  bool TakeMembers();
  void ShowMembers(const GuildDetailData& detail);
  void SetJoinButton(const char* key, bool friendly, const char* handler);
  void ShowOwnEmpire(GuildDetailData& detail);
  void ShowOtherEmpire(const GuildDetailData& detail);

  void ChangeRequirement(int step);
  void InitPageJoinEmpire();
  void FillPageJoinEmpire();
  void InitPageCreateEmpire(const std::string& banner);
  void GetCurrentUnionStatus();
  Routine RefreshCreateUI();
  void CreateEmpire();
  void InitPageSearchEmpires();
  void FillPageSearchEmpires();
  void InitPageInvitePlayer();
  void FillPageInvitePlayer();
  void InitPageEditEmpire(const std::string& banner);
  void InitPageBannerSelection();

  void ShowMailList();
  void InitPageBattleLog();
  void FillPageBattleLog();
  static int BattleLogDataComparer(const BattleLogData& a, const BattleLogData& b);
  void OnBattleLogCreated(ZVTools::ScrollItem* view);
  void InitPageInbox();
  void FillPageInbox();
  Ref<ZVTools::ScrollItem> GetCustomInboxPrefab(const Value& data);
  void OnInboxCardCreated(ZVTools::ScrollItem* view);
  void DoClearScrollItem(CardFadeEffect* effect);
  void RemoveInboxCardCallback(CardFadeEffect* effect);

  void InitPageAchievement();
  void FillPageAchievement();
  void UpdateAchievementUI();
  void FlyOut(Component& card, Vec3 to);
  static void FlyIn(Component& card, Vec3 from, Vec3 to);
  void DestroyOnFlyout(CardFlyEffect* effect);

  void InitPageEmpireChallenge();
  void ShowChallengeCounts();
  Routine ChallengeCountdown();
  void BlockJoinButton(bool blocked);
  Routine CountProvokeDelay();
  void DisableAllCards();

  void ShowWarView(bool& displayed);
  void LoadBadgeList();
  void OnSnsGetBadgeListReceived(const std::shared_ptr<ZVSnsEvent>& evt);
  void InitFlags();
  void HideFlagCards();
  void LoadEWarRewards(const std::shared_ptr<EWarData::FlagRewards>& flag);
  void OnSnsRewardsReceived(const std::shared_ptr<ZVSnsEvent>& evt);
  std::shared_ptr<EWarData::FlagRewards> GetRewards(int index) const;
  void OnSnsLoadedHistoryTrigger();
  void FillEWarHistory();
  void ClearEWarCards();

  TabGroup mTabGroup = TabGroup::Rank;
  Page mCurrPage = Page::Empty;
  Page mLastPage = Page::Empty;            // where the return button leads
  Page mPageBehindAlliance = Page::Empty;  // where it leads once a war view is left
  std::shared_ptr<GuildInfoData> mEmpireData = std::make_shared<GuildInfoData>();  // shown
  int mCurrRequirement = 0;                     // the choice who may join, 0 to 6
  std::shared_ptr<IProcess> mDCCProcessEmpire;  // builds the rest of a list
  // When each list was last asked for, in real time.
  float mLastTimeGetInvitePlayer = 0, mLastTimeGetJoinEmpire = 0, mLastTimeGetTopEmpires = 0,
        mLastTimeGetTopPlayers = 0, mLastTimeGetTopWorld = 0, mLastTimeGetTopCaesars = 0,
        mLastTimeSearch = 0, mLastTimeGetEmpireDetail = 0;
  CardList mListTopListCards, mListJoinEmpireCards, mListSearchEmpireCards, mListBattleLogCards,
      mListEmpireChallengeCards;
  Ref<QelPet::PetChampionRankUI> m_SubPetChampionUI;
  Ref<QelPet::UIPetRaidRankView> mPetRaidView;
  bool mInPetLadderView = false, mInPetRankView = false;
  std::string mPlayerDetailText;
  std::shared_ptr<GetUnionStatusEvent_UnionStatus> mUnionData;  // why none can be created now
  Ref<ZVTools::InfiniteScrollView> mBattleLogView;
  int mCompleteCount = 0;  // of the achievements shown
  bool mInCountdown = false;
  std::shared_ptr<EWarData::BadgeData> mRewards;
  Ref<Grid> mRewardGrid, mHistoryGrid;
  std::vector<Ref<EWar::EWarHistoryCard>> mEWarCards;
  bool mDisplayFlags = false, mDisplayHistory = false;
  bool mIsMyUnion = false;  // whose flags are shown
  DESCRIBED(EmpireAndRankUI)
};
