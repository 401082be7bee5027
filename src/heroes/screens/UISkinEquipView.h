// The skins that one hero wears, each in the cell of its part of the body.
#pragma once

#include "ui/lists/ZVMovableItemView.h"

enum class EConfig_Parts : int;
struct HeroData;
namespace Inv {
struct SkinData;
}

namespace QuvUI {

class UISkinEquipView : public ZVMovableItemView {
 public:
  bool ProcessCellEvent(UICell* cell, UIItemRef* dragged) override;
  bool ProcessSwapItemEvent(UIItemRef* target, UIItemRef* dragged) override;
  bool ProcessItemClickEvent(UIItemRef* icon) override;
  std::shared_ptr<Inv::Item> FindDisplayItem(UICell* cell) override;
  Vec3 CalculateUiPosition(const std::shared_ptr<Inv::Item>& item) override;
  bool IsItemDisplay(const std::shared_ptr<Inv::Item>& item) override;

  void InitData(const std::shared_ptr<HeroData>& hero);
  void SetHeroData(const std::shared_ptr<HeroData>& hero);

  // Whether the hero can wear it there; the player is told why not.
  static bool CheckItemEquip(const std::shared_ptr<Inv::Item>& skin, int heroId,
                             EConfig_Parts part);

 private:
  void OnOptionButtonClick(const std::shared_ptr<Inv::SkinData>& skin, const std::string& caption);

  std::shared_ptr<HeroData> mSelHero;
  DESCRIBED(UISkinEquipView)
};

}  // namespace QuvUI
