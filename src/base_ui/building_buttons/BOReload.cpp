/*
 * Two buttons for defences: one refills a tower's shots for a resource, the other switches its way
 * of attacking. Both cast the building to the types they can handle in Init and draw nothing if no
 * cast fits. Their displays are redrawn after a click and once the button has flown in. A refill
 * checks the price first, then reloads the tower and books the payment.
 */
#include "base_ui/building_buttons/BOReload.h"

#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "battle/defences/GuardianEagle.h"
#include "battle/defences/HellTower.h"
#include "battle/defences/IConsumer.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Slider.h"
#include "game/buildings/QELBuilding.h"
#include "game/player/Purse.h"
#include "game/scenes/QELCamera.h"
#include "l10n/LangMappingKeys.h"

using Conf::LangMappingKeys;

DESCRIBE(BOReload, BuildingOperate) {
  PARTS(spriteIcon, txtHint, barIron);
  HANDLERS(OnClick, OnOperateFlyEnd);
}

// The members' names serve as picture names through enumText, so renaming one changes the picture
// that is asked for.
DESCRIBE_ENUM(BOReload::EmIcon) {
  MEMBERS(BtnReload, BtnFull, BtnReloadCoin, BtnFullCoin, BtnReloadFood, BtnFullFood);
}

void BOReload::Init(QELBuilding* building) {
  BuildingOperate::Init(building);
  mTower = dynamic_cast<IConsumer*>(building);
  mBuildId = QELObjectID(building->objectID);
  RefreshUI();
}

// A count above the maximum is full as well; without a tower the answer is false.
bool BOReload::IsTowerFull() const {
  return mTower && mTower->ActiveTimesLeft() >= mTower->ActiveTimes();
}

void BOReload::RefreshUI() {
  if (!mTower) return;
  const bool full = IsTowerFull();
  barIron->node().active(!full);
  // The casts keep the fraction: 3 of 4 gives 0.75, where whole numbers would give 0. With 0 of 0
  // the tower counts as full and this division is not reached.
  if (!full) barIron->value(float(mTower->ActiveTimesLeft()) / float(mTower->ActiveTimes()));
  txtHint->text(LangMappingKeys::GetString(full ? "PM_Reloaded" : "PM_Reload"));
  // The picture depends on the resource and on being full; a resource outside these three leaves
  // the icon as it is.
  const Resource resource = mTower->ReloadResType();
  if (resource == RESOURCE_Iron) {
    spriteIcon->picture(enumText(full ? EmIcon::BtnFull : EmIcon::BtnReload));
  } else if (resource == RESOURCE_Food) {
    spriteIcon->picture(enumText(full ? EmIcon::BtnFullFood : EmIcon::BtnReloadFood));
  } else if (resource == RESOURCE_Gold) {
    spriteIcon->picture(enumText(full ? EmIcon::BtnFullCoin : EmIcon::BtnReloadCoin));
  }
}

void BOReload::OnOperateFlyEnd() {
  BuildingOperate::OnOperateFlyEnd();
  RefreshUI();
}

void BOReload::OnClick() {
  const Ref<BuildSceneManager> scene = QELCamera::ActiveScene<BuildSceneManager>();
  if (!scene || !mTower || IsTowerFull()) return;
  // Fixed before the reload, so the amount paid is the one that was checked.
  const Price price{mTower->ReloadResType(), mTower->NeedCost()};
  if (!scene->HasEnoughResource(price)) {
    // When the resource is short, the tower is deselected and nothing is spent.
    scene->UnSelect();
    return;
  }
  mTower->Reload();
  Purse::pay(price, {.action = StatisticsLog::USE_RESOURCE_WHERE_LIST::Reload,
                     .building = mBuildId,
                     .uid = mBuilding->uID,
                     .buildingLevel = mBuilding->level()});
  RefreshUI();
}

DESCRIBE(BOShifter, BuildingOperate) {
  PARTS(txtMode);
  HANDLERS(OnClick, OnOperateFlyEnd);
}

void BOShifter::Init(QELBuilding* building) {
  BuildingOperate::Init(building);
  mHellTower = dynamic_cast<HellTower*>(building);
  mGuardianEagle = dynamic_cast<GuardianEagle*>(building);
  RefreshUI();
}

void BOShifter::RefreshUI() {
  if (mHellTower) {
    // The mode's enum name is part of the text key, so a new mode needs a text with the matching
    // "PM_" key.
    txtMode->text(LangMappingKeys::GetString("PM_" + enumText(mHellTower->attackMode())));
  } else if (mGuardianEagle && mGuardianEagle->attackMode() == TARGETS_Ground) {
    // The eagle has texts for two modes; in any other the label keeps what it had.
    txtMode->text(LangMappingKeys::TT_GROUND());
  } else if (mGuardianEagle && mGuardianEagle->attackMode() == TARGETS_GroundAndAir) {
    txtMode->text(LangMappingKeys::TT_BOTH_SHORT());
  }
}

void BOShifter::OnClick() {
  if (mHellTower) mHellTower->ShiftAttackMode();
  if (mGuardianEagle) mGuardianEagle->ShiftAttackMode();
  // Reads the mode back from the building, so the label follows what the shift really did.
  RefreshUI();
}

void BOShifter::OnOperateFlyEnd() {
  BuildingOperate::OnOperateFlyEnd();
  RefreshUI();
}
