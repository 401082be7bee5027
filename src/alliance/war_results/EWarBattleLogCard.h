// One battle of a war: who attacked, and with what result.
#pragma once

#include "ui/lists/ScrollItem.h"

class Image;
class Label;
class Node;
namespace EWarData {
struct BattlePlayerData;
struct OneBattleData;
}  // namespace EWarData

namespace EWar {

class EWarBattleLogCard : public ZVTools::ScrollItem {
 public:
  using ReplayDlg = Delegate<void(const std::string& battle_id)>;

  // The widgets of one side. Either side can be the attacker, so the role is passed in at each
  // refresh and not kept here.
  struct UIPlayerRef {
    Ref<Image> sprResult, sprFlag;
    Ref<Label> txtName, txtRate;
    std::vector<Ref<Node>> stars;

    // The star count is that of the attack even when isAtk is false, because the defender's result
    // is worked out from it. The rate comes without its percent sign.
    void RefreshUI(bool isAtk, const std::string& rate, int star,
                   const EWarData::BattlePlayerData* player);
    DESCRIBED(UIPlayerRef)
  };

  UIPlayerRef uiPlayer, uiOppo;
  Ref<Node> btnReplay;

  void Init(const Value& dt, int idx) override;
  // EWarBattleEventsUI calls this for each card that the scroll view reports.
  void SetDlg(const ReplayDlg& dlg) { mDlg = dlg; }
  void OnReplayClick();

 private:
  void RefreshUI();

  std::shared_ptr<EWarData::OneBattleData> mData;
  ReplayDlg mDlg;
  DESCRIBED(EWarBattleLogCard)
};

}  // namespace EWar
