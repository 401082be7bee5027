/*
 * Runs the map of wonders for the player named by mCurUid, which InHomeWonder compares with the
 * player's own GUID before a wonder may be dragged or changes are collected. SetupWonders creates
 * the wonders from the player's data, while AddBuildToDict files buildings in mDictOther, which
 * GetWonderMapData and SetChangedWonderData walk. SetSavedMapData takes another path: it queues
 * records that onFrame turns into objects a few at a time.
 */
#include "game/scenes/WonderSceneManager.h"

#include "api/base/GetWonderDataEvent.h"
#include "base/buildings/WonderBuilding.h"
#include "base/buildings/WonderFactory.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/objects/MessageRouter.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/WonderData.h"
#include "scripting/QelCsProxy.h"
#include "ui/hud/WonderUI.h"

using QuvLua::WonderBuilding;

DESCRIBE(WonderSceneManager, LowLimitSceneManager) {
  PARTS(MaxCreateFrames);
  FUNCTIONS(SetSavedMapData);
}

void WonderSceneManager::OnPress(Node* object, Vec3 /*point*/) { PressOne(object); }

void WonderSceneManager::OnRelease() { ReleaseOne(); }

bool WonderSceneManager::OnDrag(Node* object, Vec3 point) {
  return InHomeWonder() && DragOne(object, point);
}

void WonderSceneManager::Enter() {
  LowLimitSceneManager::Enter();
  QuvLua::QelCsProxy::Instance()->EnterCustomMode();
}

void WonderSceneManager::Exit() {
  LowLimitSceneManager::Exit();
  UnSelect();
  if (auto* hud = QuvUI::WonderUI::sInstance()) hud->HideReload();
}

void WonderSceneManager::AddBuildToDict(QELBuilding* building) {
  // A second building with the same uniqueID replaces the first.
  mDictOther[building->BuildingData()->uniqueID] = building;
}

void WonderSceneManager::AttachHomeStateMachine(QELObject* object) { AttachStateMachine(object); }

bool WonderSceneManager::InHomeWonder() const { return mCurUid == player().GUID; }

void WonderSceneManager::SetupWonders() {
  const auto& data = PlayerManager::instance()->WonderData;
  if (!data) return;
  for (const auto& record : data->map) QuvLua::WonderFactory::Instance()->CreateWonder(record);
}

std::vector<std::shared_ptr<WonderData>> WonderSceneManager::GetWonderMapData() {
  std::vector<std::shared_ptr<WonderData>> changed;
  if (!InHomeWonder()) return changed;
  for (const auto& [uid, object] : mDictOther) {
    const auto* wonder = dynamic_cast<WonderBuilding*>(object.get());
    if (wonder && wonder->Dirty()) changed.push_back(wonder->Data());
  }
  return changed;
}

void WonderSceneManager::SetChangedWonderData(const WonderData& record) {
  for (const auto& [uid, object] : mDictOther) {
    const auto* wonder = dynamic_cast<WonderBuilding*>(object.get());
    if (!wonder || wonder->Data()->uniqueID != record.uniqueID) continue;
    WonderData& data = *wonder->Data();
    const int place = data.leftTopPos;  // the server hears of it on the way out
    const MapRect ground = data.BuildRect;
    // Assigning through the base type copies only the BuildingData part, so mObserver stays and
    // its listeners still hear Notify. The wonder's own fields follow by hand, and a new one has
    // to be added here.
    static_cast<BuildingData&>(data) = record;
    data.leftTopPos = place;
    data.BuildRect = ground;
    data.wonder_id = record.wonder_id;
    data.exp = record.exp;
    data.percent = record.percent;
    data.Notify();
  }
}

void WonderSceneManager::SetSavedMapData(std::vector<std::shared_ptr<ObjectData>> records) {
  // The division rounds down: 50 records over 20 frames make 2 a frame and take 25 frames. One
  // limit of 1 prevents division by zero, the other keeps a short list from creating nothing per
  // frame.
  mPerFrameNum = std::max(static_cast<int>(records.size()) / std::max(MaxCreateFrames, 1), 1);
  mSavedBlds = std::move(records);
}

void WonderSceneManager::onFrame() {
  const std::size_t count = std::min(mSavedBlds.size(), static_cast<std::size_t>(mPerFrameNum));
  // The batch leaves the queue before anything is created, so a call to SetSavedMapData during
  // creation cannot upset the loop below.
  const std::vector batch(mSavedBlds.begin(), mSavedBlds.begin() + static_cast<long>(count));
  mSavedBlds.erase(mSavedBlds.begin(), mSavedBlds.begin() + static_cast<long>(count));
  for (const std::shared_ptr<ObjectData>& record : batch) {
    const Ref<QELObject> made = SceneManager::OnCreate(record);
    if (made) MessageRouter::instance()->SendMessage(MSG_RESERVED_Enter, made->uID, made->uID, 0);
  }
}
