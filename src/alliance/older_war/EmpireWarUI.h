// The window of the older alliance war: one page to start it, and one with both sides' stars and
// the members, from which the player attacks.
#pragma once

#include "ui/windows/QuvUIBase.h"

class EmpireWarMemberCardUI;
class Grid;
class Image;
class Label;
class Node;
class UIDisabled;

class EmpireWarUI : public QuvUIBase {
 public:
  enum class Page : int { Loading = 0, StartWar = 1, Statistics = 2, StatisticsInfo = 3 };

  struct MyEmpireParams {
    Ref<Image> m_Banner;
    Ref<Label> m_Name, m_LossAchieve, m_LossStar;
    DESCRIBED(MyEmpireParams)
  };
  struct ChallengeEmpireParams {
    Ref<Image> m_Banner;
    Ref<Label> m_Name, m_LossAchieve, m_LossStar;
    Ref<Label> m_Rank, m_AchievePoint;
    Ref<UIDisabled> m_BtnChallenge;
    DESCRIBED(ChallengeEmpireParams)
  };
  struct StartWarParams {
    MyEmpireParams m_MyEmpire;
    Array<ChallengeEmpireParams> m_ChallengeEmpires;
    Ref<Label> m_ShieldCountdown;
    DESCRIBED(StartWarParams)
  };
  struct StatisticsEmpireParams {
    Ref<Image> m_Banner;
    Ref<Label> m_Name, m_Star;
    Ref<Node> m_StarBar;
    DESCRIBED(StatisticsEmpireParams)
  };
  struct StatisticsParams {
    Array<StatisticsEmpireParams> m_Empires;  // the own alliance, the other one
    Ref<Label> m_CountdownTitle, m_Countdown;
    Ref<Node> m_VSBlock;  // between the bars
    Ref<Node> m_RootMemberList;
    Ref<Node> m_RootInfo;  // the rules
    Ref<UIDisabled> m_BtnShowInfo, m_BtnAttack;
    Ref<EmpireWarMemberCardUI> m_MemberCardPrefab;
    Ref<Grid> m_MemberCardsRoot;
    Array<Ref<Label>> m_Days;
    Ref<Node> m_TodayBackground;
    std::vector<Ref<EmpireWarMemberCardUI>> m_MemberCards;
    DESCRIBED(StatisticsParams)
  };

  static constexpr float kRequestInterval = 30;  // seconds
  static constexpr float kUpdateInterval = 5;

  StartWarParams m_StartWarParams;
  StatisticsParams m_StatisticsParams;
  Ref<Node> m_RootLoading, m_RootStartWar, m_RootStatistics;

  static EmpireWarUI* sInstance();

  void Init(Page targPage);                                       // opens it
  void ForgetRequest() { mLastRequestTime = -kRequestInterval; }  // what it brought is out of date
  void FillPageStartWar();
  void FillPageStatistic();
  void SetShieldCountdown();
  void SetWarCountdown();

  void OnStartWarClick(Node* sender);
  void OnDetailClick();
  void OnAttackClick();
  void OnCloseClick();
  void OnReturnClick();

  void onWake() override;
  void onFrame() override;

 protected:
  void OnOpen() override;
  void OnClose() override;
  void OnOpenComplete() override { enabled(true); }  // it goes on counting

 private:
  void ShowPage(Page page);
  void ShowLoading(Page next);  // until that page can be filled
  void ShowStars();
  void ShowDays();
  void ShowMembers();
  void ShowRules(bool on);

  Page m_CurrentPage = Page::Loading, m_TargetPage = Page::Loading;
  float mLastRequestTime = -kRequestInterval, mLastUpdateTime = 0;  // game time
  float mStarBarAvgWidth = 0, mVSBlockWidth = 55;
  DESCRIBED(EmpireWarUI)
};
