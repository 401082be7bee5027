/*
 * Adds to a defence its table values, two range rings and an animated eye. The table row goes into
 * the attack component, from which the rings get their size. The state overrides call Defence and
 * switch the forbidden ring or the eye along with it. Subclasses say through ShowsParticle when
 * the particle runs, and can widen the attack ring through RuntimeAttackRange.
 */
#include "pets/towers_and_posts/PetTowerBase.h"

#include "base/scene/BuildSceneManager.h"
#include "battle/defences/AttackValues.h"
#include "config/pets/PetTowerConf.h"
#include "engine/anim/SpriteAnimator.h"
#include "engine/object/Node.h"
#include "game/buildings/BuildingData.h"
#include "game/scenes/QELCamera.h"
#include "pets/collection/PetManager.h"

namespace QelPet {

DESCRIBE(PetTowerBase, Defence) {
  PARTS(forbidRanageBG, showEyeCfxLevel, cfxParticle);
  PART(mAnimEye, "BuildingRoot/AnimEye");
}

void PetTowerBase::onWake() {
  Defence::onWake();
  forbidRanageBG = node().find("ForbidRangeRoot");
}

void PetTowerBase::onStart() {
  Defence::onStart();
  SetCfxEye(true);
}

// The table row is read first, since the ring is sized from the attack component. The scale is a
// diameter: a forbidRange of 3 gives a width of 6. Below 0.002 the scale is left alone, so the
// ring is not squashed to nothing.
void PetTowerBase::InitWithPredefinedData() {
  Defence::InitWithPredefinedData();
  InitPetTowerConf();
  const float width = 2 * mAttackComponent->forbidRange();
  if (!forbidRanageBG) return;
  ShowForbidden(true);
  if (width >= 0.002f) forbidRanageBG->localScale({width, 1, width});
}

// Without a usable row it stops at the log entry: no values are read, the attack ring is not
// resized and no delegates are bound here.
void PetTowerBase::InitPetTowerConf() {
  const auto row = std::dynamic_pointer_cast<Conf::PetTowerConf>(BuildConf());
  if (!row || row->upgradeData.empty()) return Log::error("no pet tower conf.");
  readAttack(*mAttackComponent, *row, mLevel);
  SetAttackRange();
  BindAttackDelegates();
}

void PetTowerBase::SetAttackRange() {
  const float width = 2 * RuntimeAttackRange();
  if (attackRanageBG) attackRanageBG->localScale({width, 1, width});
}

bool PetTowerBase::AtHome() const { return QELCamera::ActiveScene<BuildSceneManager>() != nullptr; }

void PetTowerBase::TellPets() { PetManager::Instance()->SetPetTowerdata(BuildingData()); }

void PetTowerBase::Init(const std::shared_ptr<ObjectData>& data) {
  Defence::Init(data);
  ShowForbidden(false);
  if (AtHome()) TellPets();
}

void PetTowerBase::ShowForbidden(bool show) {
  if (forbidRanageBG) forbidRanageBG->active(show);
}

// The eye needs a level above showEyeCfxLevel: with the default of 4, level 4 has none and level 5
// has one. Passing false turns off eye and particle alike, whatever ShowsParticle says.
void PetTowerBase::SetCfxEye(bool show) {
  const bool eye = mAnimEye && show && mLevel > showEyeCfxLevel;
  if (mAnimEye) mAnimEye->node().active(eye);
  if (eye) mAnimEye->play();
  if (cfxParticle) cfxParticle->active(show && ShowsParticle(eye));
}

void PetTowerBase::StateDestory(int senderID) {
  Defence::StateDestory(senderID);
  SetCfxEye(false);
}

void PetTowerBase::StateReplayDestroy(QELMessage* message) {
  Defence::StateReplayDestroy(message);
  SetCfxEye(false);
}

void PetTowerBase::Reset() {
  Defence::Reset();
  ShowForbidden(false);
}

void PetTowerBase::StateUpgrade() {
  Defence::StateUpgrade();
  SetCfxEye(false);
}

void PetTowerBase::Build(const MapPos& leftTop) {
  Defence::Build(leftTop);
  ShowForbidden(true);
}

void PetTowerBase::CompleteUpgrade() {
  Defence::CompleteUpgrade();
  SetCfxEye(true);
  if (mLevel == 1) TellPets();  // it is new
}

void PetTowerBase::CancelUpgrade() {
  SetCfxEye(true);
  Defence::CancelUpgrade();
}

void PetTowerBase::Select() {
  Defence::Select();
  ShowForbidden(true);
  PlayMarker(forbidRanageBG, "AttackRangeAppear");
}

void PetTowerBase::UnSelect() {
  Defence::UnSelect();
  PlayMarker(forbidRanageBG, "AttackRangeDisappear");
}

}  // namespace QelPet
