/*
 * Describes the scene manager for pet dungeons together with its phases and the small records
 * nested in it for positions, timing, camera and pet limits. The methods share no state here, as
 * their bodies consist of NOT_BUILT() alone.
 */
#include "pet_modes/PetDungeonScenemanager.h"

namespace QelPet {

// The phases get their names here, from None to Done; SceneCinematics stands between Normal and
// Boss.
DESCRIBE_ENUM(DungeonPhase) { MEMBERS(None, Normal, SceneCinematics, Boss, Embattle, Done); }

// IArmyDispatch is an alias, so this describes the struct at namespace level. It is an interface
// without fields, hence the empty list.
DESCRIBE(PetDungeonScenemanager::IArmyDispatch) {}

DESCRIBE(PetDungeonScenemanager::PosRef) { FIELDS(order, lefttop); }

DESCRIBE(PetDungeonScenemanager::EmbattleConf) { FIELDS(mBattlePoses, mBossBattlePoses); }

DESCRIBE(PetDungeonScenemanager::EmbattleTimeRef) { FIELDS(eMode, delayTime); }

DESCRIBE(PetDungeonScenemanager::BossCameraSettings) { FIELDS(position, scale, zoom); }

// The base named here has to agree with the one in the class declaration.
DESCRIBE(PetDungeonScenemanager, HighLimitSceneManger) { PARTS(mBossCamera, btlEndDuration); }

void PetDungeonScenemanager::OnCreate(const std::vector<std::shared_ptr<ObjectData>>& /*records*/) {
  NOT_BUILT();
}

void PetDungeonScenemanager::LateOnCreate() { NOT_BUILT(); }

void PetDungeonScenemanager::OnPress(Node* /*object*/, Vec3 /*point*/) { NOT_BUILT(); }

void PetDungeonScenemanager::Enter() { NOT_BUILT(); }

void PetDungeonScenemanager::Exit() { NOT_BUILT(); }

bool PetDungeonScenemanager::InPetBossMode() const { NOT_BUILT(); }

void PetDungeonScenemanager::onStep() { NOT_BUILT(); }

void PetDungeonScenemanager::ObjectDestroyed(QELObject* /*obj*/) { NOT_BUILT(); }

std::shared_ptr<HeroData> PetDungeonScenemanager::GetBattleHeroData(QELObjectID /*hid*/) {
  NOT_BUILT();
}

int PetDungeonScenemanager::GetBattleAvatarLevel(QELObjectID /*id*/) { NOT_BUILT(); }

int PetDungeonScenemanager::LeftBattleTime() const { NOT_BUILT(); }

void PetDungeonScenemanager::SoldierDead(int /*id*/, Army* /*army*/) { NOT_BUILT(); }

void PetDungeonScenemanager::StopBattle() { NOT_BUILT(); }

std::vector<Ref<UIQelPet>> PetDungeonScenemanager::FriendPets(bool /*bFriend*/) const {
  NOT_BUILT();
}

void PetDungeonScenemanager::PlayStartSeckillCinematics() { NOT_BUILT(); }

void PetDungeonScenemanager::PlayStartSkillCinematics(const std::string& /*pet_id*/,
                                                      bool /*isBoss*/) {
  NOT_BUILT();
}

// Only the two limits are described, and both are 0 until something fills them.
DESCRIBE(PetDungeonScenemanager::BattlePetConf) { FIELDS(MaxSelectedPets, MaxBattlePets); }

}  // namespace QelPet
