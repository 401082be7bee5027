#include "battle/defences/JupiterStatue.h"

DESCRIBE(JupiterStatue, Defence) {
  PARTS(showAnim, clipMoveShow, SmokeMaterial, clrCurVe, clrTime);
  PART(buildingDestroy, "BuildingDestory");
  PART(cfxBall, "ElectricityBall");
  PART(smoke, "smoke");
  PART(doorAnim, "doorAnim");
  PART(stoneAnim, "stoneAnim");
}

void JupiterStatue::onWake() { NOT_BUILT(); }

void JupiterStatue::onStart() { NOT_BUILT(); }

void JupiterStatue::CompleteUpgrade() { NOT_BUILT(); }

void JupiterStatue::onStep() { NOT_BUILT(); }

void JupiterStatue::StateAttack() { NOT_BUILT(); }

bool JupiterStatue::stealth() const { NOT_BUILT(); }

void JupiterStatue::stealth(bool /*visible*/) { NOT_BUILT(); }

void JupiterStatue::ClearCover() { NOT_BUILT(); }

void JupiterStatue::AnimStep1() { NOT_BUILT(); }

void JupiterStatue::AnimStep2() { NOT_BUILT(); }
