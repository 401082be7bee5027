// The base of the views that work on skins: the skins in the bag, those that a hero wears beside
// the hero's model, and the effect of success. A view is live from BeginView to EndView and follows
// the news of the skins in between.
#pragma once

#include "core/patterns/CustomObserverProxy.h"
#include "engine/object/Component.h"
#include "ui/lists/ZVItemView.h"

class UIRequiredRef;
struct HeroData;
struct ResConfig;
namespace QuvData {
enum class cSkinType : int;
struct ServerSkinData;
}  // namespace QuvData
namespace QuvUI {
class UISkinEquipView;
class ZVCustomListView;
}  // namespace QuvUI

namespace QuvUI {

enum class UISmithView_eTabSk : int { InBag = 0, InHero = 1 };  // which list a view works on

class UISmithView : public Component,
                    public IItemClickEvent,
                    public Gof::ICustomObserver<QuvData::ServerSkinData> {
 public:
  using eTabSk = UISmithView_eTabSk;
  using ItemPtr = std::shared_ptr<Inv::Item>;
  using ItemList = std::vector<ItemPtr>;
  using Cells = std::vector<Ref<UIRequiredRef>>;

  static constexpr const char* cPreLuaUiName = "UiSkin.";  // before the class name, for scripts

  Ref<ZVCustomListView> bagView;
  Ref<UISkinEquipView> equipView;  // some views lack it
  Ref<UIPageNavigator> mPageHero;  // and this
  Ref<UIItemRef> pfbSkin;
  bool mCanSelBagItem = false;

  void OnItemBeforeClickEvent(ZVItemView* view, UIItemRef* icon) override;
  void OnItemClickEvent(ZVItemView* view, UIItemRef* icon) override;
  void onStart() override;
  void onDestroy() override;
  virtual void BeginView();
  virtual void EndView();
  virtual ItemList FindBagItems();
  virtual void InitBagData();
  virtual void InitBagView();
  virtual void OnItemBeforeChanged(ZVItemView* view, UIItemRef* icon);
  virtual void OnSkinViewClick(ZVItemView* /*view*/, UIItemRef* /*icon*/) {}
  virtual void InitHeroData();
  virtual void InitEquipView();
  bool OnCustomDataChanged(QuvData::ServerSkinData* data, const Value& args) override;

  static void RefreshResesUi(const std::string& guid, const Cells& cells,
                             const std::vector<ResConfig>& resources);
  static void RefreshUpRequiredResesUi(const ItemPtr& item, const Cells& cells);
  static void RefreshIntegratedResesUi(const ItemPtr& item, const Cells& cells);
  static void ClearResesUi(const Cells& cells);

 protected:
  void SetSelectedListView(ZVCustomListView* list, const ItemPtr& item, bool selected);
  void SetSelectedBagView(const ItemPtr& item, bool selected);
  // Puts an item into a cell, and marks it in the list in place of the one before.
  void SetTgtSkinRefByListView(ZVCustomListView* list, UIItemRef* icon, const ItemPtr& item);
  void SetTgtSkinRef(UIItemRef* icon, const ItemPtr& item);
  static void FilterItemBySkinType(ItemList& list, QuvData::cSkinType type);
  static bool IsSkinOf(const ItemPtr& item, QuvData::cSkinType type);
  void PlaySuccessCfx(Node* root, Vec3 position);

  bool mUiPending = false;  // a request is under way
  std::shared_ptr<HeroData> mSelHero;

 private:
  void OnHeroPageChanged(int page);
  void ShowHero();
  void OnCfxFinished();

  std::vector<std::shared_ptr<HeroData>> mHeroLst;
  int mCurHeroPage = 0, mMaxHeroPage = 0;
  Ref<Node> mUiHero;
  Ref<Node> mSuccCfx;
  DESCRIBED(UISmithView)
};

}  // namespace QuvUI
