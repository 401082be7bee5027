/*
 * Shows one of two pages of a window, or a loading page while the server is asked. Init either
 * fills the wanted page from the shared Data record or sends a request, whose reply updates the
 * record and calls FillPageStartWar or FillPageStatistic here. Both take the war's figures from
 * the record and do nothing without one. The frame update keeps the countdowns moving, and the
 * war's countdown asks again once the time before the fighting has run out.
 */
#include "alliance/older_war/EmpireWarUI.h"

#include "alliance/guild/GuildInfoData.h"
#include "alliance/older_war/EWarEvent.h"
#include "alliance/older_war/EmpireWarMemberCardUI.h"
#include "alliance/older_war/RequestBaseStatus.h"
#include "alliance/war/EWarTexts.h"
#include "battle_session/hud/BattleChooseUI.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/ScrollPanel.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGameManager.h"
#include "ui/controls/UIDisabled.h"
#include "ui/dialogs/CloudFadeUI.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;
using EWarEvent::Data;

DESCRIBE(EmpireWarUI, QuvUIBase) {
  PARTS(m_StartWarParams, m_StatisticsParams, m_RootLoading, m_RootStartWar, m_RootStatistics);
  HANDLERS(OnStartWarClick, OnDetailClick, OnAttackClick, OnCloseClick, OnReturnClick);
}

EmpireWarUI* EmpireWarUI::sInstance() { return live<EmpireWarUI>->get(); }

// Markup is turned off before the text is set, so that tags in an alliance's name show as plain
// characters. The banner takes its natural size after the flag has been chosen, as that size
// depends on the picture.
static void showAlliance(Image& banner, Label& label, int flag, const std::string& name) {
  EWar::EWarTexts::ShowFlag(banner, flag);
  banner.naturalSize();
  label.markup = false;
  label.text(name);
}

static void enable(UIDisabled& button, bool on) { on ? button.Enable() : button.Disable(); }

// Registers the window for sInstance, through which the replies find it. Half the distance between
// the two star bars becomes the width of each bar at a tie; with fewer than two sides it stays 0.
void EmpireWarUI::onWake() {
  *live<EmpireWarUI> = this;
  const auto& sides = m_StatisticsParams.m_Empires;
  if (sides.size() < 2) return;
  mStarBarAvgWidth =
      (sides[1].m_StarBar->localPosition().x - sides[0].m_StarBar->localPosition().x) / 2;
}

// Both pages share one request time: within 30 seconds of a request for either, the window is
// filled from the record. The time starts at -30, so even at clock 0 the difference is 30, not
// below the interval, and a request goes out.
void EmpireWarUI::Init(Page targPage) {
  Open(true);
  if (targPage != Page::Statistics && targPage != Page::StartWar) return;
  const auto now = static_cast<float>(Clock::now());
  const bool statistics = targPage == Page::Statistics;
  if (now - mLastRequestTime < kRequestInterval) {
    return statistics ? FillPageStatistic() : FillPageStartWar();
  }
  mLastRequestTime = now;
  ShowLoading(targPage);
  if (statistics) {
    CommonSnsEvent::Send<EWarEvent::RequestDetailStatus>();
  } else {
    CommonSnsEvent::Send<EWarEvent::RequestChallengeEmpireList>();
  }
}

// Only the three pages with a root of their own belong here; StatisticsInfo would hide all three,
// which is why ShowRules sets m_CurrentPage itself.
void EmpireWarUI::ShowPage(Page page) {
  m_CurrentPage = page;
  m_RootLoading->active(page == Page::Loading);
  m_RootStartWar->active(page == Page::StartWar);
  m_RootStatistics->active(page == Page::Statistics);
}

void EmpireWarUI::ShowLoading(Page next) {
  m_TargetPage = next;
  ShowPage(Page::Loading);
}

void EmpireWarUI::onFrame() {
  QuvUIBase::onFrame();
  const auto now = static_cast<float>(Clock::now());
  if (now - mLastUpdateTime < kUpdateInterval) return;
  mLastUpdateTime = now;
  if (m_CurrentPage == Page::Statistics || m_CurrentPage == Page::StatisticsInfo) {
    SetWarCountdown();
  }
  if (m_CurrentPage == Page::StartWar) SetShieldCountdown();
}

void EmpireWarUI::FillPageStartWar() {
  const auto& war = Data::sInstance();
  if (!war) return;
  m_TargetPage = Page::StartWar;
  ShowPage(Page::StartWar);
  const GuildInfoData& own = *player().GuildInfo;
  const MyEmpireParams& mine = m_StartWarParams.m_MyEmpire;
  showAlliance(*mine.m_Banner, *mine.m_Name, own.BannerId, own.GuildName);
  mine.m_LossAchieve->text(std::to_string(war->mOurLossAchievePoint));
  mine.m_LossStar->text(std::to_string(war->mOurLossStar));
  const auto& offers = war->mChallengeEmpires;
  for (int i = 0; i < m_StartWarParams.m_ChallengeEmpires.size(); ++i) {
    const ChallengeEmpireParams& side = m_StartWarParams.m_ChallengeEmpires[i];
    // Comes before the bounds check below, so that a slot without an offer gets its button
    // disabled too: with one offer, slot 1 fails 1 < 1.
    enable(*side.m_BtnChallenge, i < std::ssize(offers) && war->mWarStartedDifftime < 0);
    if (i >= std::ssize(offers)) continue;
    const EWarEvent::EmpireInfo& offer = *offers[std::size_t(i)];
    showAlliance(*side.m_Banner, *side.m_Name, offer.mBanner, offer.mName);
    side.m_AchievePoint->text(std::to_string(offer.mAchievePoint));
    side.m_LossAchieve->text(std::to_string(offer.mLossAchievePoint));
    side.m_LossStar->text(std::to_string(offer.mLossStar));
    side.m_Rank->text(std::to_string(offer.mRank));
  }
  SetShieldCountdown();
}

void EmpireWarUI::SetShieldCountdown() {
  const int left = Data::sInstance()->mShieldTime - serverNow();
  m_StartWarParams.m_ShieldCountdown->text(left < 1 ? LangMappingKeys::EWAR_NONE()
                                                    : QELUtility::ConvertToStringShort(left));
}

void EmpireWarUI::FillPageStatistic() {
  const auto& war = Data::sInstance();
  if (!war) return;
  m_TargetPage = Page::Statistics;
  ShowPage(Page::Statistics);
  m_StatisticsParams.m_RootMemberList->active(true);
  ShowRules(false);
  ShowStars();
  ShowDays();
  const auto me = war->Me();
  // Null when Me finds no member or On has no entry for the day; the attack button is then
  // disabled.
  const auto* const attacks = me ? me->On(war->mDay) : nullptr;
  const bool fighting = war->CurrentState() == Data::State::War;
  if (fighting || war->CurrentState() == Data::State::Ready) {
    m_StatisticsParams.m_CountdownTitle->text(
        LangMappingKeys::GetString(fighting ? "EWAR_REMAIN_TIME" : "EWAR_COUNTDOWN_TIME"));
    enable(*m_StatisticsParams.m_BtnAttack,
           fighting && attacks && attacks->mAttackCount < attacks->MaxAttackCount());
  }
  ShowMembers();
  // Comes last, as it may switch to the loading page when the time has run out; ShowPage or
  // ShowRules after it would undo that.
  SetWarCountdown();
}

// The longer bar belongs to who leads.
void EmpireWarUI::ShowStars() {
  const Data& war = *Data::sInstance();
  const int lead = war.mOurStar - war.mTheirStar;
  // Being behind by 30 gives step -2 and, at a block width of 55, a shift of -110: the own bar
  // becomes 110 narrower than at a tie, the other 110 wider, and the block between them moves to x
  // = -110. The two widths keep their sum.
  const int step = lead < -50 ? -3 : lead < -20 ? -2 : (lead > 0) - (lead < 0);
  const float shift = static_cast<float>(step) * mVSBlockWidth;
  const auto show = [&](const StatisticsEmpireParams& side, int flag, const std::string& name,
                        int stars, float width) {
    showAlliance(*side.m_Banner, *side.m_Name, flag, name);
    side.m_Star->text(std::to_string(stars));
    Vec3 scale = side.m_StarBar->localScale();
    scale.x = width;
    side.m_StarBar->localScale(scale);
  };
  const GuildInfoData& own = *player().GuildInfo;
  const auto& sides = m_StatisticsParams.m_Empires;
  show(sides[0], own.BannerId, own.GuildName, war.mOurStar, mStarBarAvgWidth + shift);
  show(sides[1], war.mTheirBanner, war.mTheirName, war.mTheirStar, mStarBarAvgWidth - shift);
  Vec3 block = m_StatisticsParams.m_VSBlock->localPosition();
  block.x = shift;
  m_StatisticsParams.m_VSBlock->localPosition(block);
}

void EmpireWarUI::ShowDays() {
  const auto& days = m_StatisticsParams.m_Days;
  for (int day = 0; day < days.size(); ++day) {
    // mDay counts from 0, the labels from 1: on mDay 2 the third label says today, and the first
    // two are numbered 1 and 2.
    const bool today = day == Data::sInstance()->mDay;
    days[day]->text(today ? LangMappingKeys::EWAR_PLAYER_TODAY()
                          : text::format(LangMappingKeys::EWAR_PLAYER_DAY(), {day + 1}));
    if (today) {
      m_StatisticsParams.m_TodayBackground->localPosition(days[day]->node().localPosition());
    }
  }
}

void EmpireWarUI::ShowMembers() {
  auto& cards = m_StatisticsParams.m_MemberCards;
  // The list is emptied before the cards are destroyed, so it never holds a destroyed one; each
  // fill builds the cards anew.
  for (const auto& card : std::exchange(cards, {})) {
    if (card) card->node().destroyNow();
  }
  Grid& list = *m_StatisticsParams.m_MemberCardsRoot;
  for (const auto& member : Data::sInstance()->mMembers) {
    const auto card =
        QuvUIUtility::CreateInstance(m_StatisticsParams.m_MemberCardPrefab.get(), &list.node());
    card->node().active(true);
    card->Init(this, member);
    // A card passes drags on to the scroll panel above the list, so that the list can also be
    // scrolled by dragging a card.
    card->node().getOrAdd<DragForwarder>()->target = list.node().nearestAbove<ScrollPanel>();
    cards.push_back(card);
  }
  list.layoutWanted = true;
}

void EmpireWarUI::SetWarCountdown() {
  Data& war = *Data::sInstance();
  const int left = war.mEndTime - serverNow();
  // Setting the state to War keeps this branch from running again while the answer is awaited; the
  // reply then sets the state that the server gives.
  if (left < 0 && war.CurrentState() == Data::State::Ready) {
    war.CurrentState(Data::State::War);
    ShowLoading(Page::Statistics);
    CommonSnsEvent::Send<EWarEvent::RequestDetailStatus>();
  }
  constexpr int day = 24 * 60 * 60;  // the short form leaves out whole days
  m_StatisticsParams.m_Countdown->text(left < day ? QELUtility::ConvertToStringShort(left)
                                                  : QELUtility::ConvertToString(left));
}

void EmpireWarUI::OnStartWarClick(Node* sender) {
  const auto& sides = m_StartWarParams.m_ChallengeEmpires;
  const auto& offers = Data::sInstance()->mChallengeEmpires;
  // The sender is matched to its slot by node, and the slot's index picks the offer.
  for (int i = 0; i < std::min<int>(sides.size(), static_cast<int>(offers.size())); ++i) {
    const UIDisabled& button = *sides[i].m_BtnChallenge;
    if (&button.node() != sender || !button.IsEnable()) continue;
    ShowLoading(Page::StartWar);
    askBackendForAnyAnswer(std::make_shared<EWarEvent::StartWar>(offers[std::size_t(i)]->mUid));
    return;
  }
}

void EmpireWarUI::OnDetailClick() {
  if (m_CurrentPage != Page::Statistics || !m_StatisticsParams.m_BtnShowInfo->IsEnable()) return;
  ShowRules(true);
}

// Rules and member list take turns. The info button is disabled while the rules show, which makes
// OnDetailClick ignore it.
void EmpireWarUI::ShowRules(bool on) {
  m_StatisticsParams.m_RootInfo->active(on);
  m_StatisticsParams.m_RootMemberList->parent()->active(!on);
  enable(*m_StatisticsParams.m_BtnShowInfo, !on);
  m_CurrentPage = m_TargetPage = on ? Page::StatisticsInfo : Page::Statistics;
}

void EmpireWarUI::OnAttackClick() {
  if (!m_StatisticsParams.m_BtnAttack->IsEnable()) return;
  CloudFadeUI* const clouds = CloudFadeUI::instance();
  const Ref<QuvGameManager> game = QuvGameManager::instance();
  // Bound to the game manager and not to this window, which closes below without waiting for the
  // clouds.
  clouds->animEndDelegate = {game, [] {
                               SnsGameManager::instance()->battleType =
                                   SnsGameManager::BattleType::EmpireWar;
                               goToBattle();
                             }};
  clouds->FadeIn();
  Close(false);
}

void EmpireWarUI::OnCloseClick() { Close(false); }

// From the rules it goes back to the statistics; from a chosen page, filled or still awaited, to
// battleChooseUI. Loading as the target means that no page has been chosen yet.
void EmpireWarUI::OnReturnClick() {
  if (m_TargetPage == Page::StatisticsInfo) return ShowRules(false);
  if (m_TargetPage != Page::Loading) QuvGameManager::instance()->battleChooseUI->Init();
}

void EmpireWarUI::OnOpen() {
  QuvUIBase::OnOpen();
  ZVTools::ZVGdb::L("OnOpen");
}

void EmpireWarUI::OnClose() {
  QuvUIBase::OnClose();
  ZVTools::ZVGdb::L("OnClose");
}

DESCRIBE_ENUM(EmpireWarUI::Page) { MEMBERS(Loading, StartWar, Statistics, StatisticsInfo); }

DESCRIBE(EmpireWarUI::MyEmpireParams) { FIELDS(m_Banner, m_Name, m_LossAchieve, m_LossStar); }

DESCRIBE(EmpireWarUI::ChallengeEmpireParams) {
  FIELDS(m_Banner, m_Name, m_LossAchieve, m_LossStar, m_Rank, m_AchievePoint, m_BtnChallenge);
}

DESCRIBE(EmpireWarUI::StartWarParams) { FIELDS(m_MyEmpire, m_ChallengeEmpires, m_ShieldCountdown); }

DESCRIBE(EmpireWarUI::StatisticsEmpireParams) { FIELDS(m_Banner, m_Name, m_Star, m_StarBar); }

DESCRIBE(EmpireWarUI::StatisticsParams) {
  FIELDS(m_Empires, m_CountdownTitle, m_Countdown, m_VSBlock, m_RootMemberList, m_RootInfo,
         m_BtnShowInfo, m_BtnAttack, m_MemberCardPrefab, m_MemberCardsRoot, m_Days,
         m_TodayBackground, m_MemberCards);
}
