/*
 * Describes the alliance war window, built on QuvUIBase. It has one root for loading, one for
 * starting a war and one for the statistics, and two parameter groups hold the widgets of the
 * latter two. The smaller groups describe single alliances inside those pages.
 */
#include "alliance/EmpireWarUI.h"

DESCRIBE(EmpireWarUI, QuvUIBase) {
  PARTS(m_StartWarParams, m_StatisticsParams, m_RootLoading, m_RootStartWar, m_RootStatistics);
  HANDLERS(OnStartWarClick, OnDetailClick, OnAttackClick, OnCloseClick, OnReturnClick);
}

EmpireWarUI* EmpireWarUI::sInstance() { NOT_BUILT(); }

void EmpireWarUI::Init(Page /*targPage*/) { NOT_BUILT(); }

void EmpireWarUI::FillPageStartWar() { NOT_BUILT(); }

void EmpireWarUI::FillPageStatistic() { NOT_BUILT(); }

void EmpireWarUI::SetShieldCountdown() { NOT_BUILT(); }

void EmpireWarUI::SetWarCountdown() { NOT_BUILT(); }

void EmpireWarUI::OnStartWarClick(Node* /*sender*/) { NOT_BUILT(); }

void EmpireWarUI::OnDetailClick() { NOT_BUILT(); }

void EmpireWarUI::OnAttackClick() { NOT_BUILT(); }

void EmpireWarUI::OnCloseClick() { NOT_BUILT(); }

void EmpireWarUI::OnReturnClick() { NOT_BUILT(); }

void EmpireWarUI::onWake() { NOT_BUILT(); }

void EmpireWarUI::onDestroy() { NOT_BUILT(); }

void EmpireWarUI::onFrame() { NOT_BUILT(); }

void EmpireWarUI::OnOpen() { NOT_BUILT(); }

void EmpireWarUI::OnClose() { NOT_BUILT(); }

// StatisticsInfo has no root part of its own in the window; StatisticsParams holds both
// m_RootMemberList and m_RootInfo.
DESCRIBE_ENUM(EmpireWarUI::Page) { MEMBERS(Loading, StartWar, Statistics, StatisticsInfo); }

DESCRIBE(EmpireWarUI::MyEmpireParams) { FIELDS(m_Banner, m_Name, m_LossAchieve, m_LossStar); }

// Repeats the four fields of MyEmpireParams and adds rank, points and a challenge button, so a
// change to the common four has to be made in both lists.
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
