// The older alliance war on the attack menu: how it stands, and the way to its window.
#pragma once

#include "engine/object/Component.h"

class BattleChooseUI;
class EmpireWarUI;
class Image;
class Label;
class Node;

class EmpireWarChoiceCardUI : public Component {
 public:
  enum class State : int { Loading = 0, NoEmpire = 1, HasEmpire = 2, WarStarted = 3 };

  struct HasEmpireParams {
    Ref<Image> m_Banner;
    Ref<Label> m_Name, m_Tip;
    DESCRIBED(HasEmpireParams)
  };
  struct WarStartedParams {
    Ref<Image> m_Banner;
    Ref<Label> m_Name, m_Star;
    DESCRIBED(WarStartedParams)
  };

  static constexpr float kRequestInterval = 30;  // seconds
  static constexpr float kUpdateInterval = 5;

  HasEmpireParams m_HasEmpireParams;
  Array<WarStartedParams> m_WarStartedParams;  // the own alliance, the other one
  Ref<Node> m_RootLoading, m_RootNoEmpire, m_RootHasEmpire, m_RootWarStarted;  // one of them shows
  Ref<EmpireWarUI> m_EmpireWarUI;

  void OnClickEmpireWar(BattleChooseUI* battleChooseUI);
  void OnResponseWarStarted();
  void OnResponseNotStart();
  void OnResponseNoEmpire();
  void SetShieldCountdown();

  void onWake() override;
  void onDestroy() override;
  void onEnable() override;
  void onFrame() override;

 private:
  void Show(State status);

  float mLastRequestTime = -kRequestInterval;  // real time
  float mLastUpdateTime = 0;                   // game time
  State mStatus = State::Loading;
  DESCRIBED(EmpireWarChoiceCardUI)
};
