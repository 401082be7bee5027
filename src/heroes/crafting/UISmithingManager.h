// The smithing screen, in three steps: the entrance, the choice of an item, and the item with its
// levels, one at a time. SmithingManager has the data and sends the requests.
#pragma once

#include "engine/object/Component.h"
#include "heroes/data/SmithingManager.h"

class ClipPlayer;
class Grid;
class Image;
class Label;
class Node;
class Routine;
class UICheckboxEx;
class UIItemRef;
class UIRequiredRef;
namespace Inv {
struct SmithLevel;
}

namespace QuvUI {

class UISmithingManager : public Component, public QuvData::ISmithAdapter {
 public:
  enum class PopupSk : int { Home = 0, SelectItem = 1, Smith = 2 };
  using ItemPtr = std::shared_ptr<Inv::Item>;

  static constexpr const char* AB_Res = "UISmithing";
  static constexpr const char* UIResName = "UISmithingEntrance";

  Ref<Node> popUpHome, popUpSelect, popUpSmith;

  std::vector<Ref<UICheckboxEx>> tabItemParts;  // head, weapon, shield, neck, chest, feet
  Ref<Grid> selPfbRoot;
  Ref<Node> goSelectBg;  // the frame around the chosen item
  Ref<Label> txtHeroName;

  Ref<Node> selSmithUiRoot;
  Ref<Label> txtSmithLv;
  Ref<Node> btnPreSmithLevel, btnNextSmithLevel;
  Ref<Image> sprAtt;
  Ref<Label> txtAttVal, txtSmithingRate;
  Ref<Label> txtRateRange, txtRateRangeHint;  // what the next try can give
  Ref<UIRequiredRef> pfbReqItem;
  Ref<Node> btnUpGrade;
  std::vector<Ref<Node>> smithingStars, appearStars;  // of the effect, of the result
  Ref<ClipPlayer> animSmith;                          // a clip for smithing, one for an upgrade
  float smithingDuration = 0.2f;                      // from star to star, in seconds
  float startAlpha = 0;                               // from which the result's stars appear
  float appearDuration = 0.5f;

  static UISmithingManager* sInstance();
  static Ref<UISmithingManager> Open();
  void OnSmithingDataChanged(QuvData::SmithDataSk sk, const Value& args) override;

  void OnSelectItemClick();
  void OnConfirmSmithClick();
  void OnLevelSubClick();
  void OnLevelAddClick();
  void OnSmithClick();
  void OnUpgradeClick();
  void OnInfoClick();
  void OnCloseClick();

  void onStart() override;
  void onDestroy() override;

 private:
  void OpenPopupView(PopupSk sk);
  void OnPartTabChanged(UICheckboxEx* tab);
  void InitSelectData();
  void InitPartItemViews(const std::vector<ItemPtr>& list);
  void SelectLastItem();
  void OnItemRefClick(UIItemRef* icon);
  Routine LaterMoveFrame(Ref<UIItemRef> icon);
  void LoadRequiredData();
  void RefreshSmithView();
  void RefreshRequirements();
  void RefreshAttribute();
  void RefreshRateRange();
  void SetSmithLevelLimit();
  void StepLevel(int step);
  int MaxSmLevel() const;  // -1 for what was never smithed
  std::shared_ptr<Inv::SmithLevel> SmLevelData() const;
  int AllowLevel() const;
  void PlayAppearStars(float startAlpha);
  void PlaySmithClip(int index);
  Routine PlaySmithing();

  PopupSk mStatus = PopupSk::Home;
  bool mUiPending = false;  // a request or its effect is under way
  std::vector<Ref<UIItemRef>> mUiItems;
  Ref<UIItemRef> mSelUiItem;
  ItemPtr mSelItem;
  int mSmLevel = 0;  // that is shown, from 0
  std::vector<std::shared_ptr<RequiredConfig>> mSmReqItems;
  std::vector<Ref<UIRequiredRef>> mUiReqItems;
  std::vector<std::string> mAnimClipNames;
  DESCRIBED(UISmithingManager)
};

}  // namespace QuvUI
