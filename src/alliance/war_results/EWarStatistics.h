// The record of one war, on four tabs: overview, all battles, and the members of either alliance.
#pragma once

#include "engine/object/Component.h"

class CheckBox;
class Node;
namespace EWarData {
struct BattleResultDetailData;
}

namespace EWar {

class EWarBattleEventsUI;
class EWarBattleOverview;
class EWarTeamView;

enum class EWarStatistics_TabPage : int {
  Overview = 0,
  Warevent = 1,
  Warmyteam = 2,
  Waroppoteam = 3
};

class EWarStatistics : public Component {
 public:
  using TabPage = EWarStatistics_TabPage;
  // What the server can be asked for, by the member's name.
  enum class TabRecord : int { all = 0, count = 1, war_events = 2, my_union = 3, opp_union = 4 };

  std::vector<Ref<CheckBox>> ckTabs;  // by TabPage
  Ref<EWarBattleOverview> uiOverview;
  Ref<EWarBattleEventsUI> uiEvents;
  Ref<EWarTeamView> uiTeamView;
  Ref<Node> goLoading;

  static void Open(Node* root, int idx, float uiZ);
  static void ForceClose();
  void SetRecordIndex(int idx) { mIdx = idx; }
  void OnRecordReceived(const std::shared_ptr<EWarData::BattleResultDetailData>& dt);
  void OnClosedClick();
  void OnCheckBoxChanged(bool bChecked);

  void onStart() override;

 private:
  void ShowPage(TabPage page);  // empty until the record is there

  int mIdx = -1;  // the running war
  std::shared_ptr<EWarData::BattleResultDetailData> mData;
  DESCRIBED(EWarStatistics)
};

}  // namespace EWar
