// The attacks of one member in a war.
#pragma once

#include "ui/lists/ScrollItem.h"

class Image;
class Label;
namespace EWarData {
struct BattleDefBaseData;
struct OneBaseBattleAtkData;
}  // namespace EWarData

namespace EWar {

class EWarTeamAtkCard : public ZVTools::ScrollItem {
 public:
  struct UIAttackRef {
    Ref<Label> txtName, txtMult;
    Ref<Label> txtTime;  // may be missing
    std::vector<Ref<Image>> stars;

    void RefreshUI(const EWarData::BattleDefBaseData* dt);  // none: an attack that is left
    DESCRIBED(UIAttackRef)
  };
  struct UIPlayerRef {
    Ref<Label> txtOrder, txtLevel, txtName, txtJob;
    std::vector<UIAttackRef> attacks;
    DESCRIBED(UIPlayerRef)
  };

  UIPlayerRef uiPlayer;
  Ref<Label> txtStar;

  void Init(const Value& dt, int idx) override;
  void OnReplayClick() {}

 private:
  void RefreshUI();

  std::shared_ptr<EWarData::OneBaseBattleAtkData> mData;
  DESCRIBED(EWarTeamAtkCard)
};

}  // namespace EWar
