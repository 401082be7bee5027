/*
 * Opens stored maps in the home-base scene and saves what was edited there. Choosing in the list
 * sets only mSelectedMapId; opening checks that map, makes it mLoadedMapId and loads it, and
 * saving goes by mLoadedMapId. A save applies the panel's fields first and writes locally; for the
 * default level it then asks whether to upload as well.
 */
#include "devtools/level_editor/EditMode.h"

#include "base/scene/BuildSceneManager.h"
#include "boot/start/ServerConfig.h"
#include "devtools/level_editor/DebugSoldierMain.h"
#include "devtools/level_editor/PanelEdit.h"
#include "devtools/level_editor/UploadMapDataEvent.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/TextInput.h"
#include "game/AtHand.h"
#include "game/layouts/LevelSaveData.h"
#include "game/layouts/QELDataManager.h"
#include "game/objects/QELObjectID.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "net/requests/AskBackend.h"
#include "net/requests/AssetsHelper.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGlobal.h"

DESCRIBE(EditMode, Component) {
  PARTS(m_MapList, SaveObject, SaveServerObject, version, panelEdit, soldierMain);
  HANDLERS(OnMapSelectionChange, OnMessageOpenClick, OnSaveClick, OnSaveServerClick,
           OnSaveServerConfirmClick, CreateMainBase, CreateWall, CreateHut, CreateCampsite,
           CreateMine);
}

static constexpr const char* defaultLevel = "Server";  // with which players of the server begin

void EditMode::onWake() {
  version->text(AssetsHelper::Instance()->SvConfig()->platformCf.bundleVersion);
}

void EditMode::onStart() {
  if (SnsGlobal::instance()->isEditMode) {
    mLoadedMapId.clear();
    mSelectedMapId.clear();
    ShowSaveButton(true);
  }
  m_MapList->items.clear();
  for (const auto& map : LevelSaveData::Instance()->m_Maps) m_MapList->items.push_back(map->m_Id);
  if (m_MapList->items.empty()) return;
  m_MapList->index(0);
  // Taken over here so that a map can be opened before the user has touched the list.
  mSelectedMapId = m_MapList->selection();
}

void EditMode::onEnable() {
  // Without a scene that holds the map, the id must go too, or OnMessageOpenClick would take the
  // same map for already open and do nothing.
  if (!mOpenIn) mLoadedMapId.clear();
}

void EditMode::ShowSaveButton(bool server) {
  SaveObject->active(!server);
  SaveServerObject->active(server);
}

void EditMode::OnMapSelectionChange(const std::string& item) { mSelectedMapId = item; }

// A trial run that decodes the layout and converts each entry, dropping the results, so that a bad
// map is found while the present one still stands. Entries that are not JSON objects are passed
// over.
static bool isWhole(const std::string& id) {
  return guarded("reading the map", [&] {
    const JsonValue layout = ZVSnsProxy::jsonDecode(LevelSaveData::Instance()->FindMap(id)->m_Data);
    const JsonList* const entries = layout.map() ? layout.map()->get("map").list() : nullptr;
    if (!entries) throw std::runtime_error(id + " has no buildings");
    for (const JsonValue& entry : *entries) {
      if (entry.map()) QELDataManager::JsonToData(*entry.map());
    }
  });
}

void EditMode::OnMessageOpenClick() {
  if (mLoadedMapId == mSelectedMapId) return;
  if (!isWhole(mSelectedMapId)) {
    tellPlayer("This map is damaged.");
    return;
  }
  // Set only after the check, so a damaged map leaves the scene and the loaded id as they were.
  mLoadedMapId = mSelectedMapId;
  mOpenIn = QELCamera::instance()->buildSceneManager();
  mOpenIn->ClearInEditMode();
  QELDataManager::instance()->LoadLevelMap(mLoadedMapId);
  // Follows the load because it shows and hands out the player's resources as they are at this
  // moment.
  panelEdit->SetMapInfo();
  ShowSaveButton(mLoadedMapId == defaultLevel);
  soldierMain->Clear();
}

void EditMode::OnSaveClick() {
  // Brings in values that were typed but not yet applied, before the layout is written.
  panelEdit->OnClickApply();
  if (!QELDataManager::instance()->SaveLevelLocal(mLoadedMapId)) return;
  if (mLoadedMapId == defaultLevel) {
    askPlayer({this, &EditMode::OnSaveServerConfirmClick},
              "Do you want to change the default level !!!");
  } else {
    tellPlayer("Save Complete!");
  }
}

void EditMode::OnSaveServerClick() { OnSaveClick(); }

void EditMode::OnSaveServerConfirmClick(int ret) {
  // The answer comes later than the question, and another map may have been opened meanwhile, so
  // the id is checked again.
  if (ret == 0 || mLoadedMapId != defaultLevel) return;
  askInBackground(requestWith<UploadMapDataEvent>());
}

void EditMode::CreateBuilding(QELObjectID objectID) {
  QELCamera::ActiveScene()->OnCreate(objectID, QELCamera::instance()->GetCenter());
}

void EditMode::CreateMainBase() { CreateBuilding(BID_TownCenter); }

void EditMode::CreateWall() { CreateBuilding(BID_Wall); }

void EditMode::CreateHut() { CreateBuilding(BID_Hut); }

void EditMode::CreateCampsite() { CreateBuilding(BID_MilitaryCamp); }

void EditMode::CreateMine() { CreateBuilding(BID_GoldMine); }
