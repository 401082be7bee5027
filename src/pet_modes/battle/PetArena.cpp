/*
 * Sets up and winds down the ground of a pet battle. askPlaces fetches a stage, and placesOf turns
 * its markers into cells, with usualCell as the fallback. open prepares the camera, HUD and
 * background, and leave brings the normal map back. place puts a side's pets on the scene through
 * create and strengthen, and replace later sends a waiting pet in for a fallen one. stopAll halts
 * the units that are still alive, and cheer lets the player's surviving pets celebrate.
 */
#include "pet_modes/battle/PetArena.h"

#include "battle/units/AttackComponent.h"
#include "config/modes/ChallengeMapData.h"
#include "config/pets/PetUsedCfxConf.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "game/QELUtility.h"
#include "game/buildings/QELBuilding.h"
#include "game/layouts/QELDataManager.h"
#include "game/map/BuildingAreaManager.h"
#include "game/objects/MessageRouter.h"
#include "game/scenes/DynamicTextureHelper.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "net/requests/AskBackend.h"
#include "pet_modes/battle_screens/UIPetBattleManager.h"
#include "pets/collection/PetManager.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIQelPet.h"
#include "pets/requests/PetGetSingleChallengeDataEvent.h"
#include "pets/towers_and_posts/PetRallyData.h"
#include "scripting/LuaBugDefine.h"
#include "ui/dialogs/CloudFadeUI.h"
#include "ui/windows/QuvUIUtility.h"

namespace QelPet {

// The player's side stands on the left of the screen, the other one on the right.
static int usualCell(int order, bool friendly) {
  // Offsets from the side's centre, which is {57, 75} for the player and {75, 57} for the other
  // side. A friendly pet of order 1 stands at {51, 69}; order 7 is clamped to 2 and gives {63,
  // 81}.
  static constexpr std::array<MapPos, 3> row = {{{0, 0}, {-6, -6}, {6, 6}}};
  constexpr int middle = 66, away = 9;
  const MapPos centre =
      friendly ? MapPos{middle - away, middle + away} : MapPos{middle + away, middle - away};
  return QELUtility::TwoDimenToOneDimen(centre + row[num::clamp(order, 0, 2)], OT_Avatar);
}

// The order is an index into the sorted places, not compared with the order stored in them. It is
// clamped, so with three places order 5 gets the last one, and pets can end up on the same cell. A
// side without places uses usualCell.
int PetDungeonScenemanager_EmbattleConf::GetBatlePositon(int order, bool bfriend) const {
  const auto& places = bfriend ? mBattlePoses : mBossBattlePoses;
  if (places.empty()) return usualCell(order, bfriend);
  return places[num::clamp(order, 0, static_cast<int>(places.size()) - 1)]->lefttop;
}

namespace PetArena {

static Places placesOf(const Conf::ChallengeMapData& stage) {
  const JsonMap* const map = stage.map.map();
  const JsonValue records = map ? map->get("map") : JsonValue();
  // Without a list of records the result is null. A list without usable markers still gives an
  // object, with both sides empty, and GetBatlePositon handles that case.
  if (!records.list()) return nullptr;
  auto places = std::make_shared<PetDungeonScenemanager_EmbattleConf>();
  for (const JsonValue& record : *records.list()) {
    const auto marker = record.map() ? std::dynamic_pointer_cast<PetRallyData>(
                                           QELDataManager::HashtableToData(*record.map()))
                                     : nullptr;
    // Records that are not pet rally markers are skipped.
    if (!marker) continue;
    const auto place = std::make_shared<PetDungeonScenemanager_PosRef>();
    place->order = marker->order;
    // Markers lie on the building grid while pets stand on the avatar grid, so the position is
    // converted through world coordinates.
    place->lefttop = QELUtility::WorldPosToOneDimen(
        QELUtility::OneDimenToWorldPos(marker->leftTopPos, OT_Building), OT_Avatar);
    (marker->boss < 1 ? places->mBattlePoses : places->mBossBattlePoses).push_back(place);
  }
  for (auto* const side : {&places->mBattlePoses, &places->mBossBattlePoses}) {
    // Sorting makes the list index follow the markers' order: orders 2, 5 and 9 become indexes 0,
    // 1 and 2. Markers of equal order keep their sequence from the map.
    std::ranges::stable_sort(*side, {}, [](const auto& place) { return place->order; });
  }
  return places;
}

// An error code or a missing stage still reaches done, as null places, which cellOf accepts. The
// delegate is captured by value because the answer can come after this function has returned.
void askPlaces(const std::string& challengeId, const Delegate<void(const Places&)>& done) {
  const auto request = std::make_shared<PetSingleMapEvents>();
  request->SetData(challengeId);
  askInBackground(Owner::always(), request, [done](const auto& answered) {
    const auto stage = answered->CodeErr() == 0 ? answered->Data() : nullptr;
    done(stage && stage->code == 0 ? placesOf(*stage) : nullptr);
  });
}

int cellOf(const Places& places, const PetData& pet, bool friendly) {
  return places ? places->GetBatlePositon(pet.Order(), friendly) : usualCell(pet.Order(), friendly);
}

void behindClouds(const Action& action) {
  const Ref<CloudFadeUI> clouds = CloudFadeUI::instance();
  // If the clouds are already in, the action runs at once; otherwise it waits for the fade to call
  // it.
  if (clouds->IsFadeIn()) return action();
  clouds->FadeInWithArgs({action.owner(), [action](const Value&) { action(); }}, {});
}

void open(HighLimitSceneManger& scene, float zoom, Ref<Node>& ground, const std::string& name) {
  for (const auto& building : scene.GetBuildingList()) building->node().active(false);
  if (const auto hud = UIPetBattleManager::Instance()) {
    hud->node().active(true);
    hud->SetBackAndArmyList(false);
    hud->PlayBossHint();
  }
  const Ref<QELCamera> camera = QELCamera::instance();
  // Dragging and zooming stay off until leave turns them on again.
  camera->useDrag = camera->useZoom = false;
  camera->Reset(zoom);
  camera->MoveToBuilding({QELUtility::HalfMapWidth, QELUtility::HalfMapHeight});
  const Ref<QuvGameManager> game = QuvGameManager::instance();
  game->SetPetBossMap();
  // An existing ground is kept, so a repeated call doesn't stack a second background.
  if (ground || !game->DynamicMap()) return;
  // Only a bare name is used. An empty one, or one with a slash, backslash or dot such as "a/b",
  // falls back to UIPetBossBg.
  const bool plain = !name.empty() && name.find_first_of("/\\.") == std::string::npos;
  ground = QuvUIUtility::NewUI(nullptr, &game->DynamicMap()->node(), "pets/atlasuis",
                               plain ? name : "UIPetBossBg");
}

void leave(Ref<Node>& ground) {
  const Ref<QELCamera> camera = QELCamera::instance();
  camera->useDrag = camera->useZoom = true;
  if (ground) ground->destroy();
  // Cleared through the caller's reference, so that the next open builds a new ground.
  ground = nullptr;
  QuvGameManager::instance()->SetNormalMap();
  PetManager::Instance()->ClearLegacyItems();
  camera->SetPetEffectCamera(false);
  BuildingAreaManager::instance()->Clear();
}

Ref<UIQelPet> create(SceneManager& scene, const std::shared_ptr<PetData>& pet, bool friendly,
                     int cell) {
  // Cell, side and mode are written first because OnCreate receives this same pet.
  pet->leftTopPos = cell;
  pet->friend_ = friendly;
  pet->btMode = PetData::BattleMode::Battle;
  // The cast gives null if the scene creates something other than a UIQelPet, so callers must
  // check the result, as place does.
  const Ref<UIQelPet> unit = dynamic_cast<UIQelPet*>(scene.OnCreate(pet).get());
  pet->SetPerfectSkillTime();
  pet->SetBattleModel(unit);
  return unit;
}

void strengthen(UIQelPet& unit) {
  unit.SetBossScale();
  unit.RecoveryHpAndAtk(0);
  unit.constraints.Online = true;
}

void place(HighLimitSceneManger& scene, const Pets& pets, bool friendly, const Places& places,
           bool anew) {
  // With anew the field is treated as empty and each pet gets a new unit. Otherwise a unit with
  // the same objectID is reused and moved to its cell.
  const auto present = anew ? std::vector<Ref<UIQelPet>>() : scene.GetBattlePets(friendly);
  for (const auto& pet : pets) {
    const int cell = cellOf(places, *pet, friendly);
    const auto found = std::ranges::find_if(
        present, [&](const auto& unit) { return unit->objectID == pet->objectID; });
    Ref<UIQelPet> unit;
    if (found == present.end()) {
      unit = create(scene, pet, friendly, cell);
    } else {
      unit = *found;
      unit->node().position(QELUtility::OneDimenToWorldPos(cell, OT_Avatar));
    }
    // Pets with a mode up to Sub2 fight at once; those beyond it start on standby. This comes
    // after create, which sets Battle for whichever pet it gets.
    const bool waits = pet->eMode > PetItem_EmbattleMode::Sub2;
    pet->btMode = waits ? PetData::BattleMode::Standby : PetData::BattleMode::Battle;
    if (waits) pet->IsStandby(true);
    if (!unit) continue;
    strengthen(*unit);
    if (!waits) continue;
    if (QuvLua::LuaBugDefine::FixedStandbyPetBug > 0) unit->target(nullptr);
    // A waiting pet stays hidden until replace activates it.
    unit->node().active(false);
  }
  // The whole list is added, waiting pets included: with three fighting and two waiting, a count
  // of 0 becomes 5.
  if (friendly) scene.aliveArmyCount(scene.aliveArmyCount() + static_cast<int>(pets.size()));
}

void refreshTargets(SceneManager& scene) {
  for (const auto* const side : {&scene.AttackDict(), &scene.DefenseDict()}) {
    for (const auto& [uid, unit] : *side) {
      // Heroes keep their current behaviour. Pets update their AI, and other living units go back
      // to the global state and are sent its enter message.
      if (!unit || isHero(unit->objectID)) continue;
      if (auto* const pet = dynamic_cast<UIQelPet*>(unit.get())) {
        pet->UpdateAI();
      } else if (unit->IsAlive()) {
        unit->State(STATE_Gobal);
        MessageRouter::instance()->SendMessage(MSG_RESERVED_Enter, unit->uID, unit->uID, 0);
      }
    }
  }
}

// Returns the pet sent in, or null if the dead unit is no pet, is a dummy, or has no suitable pet
// waiting on its side.
Ref<UIQelPet> replace(HighLimitSceneManger& scene, const Army* dead, const Places& places,
                      bool walkingOnesToo) {
  const auto* const fallen = dynamic_cast<const UIQelPet*>(dead);
  if (!fallen || fallen->Data()->IsDummy()) return nullptr;
  for (const auto& unit : scene.GetBattlePets(fallen->friend_())) {
    const auto& pet = unit->Data();
    if (isGone(*pet) || pet->btMode != PetData::BattleMode::Standby) continue;
    // A waiting pet that is already seeking is passed over unless the caller allows walking ones.
    if (!walkingOnesToo && unit->State() == STATE_Seek) continue;
    // The newcomer takes over the fallen pet's mode. Switching it to Battle also keeps the next
    // call from picking it again.
    pet->eMode = fallen->Data()->eMode;
    pet->btMode = PetData::BattleMode::Battle;
    if (const auto hud = UIPetBattleManager::Instance()) hud->SetPetSkillCard(pet);
    unit->node().active(true);
    const int cell = cellOf(places, *pet, unit->friend_());
    unit->MoveToPosition(QELUtility::OneDimenToWorldPos(cell, OT_Avatar));
    return unit;
  }
  return nullptr;
}

// Zero and negative values both show as "0".
std::string clock(int left) { return left > 0 ? QELUtility::ConvertToString(left) : "0"; }

bool isGone(const PetData& pet) {
  return pet.state == STATE_Destroy || pet.state == STATE_ReplayDestroy;
}

// An empty list counts as all gone, since all_of is true for it. With orDecoys, dummies that are
// still standing don't keep a side alive.
bool allGone(const Pets& pets, bool orDecoys) {
  return std::ranges::all_of(
      pets, [&](const auto& pet) { return isGone(*pet) || (orDecoys && pet->IsDummy()); });
}

// The scene is taken by value so that the coroutine holds its own Ref across the waits.
Routine stopAll(Ref<SceneManager> scene) {
  co_await nextStep();
  co_await endOfFrame();
  for (const auto* const dict : {&scene->GetDictFromType(BID_ArcherTower, true),
                                 &scene->AttackDict(), &scene->DefenseDict()}) {
    for (const auto& [uid, unit] : *dict) {
      // Units in the upgrade state are left as they are, as are dead ones.
      if (!unit || !unit->IsAlive() || unit->State() == STATE_Upgrade) continue;
      // The attack is stopped before the unit turns idle.
      if (const auto attack = unit->attackComponent()) attack->Stop();
      unit->State(STATE_Idle);
      MessageRouter::instance()->SendSetStateMessage(STATE_Idle, unit->uID, unit->uID, 0);
      if (auto* const pet = dynamic_cast<UIQelPet*>(unit.get())) pet->Data()->ClearAllBattleBuffs();
    }
  }
}

void cheer(HighLimitSceneManger& scene) {
  // With fewer than three stars nobody cheers.
  if (scene.star() < 3) return;
  for (const auto& unit : scene.GetBattlePets(true)) {
    if (!isGone(*unit->Data())) unit->PlayUsedSound(Conf::UsedApplySk::Victory);
  }
}

}  // namespace PetArena

}  // namespace QelPet
