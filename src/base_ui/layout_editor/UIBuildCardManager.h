// The screen of the layout editor: the cards of what is still to place, tools for what is selected,
// and buttons to clear, save, apply and leave. The layout itself is the simulator's.
#pragma once

#include "engine/object/Component.h"

class Grid;
class Node;
class QELBuilding;
class UICenterGrid;
struct ObjectData;
namespace QuvUI {
class UIBuildCard;
}
namespace ZVTools {
struct VirtualSceneSimulator_BuildCardData;
}

namespace QuvUI {

class UIBuildCardManager : public Component {
 public:
  using BuildCardData = ZVTools::VirtualSceneSimulator_BuildCardData;

  Ref<Grid> gdCard;
  Ref<UIBuildCard> pfbCard;
  Ref<UICenterGrid> gdOps;
  Ref<Node> btnSelVol, btnSelVolSame, btnSelVolRotate, btnSelVolRemoved;
  Ref<Node> btnSaveAndApply;  // not for layouts of the home, which are built

  static UIBuildCardManager* sInstance();
  static void Open();
  void Init();
  Ref<UIBuildCard> SelectedCard() const { return mSelCard; }

  // Called by the simulator, the cards and the scene of the editor.
  void OnCollectDataComplete(const std::vector<std::shared_ptr<BuildCardData>>& cards,
                             const std::vector<std::shared_ptr<ObjectData>>& saved);
  void OnSelectedCardChanged(UIBuildCard* card);
  void OnSelectedBuildChanged();

  void OnSelectVolClick();
  void OnSelectVolSameLevelClick();
  void OnRotateWallsClick();
  void OnRemovedSelectedClick();
  void OnClearBuildings();
  void OnHomeClone();
  bool OnLocalSaveClick();  // false while something is still being moved
  void OnSaveAndApplyClick();
  void OnApplyToBuildScene();
  void OnGetEWarBattleMap();
  void OnLaterCompleteClick();
  void OnExitWhenCloudEnd();

  void onStart() override;
  void onDestroy() override;

 private:
  void TakeBack(const std::vector<Ref<QELBuilding>>& buildings);
  void RecycleBuildData(const std::shared_ptr<ObjectData>& record);  // back to its card
  void CloneHome(bool ret);
  void ExitWithWarning(bool ok);
  void Leave();

  std::vector<Ref<UIBuildCard>> mUiBldCards;
  Ref<UIBuildCard> mSelCard;
  DESCRIBED(UIBuildCardManager)
};

}  // namespace QuvUI
