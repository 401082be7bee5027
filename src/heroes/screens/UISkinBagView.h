// The skins' tab: those in the bag, and those that the hero wears. Every change is a request of the
// skin data manager, whose news this view follows. Skins are improved on screens of their own.
#pragma once

#include "core/patterns/CustomObserverProxy.h"
#include "engine/object/Component.h"
#include "ui/lists/ZVItemView.h"

class ClickListener;
struct HeroData;
namespace Inv {
struct SkinData;
}
namespace QuvData {
struct ServerSkinData;
}
namespace QuvUI {
class UISkinEquipView;
class ZVMovableItemView;
}  // namespace QuvUI

namespace QuvUI {

class UISkinBagView : public Component,
                      public Gof::ICustomObserver<QuvData::ServerSkinData>,
                      public ICellDropEvent,
                      public IItemSwapEvent,
                      public IItemClickEvent {
 public:
  Ref<ZVMovableItemView> bagView;
  Ref<UISkinEquipView> equipView;
  Ref<Node> dragRoot;
  Ref<ClickListener> btnSkinSmith;

  bool OnCustomDataChanged(QuvData::ServerSkinData* data, const Value& args) override;
  void OnCellEvent(ZVItemView* view, UICell* cell, UIItemRef* dragged) override;
  void OnItemSwapEvent(ZVItemView* view, UIItemRef* target, UIItemRef* dragged) override;
  void OnItemBeforeClickEvent(ZVItemView* /*view*/, UIItemRef* /*icon*/) override {}
  void OnItemClickEvent(ZVItemView* view, UIItemRef* icon) override;

  void InitData(const std::shared_ptr<HeroData>& hero);
  void SetHeroData(const std::shared_ptr<HeroData>& hero);
  void OnPageChanged(int page);
  void OnSortSkinsClick();

  void onDestroy() override;

 private:
  void InitEvents();
  void ClearEvents();
  void OnOpenSkinSmith(Node* sender);
  bool CheckItemValid(const std::shared_ptr<Inv::Item>& item) const;
  void OnOptionButtonClick(const std::shared_ptr<Inv::SkinData>& skin, const std::string& caption);
  void AskDiscard(const std::shared_ptr<Inv::SkinData>& skin);
  void OnDiscardConfirm(bool ok);

  std::shared_ptr<HeroData> mHero;
  std::shared_ptr<Inv::Item> mDelIt;  // waits for the confirmation
  DESCRIBED(UISkinBagView)
};

}  // namespace QuvUI
