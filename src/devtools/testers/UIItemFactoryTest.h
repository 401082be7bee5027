// Makes items from their configurations, for the open bag panel, and keeps a bag of the developer's
// own in the settings. The scene ItemFactory shows it.
#pragma once

#include "engine/object/Component.h"

class ClickListener;
class Label;
class PopupList;
class UIConfigCellRef;
class UIItemRef;
class Widget;
class ZVSnsEvent;
struct BagItemData;
struct ItemConfig;

class UIItemFactoryTest : public Component {
 public:
  enum class F_SK : int { Idle = 0, Creating = 1, Ready = 2 };

  Ref<UIConfigCellRef> prefabCfCellRef;
  Ref<Node> rootConfigGrids, rootTestItem;
  Ref<Widget> sprSelectBox;
  bool isAddHero = false;  // the next frame adds one hero to the developer's bag
  Ref<PopupList> popupList;
  Ref<Label> txtLbl;
  Ref<ClickListener> btnEnhancement;
  int serverId = 3;  // on which it logs in

  void onWake() override;
  void onStart() override;
  void onFrame() override;
  void onDestroy() override;
  void onCellClick(UIConfigCellRef* cell);
  void onCellDoubleClick(UIConfigCellRef* cell);
  void generateItem();
  void useItem(UIItemRef* icon);
  void clear();
  void save();
  void onBagClear();
  void onBagSave();
  void onPreHero();
  void onNextHero();
  void onEnterEnhancement(Node* button);
  void onLogin();
  void onGetItems();
  void onPopupList(const std::string& code);
  void onDropItems();
  void onBuyBag();
  void onClearItems();
  void onMoveItems();
  void onLoadItemComplete(int result);
  bool snsReceived(const std::shared_ptr<ZVSnsEvent>& evt);

 private:
  Ref<UIConfigCellRef> mSelectedRef;
  std::string item_code;
  F_SK mStatus = F_SK::Idle;
  std::vector<std::shared_ptr<ItemConfig>> mItems;  // without a cell yet
  std::shared_ptr<BagItemData> mBagItemData;        // the developer's own
  int mCurSelectedHero = 0;
  std::string mPlayerUID;  // from the last login here

  void initData();
  void loadAllConfigs();
  void createConfigCellRef(const std::shared_ptr<ItemConfig>& config);
  void updateSelectedUI();
  DESCRIBED(UIItemFactoryTest)
};
