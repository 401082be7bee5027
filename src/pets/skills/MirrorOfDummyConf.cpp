/*
 * Puts a copy of the pet into the scene, a few steps in front of it. OnSkillDamage writes the cell
 * into the record, OnSkillDamageTargets builds the copy's data from the pet and that cell, and
 * NewBattlePet gives the data a unit and enters it into the fight.
 */
#include "pets/skills/MirrorOfDummyConf.h"

#include "engine/object/Node.h"
#include "game/QELUtility.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "pet_modes/battle/ReplayData.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIQelPet.h"
#include "pets/skills/IFollowPetsManager.h"

namespace Conf {

DESCRIBE(MirrorOfDummyConf, PetSkillConf) {}

void MirrorOfDummyConf::OnSkillDamage(QelPet::PetData* pet) {
  const Ref<QelPet::UIQelPet> unit = pet->UiPet();
  if (!unit) return;
  // Does the work of Strike by hand, because the position has to be in the record before
  // OnSkillDamageTargets reads it.
  const auto record = RecordOf(pet, GetListBySkillTarget(pet, unit, false));
  record->position = unit->uiPetModel ? GetDirPosition(*unit->uiPetModel) : 0;
  OnSkillDamageTargets(pet, record.get());
}

void MirrorOfDummyConf::OnSkillDamageTargets(QelPet::PetData* pet, QelPet::RCmdSkillDamage* cmd) {
  if (!cmd) return;
  // The copy starts from the pet's item and objectID; boss mark, side and role are not part of
  // these and are carried over one by one.
  const auto decoy = std::make_shared<QelPet::PetData>(pet->item, pet->objectID);
  decoy->IsBoss(pet->IsBoss());
  decoy->friend_ = pet->friend_;
  decoy->Role(pet->Role());
  decoy->leftTopPos = cmd->position;
  decoy->InitDummyData();
  NewBattlePet(decoy);
}

int MirrorOfDummyConf::CustomSkillDamage(const QelPet::PetItem& /*pet*/) const {
  return skill_atk * skill_times;
}

int MirrorOfDummyConf::CustomUpSkillDamage(const QelPet::PetItem& pet) const {
  return pet.GetRealSkillAtk(skill_atk * skill_times);
}

float MirrorOfDummyConf::CustomSkillDuration(const QelPet::PetItem& /*pet*/) const {
  return BuffLength();
}

float MirrorOfDummyConf::CustomUpSkillDuration(const QelPet::PetItem& pet) const {
  return BuffLength() + pet.MagicSkillDuration();
}

int MirrorOfDummyConf::GetDirPosition(const Node& model) const {
  // The point lies 3 lengths of the forward vector ahead: from x 10, facing along x with length 1,
  // it is x 13. It is then turned into a single cell number.
  return QELUtility::WorldPosToOneDimen(model.position() + model.forward() * 3, OT_Avatar);
}

Ref<QelPet::UIQelPet> MirrorOfDummyConf::NewBattlePet(
    const std::shared_ptr<QelPet::PetData>& decoy) {
  const auto scene = QELCamera::ActiveScene();
  const Ref<QelPet::UIQelPet> unit = dynamic_cast<QelPet::UIQelPet*>(scene->OnCreate(decoy).get());
  // A scene that makes no pet unit ends this with null, before the copy is counted or enters the
  // battle.
  if (!unit) return unit;
  unit->SetNormalPvpProperties();
  decoy->SetBattleModel(unit);
  // Dummies stay out of the scene's count of battle pets.
  if (!decoy->IsDummy()) scene->AddBattlePetCount();
  // In scenes that do not take follow pets the cast gives null, and the copy gets its unit but is
  // not sent into the battle state here.
  if (auto* const battle = dynamic_cast<QelPet::IFollowPetsManager*>(scene.get())) {
    decoy->EnterBattleState();
    battle->AddFollowPet(decoy);
  }
  return unit;
}

}  // namespace Conf
