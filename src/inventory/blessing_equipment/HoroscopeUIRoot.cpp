/*
 * Opens and closes the equip window and handles its buttons. init lists the targets, then shows
 * the bag from the store or asks the backend for it first, and asks for the quality limit in both
 * cases. A release of a dragged blessing is judged in onStep, a little later than it happens. The
 * scene cameras are kept in a list shared with BlessingUI, which OnCloseClick hands back and
 * empties. Close takes down the views and pop-ups and forgets the current target.
 */
#include "inventory/blessing_equipment/HoroscopeUIRoot.h"

#include "config/buildings/BuildingConf.h"
#include "config/core/GameSettingsConfManager.h"
#include "engine/camera/Camera.h"
#include "engine/object/Node.h"
#include "game/buildings/QELBuilding.h"
#include "inventory/blessing_equipment/HoroscopeItem.h"
#include "inventory/blessing_equipment/HoroscopeSelect.h"
#include "inventory/blessing_equipment/HoroscopeSpace.h"
#include "inventory/blessings/BlessingItemData.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "inventory/blessings/BlessingUI.h"
#include "inventory/blessings/EquipInfo.h"
#include "inventory/blessings/PopBlessComposeTip.h"
#include "inventory/blessings/PopBlessItemInfo.h"
#include "ui/dialogs/UIPopupDesc.h"
#include "ui/events/HoroscopeItemEvent.h"
#include "ui/windows/NewUIManager.h"
#include "ui/windows/QuvUIUtility.h"

DESCRIBE_ENUM(HoroscopeUIRoot_ModelType) { MEMBERS(None, Hero, Army, Building); }

DESCRIBE(HoroscopeUIRoot::ArmyIgnoreConf) { FIELDS(blessing_ignore_army_types); }

// The ids are split from the text on the first call and kept, so a later change of the text has no
// effect.
const std::vector<QELObjectID>& HoroscopeUIRoot_ArmyIgnoreConf::BarrackIds() {
  if (!barrackIds) {
    barrackIds = std::make_shared<std::vector<QELObjectID>>(
        Conf::BuildingConf::SplitIds(blessing_ignore_army_types));
  }
  return *barrackIds;
}

DESCRIBE(HoroscopeUIRoot, NewBaseUI) {
  PARTS(HoroscopePrefab, SpacePrefab, SelectPrefab, ArmyPrefab, SettingPrefab, ComposeTipPrefab,
        Space_1, Space_2, info_1, PopHoroscopeInfo, SpacePanel, SpaceGird, SelectPanel, ViewPanel,
        PopPanel, EditPanel, ScreenMask);
  PART(Btn_Desc, "Panel/ATopRight/Btn_Desc");
  HANDLERS(OnCloseClick, OnClickSelectHandler, OnClickCompound, OnClickSetting, OnClickGoBless,
           OnBlessLimitDescClick);
}

void HoroscopeUIRoot::init(ModelType type) {
  // The cameras are fetched only while the shared list is empty, so an existing list is not
  // overwritten before OnCloseClick can hand it back.
  if (BlessingUI::sSceneCameras().empty()) {
    BlessingUI::sSceneCameras() = QuvUIUtility::SetSceneCameras();
  }
  PopHoroscopeInfo->node().active(false);
  currModelType = type;
  // Holds until askForQuality gets its answer, and stays if that is refused.
  limitQuality = 1;
  isReleaseDelay = false;
  EditPanel->active(false);
  listTargets();
  const BlessingItemManager& store = *BlessingItemManager::Instance();
  // A loaded bag is shown at once. Otherwise the answer to askForBag sets the size, selects a
  // target and shows the bag.
  if (store.IsLoadBag()) {
    maxSize = store.MaxBag();
    select(0);
    showBag();
  } else {
    askForBag();
  }
  askForQuality();
  InitBlessLimitView();
}

void HoroscopeUIRoot::init(ModelType type, QELBuilding* building) {
  // Set before the common init, which already lists and selects the targets.
  currBuilding = building;
  init(type);
}

void HoroscopeUIRoot::init(ModelType type, int armyId) {
  currArmyID = armyId;
  init(type);
}

void HoroscopeUIRoot::Close() {
  NewBaseUI::Close();
  // An empty slot gives null, which removeView ignores.
  for (BlessEquipmentSpace* const slot : slots()) removeView(slot->GetEquipmentItem().get());
  clearSybom(listSelects);
  clearSybom(listItems);
  clearSybom(listSpaces);
  if (const auto tip = std::exchange(popBlessComposeTip, {})) {
    tip->RemoveEventListeners();
    tip->Clear();
  }
  if (const Ref<Node> model = std::exchange(modelTrans, {})) model->destroy();
  currBuilding = nullptr;
  needMoveItem = nullptr;
  PopSetting = nullptr;
}

// Waits until ReleaseFrame steps have passed. Counting from 0, the first step makes 1 and returns,
// the second makes 2 and judges the drop. The flag is cleared first, so each release is judged
// once.
void HoroscopeUIRoot::onStep() {
  if (!isReleaseDelay || ++currReleaseFrame < ReleaseFrame) return;
  isReleaseDelay = false;
  judgeDrop();
}

void HoroscopeUIRoot::OnCloseClick() {
  QuvUIUtility::ResetSceneCameras(std::exchange(BlessingUI::sSceneCameras(), {}), true);
  // createViews may still be adding views, so it has to end before Close clears the lists.
  stopRoutines();
  Close();
  NewUIManager::Instance()->ClearUI();
}

void HoroscopeUIRoot::OnClickSelectHandler(const std::shared_ptr<NewBaseEvent>& evt) {
  // The position of the clicked entry in the list is the number that select expects. A target that
  // is not in the list is ignored.
  const auto entry = std::ranges::find(listSelects, evt->target.get(), [](const auto& one) {
    return static_cast<NewEventDispatcher*>(one.get());
  });
  if (entry != listSelects.end()) select(static_cast<int>(entry - listSelects.begin()));
}

// The shared camera list is left filled here, unlike in OnCloseClick.
void HoroscopeUIRoot::OnClickGoBless() {
  stopRoutines();
  const Ref<NewBaseUI> opened =
      NewUIManager::Instance()->CreateNewUI(NewUIManager::NewUIType::TypeBlessing);
  if (auto* const window = dynamic_cast<BlessingUI*>(opened.get())) window->init();
}

void HoroscopeUIRoot::InitBlessLimitView() {
  if (!Btn_Desc) Btn_Desc = node().find("Panel/ATopRight/Btn_Desc");
  if (Btn_Desc) {
    Btn_Desc->active(
        Conf::GameSettingsConfManager::Instance()->HasRuntimeConf("has_blessing_limit"));
  }
}

void HoroscopeUIRoot::OnBlessLimitDescClick() {
  ViewPanel->active(false);
  const Ref<Node> text = QuvUI::UIPopupDesc::OpenResUI(
      &node(), "BlessingUI/PopupBlessLimitDesc", {this, &HoroscopeUIRoot::OnBlessLimitCloseClick});
  // If the pop-up cannot be opened, nobody could close it, so the hidden view is brought back
  // right away.
  if (!text) return OnBlessLimitCloseClick();
  text->localPosition({0, 0, -30});
  text->active(true);
}

void HoroscopeUIRoot::OnBlessLimitCloseClick() { ViewPanel->active(true); }

void HoroscopeUIRoot::ForceDelectBlessing(const std::shared_ptr<BlessingItemData>& data) {
  for (const Ref<HoroscopeItem>& view : listItems) {
    // The return is needed: removeView erases from the list this loop is walking through.
    if (view->Data()->item_guid == data->item_guid) return removeView(view.get());
  }
  for (BlessEquipmentSpace* const slot : slots()) {
    const Ref<HoroscopeItem> view = slot->GetEquipmentItem();
    if (!view || view->Data()->item_guid != data->item_guid) continue;
    removeView(view.get());
    // The infos are refreshed only when a slot lost its blessing, not for one from the bag.
    return showInfos();
  }
}
