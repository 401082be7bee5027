/*
 * Keeps one tombstone on the scene for each recorded death and has them collected through a single
 * request. SetScene leads to CreateTombstones, which replaces the old ones and starts a timer that
 * ends in CollectTombstones. The tombstones stay until the server has agreed; only then are the
 * player's resources updated and the list cleared. The list and the pending request are the shared
 * state that keeps a second collection from starting.
 */
#include "base/nature/BuildTombstoneDecorator.h"

#include "base/nature/PickTombstoneEvent.h"
#include "base/nature/QelTombstone.h"
#include "base/nature/TombstoneData.h"
#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "base/scene/ZVGlobalDataManager.h"
#include "config/core/GameplayConfManager.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/map/MapManager.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/player/ServerResData.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGlobal.h"
#include "ui/windows/QuvUIBase.h"

namespace QuvData {

DESCRIBE(BuildTombstoneDecorator) {}

void BuildTombstoneDecorator::SetScene(BuildSceneManager* scene) {
  bldScene = scene;
  CreateTombstones();
}

// Where the attacker fell, or beside the building that stands there now.
static Vec3 placeOf(const RecordDeadData& record) {
  const Vec3 fell = QELUtility::OneDimenToWorldPos(record.position, OT_Avatar);
  // The record counts in cells for units, but buildings are looked up by cells for buildings, so
  // the position goes through world coordinates.
  const MapPos cell = QELUtility::WorldPosToMapPos(fell, OT_Building);
  const Ref<QELBuilding> building =
      MapManager::CheckMapBorder(cell) ? MapManager::instance()->GetBuilding(cell) : nullptr;
  if (!building) return fell;
  return QELUtility::MapPosToWorldPos(building->GetTempPatrolPosition(), OT_Avatar);
}

void BuildTombstoneDecorator::CreateTombstones() {
  for (const Ref<QuvUI::QelTombstone>& old : mUiTombstones) {
    if (old) old->node().destroy();
  }
  mUiTombstones.clear();
  const auto& data = ZVGlobalDataManager::Instance()->TsData();
  // The null check below covers four cases: no data, no deaths, no template, or one of another
  // type. The old tombstones are gone by then in any case.
  const auto* original = dynamic_cast<const QuvUI::QelTombstone*>(
      data && !data->dead_army.empty() ? bldScene->GetCustomPrefab(NID_Tombstone).get() : nullptr);
  if (!original) return;
  for (const auto& record : data->dead_army) {
    auto* tombstone = Node::instantiate(original, bldScene->root);
    tombstone->node().position(placeOf(*record));
    tombstone->SetData(*record);
    mUiTombstones.push_back(tombstone);
    // The list already holds this tombstone, so the ids run -1, -2, -3 and none is 0.
    tombstone->uID = -static_cast<int>(mUiTombstones.size());  // the scene does not know them
  }
  SnsGlobal::instance()->run(LaterCollectTombstones());
}

Routine BuildTombstoneDecorator::LaterCollectTombstones() {
  const int delay = Conf::GameplayConfManager::Instance()->GetConfField("AutoCollectTombstoneTime");
  // A setting of 0 or less still waits one second.
  co_await seconds(static_cast<float>(std::max(1, delay)));
  CollectTombstones();
}

void BuildTombstoneDecorator::CollectTombstones() {
  // The timer may fire while a request is already on its way; a second one must not be sent for
  // the same tombstones.
  if (mUiTombstones.empty() || isAwaited(mPicking)) return;
  const auto evt = std::make_shared<PickTombstoneEvent>();
  mPicking = evt;
  askInBackground(this, evt, [this](const auto& answered) {
    // Without data in the answer the tombstones stay, and a later call can ask again.
    if (const auto reply = answered->Data()) OnPickTombstoneReceived(*reply);
  });
}

// What the player is placing or moving when the answer comes stays in his hand, and windows go on
// to work for the building that he has opened them for.
static bool isInUse(const Ref<Node>& selected) {
  const auto* const building = selected ? selected->get<QELBuilding>() : nullptr;
  return building &&
         (building->operateState() == QELBuilding::OperateState::Moved || QuvUIBase::IsAnyOpen());
}

void BuildTombstoneDecorator::OnPickTombstoneReceived(const ServerTombstoneData& reply) {
  if (reply.code != 0) {
    if (!reply.msg.empty()) reply.ShowMessage();
    return;
  }
  if (reply.res) player().SyncCheckServerData(*reply.res);
  // With nothing selected, or something that is no building, isInUse is false and UnSelect runs as
  // well.
  if (bldScene && !isInUse(bldScene->Selected())) bldScene->UnSelect();
  ClearTombstones();
}

void BuildTombstoneDecorator::ClearTombstones() {
  // The member is emptied before the loop, so a call to CollectTombstones from in here would find
  // nothing to collect.
  for (const Ref<QuvUI::QelTombstone>& tombstone : std::exchange(mUiTombstones, {})) {
    if (!tombstone) continue;
    if (tombstone->node().activeInScene()) tombstone->ShowCollectCfx();  // else he is in a battle
    tombstone->node().destroy();
  }
}

}  // namespace QuvData
