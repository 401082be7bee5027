/*
 * Shows one alliance, the player's own or another, with its members and a single button whose
 * action depends on the viewer. InitPageEmpireDetail blanks the page, then either asks the server
 * or fills it from EmpireDataCache. FillPageEmpireDetail writes the texts and hands over to
 * ShowOwnEmpire or ShowOtherEmpire, which choose between edit, leave, join and provoke. The
 * details live in PlayerManager's shared guildDetail, so TakeMembers checks whose they are before
 * the page uses them. The click handlers for joining, leaving and editing test mCurrPage again,
 * since they suit one page only.
 */
#include "alliance/window/EmpireAndRankUI.h"

#include "alliance/guild/EmpireDataCache.h"
#include "alliance/guild/GuildDetailData.h"
#include "alliance/guild/GuildManager.h"
#include "alliance/window/EmpireMemberCardUI.h"
#include "base/scene/BuildSceneManager.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/core/GameplayConfManager.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/QELUtility.h"
#include "game/objects/QELObject.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "l10n/LangMappingKeys.h"
#include "social/chat/Chat.h"
#include "social/horns/GlobalTimerManager.h"
#include "ui/lists/DeferredCardsCreator.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

static GuildInfoData& own() { return *player().GuildInfo; }

// One button: what it does depends on who looks.
void EmpireAndRankUI::SetJoinButton(const char* key, bool friendly, const char* handler) {
  m_JoinButtonRoot->node().active(true);
  m_JoinButtonText->text(LangMappingKeys::GetString(key));
  m_JoinButtonBackground->picture(friendly ? "BtnGreen" : "BtnRed");
  m_JoinButtonRoot->click = {this, handler};
}

void EmpireAndRankUI::ShowOwnEmpire(GuildDetailData& detail) {
  // The player's own alliance can also be reached as EmpireDetail. The leave and edit handlers act
  // on MyEmpire only, so without this their buttons would do nothing.
  mCurrPage = Page::MyEmpire;
  const GuildInfoData& info = own();
  GuildManager::ShowInOlderChat();
  mEmpireData->BannerId = info.BannerId;  // another member may have changed it
  m_EmpireBanner->picture("ES" + std::to_string(info.BannerId));
  // Ends a provoke countdown and unblocks the button, which is about to get another use.
  showProvokeBtn(false);
  const bool leads =
      info.Job == PlayerManager::cJobPraetor || info.Job == PlayerManager::cJobCaesar;
  m_DismissBtn->active(leads);
  if (leads) {
    SetJoinButton("IET_EDIT", true, "OnEditClick");
  } else {
    SetJoinButton("IET_LEAVE_EMPIRE", false, "OnLeaveClick");
  }
  // The counts are taken afresh from the member list: three members with the elder job make
  // ElderCount 3.
  const auto count = [&](int job) {
    return static_cast<int>(
        std::ranges::count(detail.guildMemberDetail, job, &GuildMemberDetailData::Job));
  };
  detail.PraetorCount = count(PlayerManager::cJobPraetor);
  detail.ElderCount = count(PlayerManager::cJobElder);
  detail.GoddessCount = count(PlayerManager::cJobGoddess);
}

void EmpireAndRankUI::ShowOtherEmpire(const GuildDetailData& detail) {
  const PlayerData& player = ::player();
  const int requirement = detail.RequirementId;
  // The points must exceed the threshold; an equal number is not enough. A requirement below 1
  // that is not the one for anyone admits nobody.
  const bool admits =
      requirement == PlayerManager::cJoinReqAnyone ||
      (requirement >= 1 &&
       player.GetAcheivePoint() > QuvUIUtility::CalculateJoinEmpireRequirement(requirement));
  // Without the city scene the list is empty, and the player counts as having no castle. A castle
  // at level 0 does not count either.
  const Ref<BuildSceneManager> home = ownCity();
  const auto castles = home ? home->GetBuilding(BID_EmpireCastle) : SceneManager::Objects();
  const bool hasCastle = !castles.empty() && castles[0]->level() >= 1;
  // Joining is offered only if all three hold: no alliance yet, the requirement met, and a castle.
  // Everyone else can at most provoke.
  if (own().GuildID.empty() && admits && hasCastle) {
    SetJoinButton("IET_JOIN", true, "OnJoinClick");
    return showProvokeBtn(false);
  }
  const bool canProvoke =
      !Conf::GameSettingsConfManager::Instance()->HasToggle("HideHorn") && newChat();
  // If provoking is not possible either, the button keeps the hidden state that
  // InitPageEmpireDetail gave it.
  if (canProvoke) SetJoinButton("IET_PROVOKE", false, "OnProvokeClick");
  showProvokeBtn(canProvoke);
}

void EmpireAndRankUI::OnJoinClick() {
  if (mCurrPage != Page::EmpireDetail) return;
  GuildManager::instance()->JoinGuild(mEmpireData->GuildID);
  OnCloseClick();
}

void EmpireAndRankUI::OnProvokeClick() {
  OnCloseClick();
  if (const auto chat = NewChatManagerV2::instance()) chat->ProvokeGuild(mEmpireData->GuildName);
}

void EmpireAndRankUI::OnLeaveClick() {
  if (mCurrPage != Page::MyEmpire) return;
  std::string message = LangMappingKeys::IET_LEAVE_MSG();
  const auto limits = Conf::GameplayConfManager::Instance()
                          ->GetConfig<Conf::GameplayConfManager::EmpireLimitedData>();
  // From this town level on, the longer message with the limits on joining again replaces the
  // plain question.
  if (limits && player().GetTownCenterLevel() >= limits->union_join_limit_town) {
    // Dividing by 3600 turns seconds into whole hours: 86400 gives 24, and 5400 gives 1.
    message = text::format(LangMappingKeys::IET_Leave_Prompt(),
                           {std::to_string(limits->union_join_other_limit / 3600),
                            std::to_string(limits->union_join_old_limit / 3600),
                            std::to_string(limits->union_weekly_join_limit)});
  }
  askPlayer({this, &EmpireAndRankUI::OnLeaveConfirm}, message, LangMappingKeys::DC_Prompt());
}

void EmpireAndRankUI::OnEditClick() {
  if (mCurrPage != Page::MyEmpire) return;
  SwitchPage(Page::EditEmpire, Page::MyEmpire, "ES" + std::to_string(mEmpireData->BannerId));
}

void EmpireAndRankUI::OnLeaveConfirm(bool result) {
  // The answer comes later than the question, so the page is checked once more.
  if (mCurrPage != Page::MyEmpire || !result) return;
  GuildManager::instance()->LeaveGuild();
  OnCloseClick();
}

void EmpireAndRankUI::showProvokeBtn(bool isShow) {
  if (!newChat()) return;
  const Ref<GlobalTimerManager> timers = GlobalTimerManager::instance();
  // The button is blocked only when it is for provoking and the horn still has a delay. In other
  // cases the call below unblocks it.
  const bool waits = isShow && timers && timers->ProvokeGuildHornDelay() > 0;
  BlockJoinButton(waits);
  // The old countdown is stopped first, so that two never write to the same label.
  stopRoutines("provoke");
  if (waits) run(CountProvokeDelay().named("provoke"));
}

void EmpireAndRankUI::BlockJoinButton(bool blocked) {
  // Without its collider the button gets no touches; the grey picture and the delay label only
  // show this to the player.
  if (auto* const touch = m_JoinButtonRoot->get<BoxCollider>()) touch->enabled(!blocked);
  m_JoinButtonBackground->grey = blocked ? 1 : 0;
  m_ProvokeDelay->node().active(blocked);
}

Routine EmpireAndRankUI::CountProvokeDelay() {
  const Ref<GlobalTimerManager> timers = GlobalTimerManager::instance();
  while (timers && timers->ProvokeGuildHornDelay() > 0) {
    // One is added so that the label does not read 0 while some delay is left: 0.4 seconds still
    // shows at least 1.
    const int left = num::toInt(timers->ProvokeGuildHornDelay()) + 1;
    m_ProvokeDelay->text(QELUtility::ConvertToString(left));
    co_await seconds(1);
  }
  BlockJoinButton(false);
}

void EmpireAndRankUI::InitPageMyEmpire() {
  // The details page reads mEmpireData, so the player's own alliance is passed to Show before that
  // page is prepared.
  Show(own());
  InitPageEmpireDetail();
}

void EmpireAndRankUI::InitPageEmpireDetail() {
  ShowList(m_EmpireDetailsUIRoot, "IET_TIP");
  m_EmpireBanner->picture("ES" + std::to_string(mEmpireData->BannerId));
  // Names are typed by players; with markup off, something like [FF0000] in a name appears as text
  // and does not colour it.
  m_EmpireName->markup = false;
  m_EmpireName->text(mEmpireData->GuildName);
  // Both buttons stay hidden until the details are there, because only these tell which action
  // fits.
  m_JoinButtonRoot->node().active(false);
  m_DismissBtn->active(false);
  for (const Ref<Label>& line : {m_EmpirePoint, m_EmpireMembers, m_EmpireJoinRequirement,
                                 m_EmpireDescription, m_EmpireLevel, m_EmpireStars}) {
    line->text("");
  }
  const std::string id = mEmpireData->GuildID;
  const auto request = [id] { return GuildManager::instance()->GetGuildMembers(id); };
  // Ask returns false when the last request is too recent. The cache then serves the page, and if
  // it has nothing for this alliance, AskNow sends the request all the same.
  if (!Ask(mLastTimeGetEmpireDetail, m_GetDataInterval, request)) {
    auto& detail = PlayerManager::instance()->guildDetail;
    // GetDetail writes into an existing object, so one must be there before the first use.
    if (!detail) detail = std::make_shared<GuildDetailData>();
    if (EmpireDataCache::GetDetail(id, *detail)) {
      FillPageEmpireDetail(false);
    } else {
      AskNow(request);
    }
  }
  HideActivityFlags();
  HideActivityHistory();
}

// False when the list that has come is that of an alliance opened before.
bool EmpireAndRankUI::TakeMembers() {
  GuildDetailData& detail = *PlayerManager::instance()->guildDetail;
  // The ids are compared without regard to case, so a reply that spells the same id differently
  // still matches.
  if (text::lower(detail.GuildID) == text::lower(mEmpireData->GuildID)) {
    EmpireDataCache::CacheData(*mEmpireData, detail);
    return true;
  }
  // The details of the other alliance are kept for later, then the shared object is filled again
  // with the alliance on view.
  EmpireDataCache::CacheData(detail);
  EmpireDataCache::GetDetail(mEmpireData->GuildID, detail);
  return false;
}

void EmpireAndRankUI::ShowMembers(const GuildDetailData& detail) {
  ClearCards(mListTopListCards);
  const auto& members = detail.guildMemberDetail;
  constexpr int firstCards = DeferredCardsCreator::kPageCardCount_Empire;
  int knights = PlayerManager::cMaxKnightCount;
  // Only the first batch is made at once, so a long list does not hold up the page. If the batch
  // were 8, 12 members would give 8 cards here and a call to DeferredCardsCreator, while 8 members
  // would need no such call.
  for (int i = 0; i < std::min<int>(std::ssize(members), firstCards); ++i) {
    NewCard(m_MemberCardPrefab, m_TopListGrid, mListTopListCards)
        ->Init(this, members[i], i, knights);
  }
  if (std::ssize(members) > firstCards) {
    mDCCProcessEmpire = DeferredCardsCreator::sInstance()->SetEmpireDetailCards(
        this, members, m_TopListGrid, &m_TopListGrid->node(), m_MemberCardPrefab,
        m_EmpireDetailsClipRoot, mListTopListCards, knights);
  }
  LayOut();
}

void EmpireAndRankUI::FillPageEmpireDetail(bool cacheData) {
  const bool ofAlliance = mCurrPage == Page::MyEmpire || mCurrPage == Page::EmpireDetail ||
                          mCurrPage == Page::EditEmpire || mCurrPage == Page::BannerSelection;
  // While the edit or banner page is open, new details are still stored, but the next line keeps
  // them from being drawn. With cacheData false they came from the cache, and TakeMembers is
  // skipped.
  if (!ofAlliance || (cacheData && !TakeMembers())) return;
  if (mCurrPage != Page::MyEmpire && mCurrPage != Page::EmpireDetail) return;
  const auto& detail = PlayerManager::instance()->guildDetail;
  // The member list is left alone while flags or history are on display; the texts below are
  // updated regardless.
  if (!mDisplayFlags && !mDisplayHistory) ShowMembers(*detail);
  m_EmpirePoint->text(std::to_string(detail->ReputationPoint));
  m_EmpireMembers->text(text::format(
      LangMappingKeys::IET_MEMBERS(),
      {std::to_string(detail->guildMemberDetail.size()), std::to_string(detail->MaxCount)}));
  m_EmpireJoinRequirement->text(
      GetRequirementString(QuvUIUtility::ConvertJoinEmpireRequirementInv(detail->RequirementId)));
  m_EmpireDescription->markup = false;
  m_EmpireDescription->text(detail->Description);
  m_EmpireStars->text(LangMappingKeys::IET_EDIT_STAR() + " " + std::to_string(detail->Stars));
  m_EmpireLevel->text(std::to_string(detail->Level));
  // Hidden first; ShowOwnEmpire brings it back for leaders.
  m_DismissBtn->active(false);
  if (mEmpireData->GuildID == own().GuildID) {
    ShowOwnEmpire(*detail);
  } else {
    ShowOtherEmpire(*detail);
  }
}
