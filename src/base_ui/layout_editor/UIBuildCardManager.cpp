/*
 * Connects the cards, the editing scene and the simulator that holds the layout. Open creates the
 * screen and asks the simulator for data; OnCollectDataComplete then makes the cards and hands the
 * saved buildings to the scene. Placing takes records off the cards, and removing brings them back
 * through TakeBack. Saving and applying are left to the simulator, and leaving goes through Leave,
 * which changes the scene behind the clouds and destroys the screen.
 */
#include "base_ui/layout_editor/UIBuildCardManager.h"

#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "base/walls_and_items/Wall.h"
#include "base_ui/layout_editor/CustomMapSceneManager.h"
#include "base_ui/layout_editor/UIBuildCard.h"
#include "base_ui/layout_editor/VirtualSceneSimulator.h"
#include "base_ui/simulators/SimulatorManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/ScrollPanel.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/buildings/BuildingData.h"
#include "game/objects/QELObjectID.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "ui/dialogs/CloudFadeUI.h"
#include "ui/grids/UICenterGrid.h"
#include "ui/windows/OpenScreen.h"
#include "ui/windows/PrefabAssets.h"
#include "ui/windows/QuvUIUtility.h"

namespace QuvUI {

using Conf::LangMappingKeys;
using ZVTools::VirtualSceneSimulator;

DESCRIBE(UIBuildCardManager, Component) {
  PARTS(gdCard, pfbCard, gdOps, btnSelVol, btnSelVolSame, btnSelVolRotate, btnSelVolRemoved,
        btnSaveAndApply);
  HANDLERS(OnSelectedCardChanged, OnSelectedBuildChanged, OnSelectVolClick,
           OnSelectVolSameLevelClick, OnRotateWallsClick, OnRemovedSelectedClick, OnClearBuildings,
           OnHomeClone, OnSaveAndApplyClick, OnApplyToBuildScene, OnGetEWarBattleMap,
           OnLaterCompleteClick, OnExitWhenCloudEnd, OnLocalSaveClick);
}

static std::shared_ptr<VirtualSceneSimulator> Layout() {
  // Callers keep no pointer and ask again each time, so they rely on AddSimulator giving back the
  // simulator that already holds the layout.
  return ZVTools::SimulatorManager::Instance()->AddSimulator<VirtualSceneSimulator>();
}

UIBuildCardManager* UIBuildCardManager::sInstance() { return *live<UIBuildCardManager>; }

void UIBuildCardManager::Open() {
  *live<UIBuildCardManager> = QuvUIUtility::CreateInstance(
      PrefabAssets::Instance()->pfbUIBuildCardManager.get(), screenLayer());
  (*live<UIBuildCardManager>)->node().active(true);
  (*live<UIBuildCardManager>)->node().siblingIndex(0);  // windows open over it
  (*live<UIBuildCardManager>)->Init();
}

void UIBuildCardManager::Init() {
  Layout()->SetToEnter({this, &UIBuildCardManager::OnCollectDataComplete});
  QuvGameManager::instance()->ChangedMap();  // nothing is paid here: the resources are hidden
}

void UIBuildCardManager::onStart() {
  pfbCard->node().active(false);
  // The tools stay hidden until OnSelectedBuildChanged finds something selected that they can work
  // on.
  for (const Ref<Node>& tool : {btnSelVol, btnSelVolSame, btnSelVolRotate, btnSelVolRemoved}) {
    tool->active(false);
  }
  btnSaveAndApply->active(!Layout()->InHomeMap());
  if (const auto editor = QELCamera::ActiveScene<CustomMapSceneManager>()) {
    editor->dlgOnSelectedChanged = {this, &UIBuildCardManager::OnSelectedBuildChanged};
  }
}

// Also when the session ends while the player lays out buildings.
void UIBuildCardManager::onDestroy() {
  // IsCreated is asked first because Layout() goes through Instance(), which could otherwise
  // create the manager anew during the shutdown.
  if (ZVTools::SimulatorManager::IsCreated()) Layout()->SetToExit();
  // The delegate points to this screen, so the scene must not keep it after the screen is gone.
  if (const auto editor = QELCamera::ActiveScene<CustomMapSceneManager>())
    editor->dlgOnSelectedChanged = nullptr;
}

void UIBuildCardManager::OnCollectDataComplete(
    const std::vector<std::shared_ptr<BuildCardData>>& cards,
    const std::vector<std::shared_ptr<ObjectData>>& saved) {
  for (const auto& data : cards) {
    const Ref<UIBuildCard> card = QuvUIUtility::CreateInstance(
        pfbCard.get(), pfbCard->node().parent(), {}, pfbCard->node().localScale());
    // Activated before Init, since Init hides a card without buildings; the other way round an
    // empty card would be shown.
    card->node().active(true);
    mUiBldCards.push_back(card);
    card->Init(data, {this, &UIBuildCardManager::OnSelectedCardChanged});
  }
  gdCard->layout();
  // The scene only queues these records; they appear over the next frames.
  if (const auto editor = QELCamera::ActiveScene<CustomMapSceneManager>())
    editor->SetSavedMapData(saved);
}

void UIBuildCardManager::OnSelectedCardChanged(UIBuildCard* card) {
  // A card reports itself both when clicked and when its last building is placed, and only in the
  // second case is it inactive. Then the grid closes the gap and no card stays selected. A null
  // card means that the player has deselected one.
  const bool ranOut = card && !card->node().active();
  if (ranOut) gdCard->layout();
  mSelCard = ranOut ? nullptr : card;
  for (const Ref<UIBuildCard>& other : mUiBldCards) {
    if (other != mSelCard) other->OnUnselected();
  }
}

void UIBuildCardManager::OnSelectedBuildChanged() {
  const auto editor = QELCamera::ActiveScene<CustomMapSceneManager>();
  const CustomMapSceneManager::Buildings selected =
      editor ? editor->SelectedBuildings() : CustomMapSceneManager::Buildings();
  // A single wall can be extended to a line, so it gets both line tools and removal. A line of
  // five walls gets rotation and removal, and any other single building gets removal only.
  const bool isWall = selected.size() == 1 && dynamic_cast<Wall*>(selected[0].get());
  btnSelVol->active(isWall);
  btnSelVolSame->active(isWall);
  btnSelVolRotate->active(selected.size() > 1);
  btnSelVolRemoved->active(!selected.empty());
  gdOps->Reposition();
}

static Ref<QELBuilding> SelectedWall(const CustomMapSceneManager& editor) {
  const CustomMapSceneManager::Buildings selected = editor.SelectedBuildings();
  // The selection is read afresh at the click, and anything but exactly one wall gives null, which
  // makes the click do nothing.
  return selected.size() == 1 && selected[0]->objectID == BID_Wall ? selected[0] : nullptr;
}

void UIBuildCardManager::OnSelectVolClick() {
  const auto editor = QELCamera::ActiveScene<CustomMapSceneManager>();
  if (const auto wall = editor ? SelectedWall(*editor) : nullptr) editor->SelectVolBuilding(wall);
}

void UIBuildCardManager::OnSelectVolSameLevelClick() {
  const auto editor = QELCamera::ActiveScene<CustomMapSceneManager>();
  if (const auto wall = editor ? SelectedWall(*editor) : nullptr) {
    editor->SelectSameLevelVolBuilding(wall);
  }
}

void UIBuildCardManager::OnRotateWallsClick() {
  if (const auto editor = QELCamera::ActiveScene<CustomMapSceneManager>())
    editor->RotateSelectedWalls();
}

void UIBuildCardManager::TakeBack(const std::vector<Ref<QELBuilding>>& buildings) {
  for (const Ref<QELBuilding>& building : buildings) {
    // The record goes back to its card first, because RemovedBuilding destroys the building from
    // which it is read. Callers have already checked that the editor is the active scene, which
    // the next line relies on.
    RecycleBuildData(building->BuildingData());
    QELCamera::ActiveScene<CustomMapSceneManager>()->RemovedBuilding(building);
  }
  gdCard->layout();
  OnSelectedBuildChanged();
}

void UIBuildCardManager::OnRemovedSelectedClick() {
  if (const auto editor = QELCamera::ActiveScene<CustomMapSceneManager>())
    TakeBack(editor->SelectedBuildings());
}

void UIBuildCardManager::OnClearBuildings() {
  if (const auto editor = QELCamera::ActiveScene<CustomMapSceneManager>())
    TakeBack(editor->GetBuildingList());
}

void UIBuildCardManager::RecycleBuildData(const std::shared_ptr<ObjectData>& record) {
  for (const Ref<UIBuildCard>& card : mUiBldCards) {
    BuildCardData& data = *card->CardData();
    // Kind, level and rune level must all agree, as a card stands for one such combination. The
    // first match takes the record; without a match nothing changes.
    if (data.type != record->objectID || data.level != record->level ||
        data.rune_level != record->rune_level()) {
      continue;
    }
    // Pointers are compared, so a record that is still on the card is not counted twice.
    if (std::ranges::count(data.data, record) == 0) data.data.push_back(record);
    return card->RefreshUI();
  }
}

void UIBuildCardManager::OnHomeClone() {
  askPlayer({this, &UIBuildCardManager::CloneHome}, LangMappingKeys::EWar_CloneHint(),
            LangMappingKeys::Btn_CloneHome(), LangMappingKeys::DC_YES());
}

void UIBuildCardManager::CloneHome(bool ret) {
  const auto editor = QELCamera::ActiveScene<CustomMapSceneManager>();
  if (!ret || !editor) return;
  // Everything placed goes back to the cards first, so the loop below finds those records there
  // and their cells are free again.
  OnClearBuildings();
  Dictionary<int, int> places;  // of the buildings at home, by their unique ids
  for (const auto& building : ownCity()->GetBuildingList()) {
    places[building->BuildingData()->uniqueID] = building->BuildingData()->leftTopPos;
  }
  for (const Ref<UIBuildCard>& card : mUiBldCards) {
    BuildCardData& data = *card->CardData();
    for (const std::shared_ptr<ObjectData>& record : data.data) {
      const int* const place = places.find(record->uniqueID);
      // Records are matched by unique id: if building 7 stands at 1203 at home, record 7 is placed
      // at 1203 here. A record without a counterpart at home is not placed.
      if (!place) continue;
      record->leftTopPos = *place;
      // This overload creates from the record and leaves the card's list alone, so the loop can go
      // on through it; the list is emptied only afterwards.
      editor->CreateSelectedCard(record);
    }
    if (data.type == BID_RallyPoint) continue;  // the heroes' posts are placed by hand
    data.data.clear();
    card->RefreshUI();
  }
  gdCard->layout();
  if (auto* const scroll = gdCard->node().parent()->get<ScrollPanel>()) scroll->reset();
}

bool UIBuildCardManager::OnLocalSaveClick() { return Layout()->SaveMapToServer(); }

void UIBuildCardManager::OnSaveAndApplyClick() { Layout()->SaveAndApplyToServer(); }

void UIBuildCardManager::OnApplyToBuildScene() {
  // Leave is passed as a callback, so the simulator decides when the screen may close.
  Layout()->ApplyCurrentMapToBuildScene({this, &UIBuildCardManager::Leave});
}

void UIBuildCardManager::OnGetEWarBattleMap() { Layout()->GetEWarMap(); }

void UIBuildCardManager::OnLaterCompleteClick() {
  askPlayer({this, &UIBuildCardManager::ExitWithWarning}, LangMappingKeys::EWar_SaveMapHint(),
            LangMappingKeys::SBM_WARNING(), LangMappingKeys::DC_OK(), LangMappingKeys::DC_NO());
}

// What the player wants to keep is kept before he leaves. A layout that never came is not saved: it
// would be empty.
void UIBuildCardManager::ExitWithWarning(bool ok) {
  // On this way out SetToExit is called here and again by onDestroy, so it has to bear a second
  // call.
  const Action exit{this, [this] {
                      Layout()->SetToExit();
                      Leave();
                    }};
  if (!ok || !Layout()->HasLayout()) return exit();
  // Leaving is handed to the save as its callback instead of being started here, so the screen
  // does not close ahead of it.
  Layout()->SaveMapToServer(exit);
}

void UIBuildCardManager::Leave() {
  const Ref<CloudFadeUI> clouds = CloudFadeUI::instance();
  // Set before the fade starts, so its end cannot be missed.
  clouds->animEndDelegate = {this, &UIBuildCardManager::OnExitWhenCloudEnd};
  clouds->FadeIn();
}

void UIBuildCardManager::OnExitWhenCloudEnd() {
  // The scene changes before the screen is destroyed, so onDestroy may no longer find the editor
  // active and has to check for it.
  QuvGameManager::instance()->CustomMapToBuild();
  node().destroy();
}

}  // namespace QuvUI
