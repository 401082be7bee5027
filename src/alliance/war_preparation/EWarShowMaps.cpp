/*
 * Lets the player pick a layout and opens the layout editor on it. Each choice first adds a
 * VirtualSceneSimulator and sets its map mode, then calls OpenEditor, which waits until the clouds
 * have faded in before it builds the map, opens the card manager and destroys this menu. The three
 * home buttons differ only in the slot, 0 to 2, that they hand to EditHomeMap.
 */
#include "alliance/war_preparation/EWarShowMaps.h"

#include "base_ui/layout_editor/UIBuildCardManager.h"
#include "base_ui/layout_editor/VirtualSceneSimulator.h"
#include "base_ui/simulators/SimulatorManager.h"
#include "config/core/GameSettingsConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Button.h"
#include "game/scenes/QuvGameManager.h"
#include "ui/dialogs/CloudFadeUI.h"
#include "ui/grids/UICenterGrid.h"
#include "ui/windows/PrefabAssets.h"
#include "ui/windows/QuvUIUtility.h"

using ZVTools::VirtualSceneSimulator;

namespace EWar {

DESCRIBE(EWarShowMaps, Component) {
  PARTS(mainBtns, homeBtns);
  PART(btnEWar, "btns/btnEWar");
  HANDLERS(OnHomeRootClick, OnHomeMapClick_1, OnHomeMapClick_2, OnHomeMapClick_3, OnEWarMapClick,
           OnClosedClick);
}

void EWarShowMaps::Open(Node* root) {
  QuvUIUtility::CreateInstance(PrefabAssets::Instance()->ewarPfbs.pfbShowMaps.get(), root);
}

void EWarShowMaps::onStart() {
  const auto wars = Conf::GameSettingsConfManager::Instance()->GetRuntimeConfig(
      Conf::GameSettingsConfManager::cKeyHasEWar);
  // The war button is hidden only when the setting exists and is below 1; a missing setting leaves
  // it shown. The rest of the method finds the row through btnEWar, so it also stops when that is
  // null.
  if (!wars || wars->IntVal() >= 1 || !btnEWar) return;
  btnEWar->active(false);
  Node& row = *btnEWar->parent();
  for (PressOffset* const offset : row.allBelow<PressOffset>(true)) offset->destroy();
  auto* grid = row.get<UICenterGrid>();
  if (!grid) {
    grid = row.add<UICenterGrid>();
    grid->cellWidth = 350;
  }
  // The hidden button would leave a gap, so the grid places the remaining ones anew, whether it
  // was already there or has just been added.
  grid->repositionNow = true;
}

void EWarShowMaps::OnHomeRootClick() {
  if (mainBtns) mainBtns->active(false);
  if (homeBtns) homeBtns->active(true);
}

void EWarShowMaps::OnHomeMapClick_1() { EditHomeMap(0); }

void EWarShowMaps::OnHomeMapClick_2() { EditHomeMap(1); }

void EWarShowMaps::OnHomeMapClick_3() { EditHomeMap(2); }

void EWarShowMaps::EditHomeMap(int slot) {
  ZVTools::SimulatorManager::Instance()->AddSimulator<VirtualSceneSimulator>()->SetMapMode(
      VirtualSceneSimulator::MapMode::Home, slot);
  OpenEditor();
}

void EWarShowMaps::OnEWarMapClick() {
  QuvGameManager& game = *QuvGameManager::instance();
  // The war layout needs the game manager prepared as well as the simulator, which is why it does
  // not go through EditHomeMap.
  game.SetEWarMap();
  game.HideFriendBuildInfo();
  game.HideFriendCampArmy();
  ZVTools::SimulatorManager::Instance()->AddSimulator<VirtualSceneSimulator>()->SetMapMode(
      VirtualSceneSimulator::MapMode::EWar, 0);
  OpenEditor();
}

void EWarShowMaps::OpenEditor() {
  const Ref<CloudFadeUI> clouds = CloudFadeUI::instance();
  const auto open = [this, clouds] {
    QuvGameManager::instance()->BuildToCustomMap();
    QuvUI::UIBuildCardManager::Open();
    clouds->FadeOut();
    // Last, because the lambda runs on behalf of this component.
    node().destroy();
  };
  // Set before the fade starts, so that it is in place whenever the fade ends.
  clouds->animEndDelegate = {this, open};
  clouds->FadeIn();
}

void EWarShowMaps::OnClosedClick() { node().destroy(); }

}  // namespace EWar
