// Pets that guard buildings, and the ids and templates of all pets.
#include "battle/units/UnitTemplates.h"
#include "battle_session/replay/RecordEvent.h"
#include "battle_session/replay/ReplayManager.h"
#include "battle_session/scenes/BattleSceneManager.h"
#include "config/pets/PetConf.h"
#include "config/pets/PetConfManager.h"
#include "engine/object/Node.h"
#include "engine/store/Bundle.h"
#include "game/QELUtility.h"
#include "game/buildings/QELBuilding.h"
#include "game/objects/MessageRouter.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "pets/collection/PetItem.h"
#include "pets/collection/PetManager.h"
#include "pets/collection/PlayerPetData.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/PetUidGenerator.h"
#include "pets/fighting/UIQelPet.h"
#include "pets/towers_and_posts/GuardPlace.h"
#include "scripting/AssetbundleManager.h"

// Looks the pet up with the flag false and then true, and gives none when neither table has the
// id. With a row found, a bundle that does not load or lacks the node for this level is no
// failure: the template of the unit stands in, so callers may get a node that does not depend on
// the level.
Ref<Node> SceneManager::GetPetPrefab(int objectID, int level) {
  auto* pets = Conf::PetConfManager::Instance();
  auto row = pets->GetConf(objectID, false);
  if (!row) row = pets->GetConf(objectID, true);
  if (!row) return nullptr;
  const Ref<Bundle> bundle =
      ZVTools::AssetbundleManager::Instance()->LoadAssetBundleImmediate(row->asset_name);
  const Ref<Node> drawn = bundle ? bundle->load<Node>(row->ModeName(level)) : nullptr;
  return drawn ? drawn : UnitTemplates::of(QELObjectID(objectID));
}

int SceneManager::GetBattlePetUid(bool friendly, int objectID, bool follow) {
  return QelPet::PetUidGenerator::Instance()->GetPetUid(friendly, objectID, follow);
}

// Building and pet are looked up by id for each post. A post whose building is gone, or is no
// building, passes null on, and the call below then makes nothing for it while the loop goes on
// with the next.
void SceneManager::CreateDefensePets(bool isPlayer) {
  const auto pets = QelPet::PetManager::Instance()->GetRuntimePetData(isPlayer);
  if (!pets || !pets->pet_defense_list) return;
  for (const auto& post : *pets->pet_defense_list) {
    const Ref<QELObject> building = GetObjectFromID(post->build_id, false);
    OnCreateDefensePet(dynamic_cast<QELBuilding*>(building.get()), pets->GetPetItem(post->pet_id),
                       isPlayer);
  }
}

Ref<QELObject> SceneManager::OnCreateDefensePet(QELBuilding* building,
                                                const QelPet::DefensePet& post, bool isPlayer) {
  // The post brings its own pet id and is not searched for in the list; the list must merely exist
  // and hold something.
  const auto pets = QelPet::PetManager::Instance()->GetRuntimePetData(isPlayer);
  if (!pets || !pets->pet_defense_list || pets->pet_defense_list->empty()) return nullptr;
  return OnCreateDefensePet(building, pets->GetPetItem(post.pet_id), isPlayer);
}

Ref<QELObject> SceneManager::OnCreateDefensePet(QELBuilding* building,
                                                const std::shared_ptr<QelPet::PetItem>& pet,
                                                bool isPlayer) {
  if (!building || !pet) return nullptr;
  const auto record = QelPet::PetManager::Instance()->NewDefensePet(pet, isPlayer);
  if (!record) return nullptr;

  // The cell is written into the record before the scene gets it, as the record is all that
  // OnCreate receives about the new pet.
  record->leftTopPos = QELUtility::TwoDimenToOneDimen(QelPet::GuardCell(*building), OT_Avatar);

  // The pet is made and registered by the active scene, which need not be the manager this is
  // called on.
  const Ref<SceneManager> scene = QELCamera::ActiveScene();
  const Ref<QELObject> object = scene->OnCreate(record);
  if (!object) return nullptr;
  // Enter goes out before the model is tied to the record and before the battle setup below, so
  // whatever handles it at once cannot count on either.
  MessageRouter::instance()->SendMessage(MSG_RESERVED_Enter, object->uID, object->uID, 0);
  auto* unit = dynamic_cast<QelPet::UIQelPet*>(object.get());
  record->SetBattleModel(unit);
  // This setup is skipped in other scenes, where the pet just stands at its cell. In battle the
  // pet patrols around the building's own position, not around the cell it was put on.
  if (auto* battle = dynamic_cast<HighLimitSceneManger*>(scene.get())) {
    unit->SetPatrolCenter(building->node().position());
    unit->SetNormalPvpProperties();
    record->autoSkill = true;
    record->EnterBattleState();
    battle->AddFollowPet(record);
  }
  return object;
}

// Writes one event for each unit in mDictEnemyArmy, pairing its objectID with the uid it has now,
// and hands it to the replay. Outside a BattleSceneManager nothing is recorded. The units must
// already be registered, or their uids are missing from the recording.
void SceneManager::RecordHeroUids() {
  if (!dynamic_cast<BattleSceneManager*>(this)) return;
  for (const auto& [uid, unit] : mDictEnemyArmy) {
    if (!unit) continue;
    const auto event = std::make_shared<RenameHeroEvent>();
    event->recvier = unit->objectID;
    event->newUid = unit->uID;
    ReplayManager::instance()->SetRecordEvent(event);
  }
}
