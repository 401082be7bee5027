#include "tutorial/TutRoot.h"

#include "engine/time/Routine.h"

Routine TutRoot::StepNormal_Init() { NOT_BUILT(); }

Routine TutRoot::StepNormal_EnemyAttack() { NOT_BUILT(); }

Routine TutRoot::StepNormal_HintClickSoldier() { NOT_BUILT(); }

Routine TutRoot::StepNormal_AttackEnemy() { NOT_BUILT(); }

Routine TutRoot::StepNormal_ClickDefenseButton() { NOT_BUILT(); }

Routine TutRoot::StepNormal_ClickArcherTowerButton() { NOT_BUILT(); }

Routine TutRoot::StepNormal_ClickConfirmBuildButton() { NOT_BUILT(); }

Routine TutRoot::StepNormal_ClickFinishNowButton() { NOT_BUILT(); }

Routine TutRoot::StepNormal_TrainFootman() { NOT_BUILT(); }

Routine TutRoot::StepNormal_1_ClickResourcesButton() { NOT_BUILT(); }

Routine TutRoot::StepNormal_1_ClickHutButton() { NOT_BUILT(); }

Routine TutRoot::StepNormal_1_ClickConfirmBuildButton() { NOT_BUILT(); }

Routine TutRoot::StepNormal_BeginBuildShrine() { NOT_BUILT(); }

Routine TutRoot::StepNormal_2_ClickArmyButton() { NOT_BUILT(); }

Routine TutRoot::StepNormal_2_ClickShrineButton() { NOT_BUILT(); }

Routine TutRoot::StepNormal_2_ClickConfirmBuildButton() { NOT_BUILT(); }

Routine TutRoot::StepNormal_2_ClickFinishNowButton() { NOT_BUILT(); }

Routine TutRoot::StepNormal_Finish() { NOT_BUILT(); }

void TutRoot::StepNormal_EnemyAttackEndTransition() { NOT_BUILT(); }

void TutRoot::StepNormalPvpBattle() { NOT_BUILT(); }

void TutRoot::StepNormal_BeginBuildArcherTower() { NOT_BUILT(); }

void TutRoot::StepNormal_1_BeginBuildHut() { NOT_BUILT(); }

Routine TutRoot::StepNormal_UnlockWorldBattle() { NOT_BUILT(); }

Routine TutRoot::StepNormal_UnlockArch() { NOT_BUILT(); }

Routine TutRoot::StepNormal_ClickDecorations() { NOT_BUILT(); }

Routine TutRoot::StepNormal_ClickArch() { NOT_BUILT(); }

Routine TutRoot::StepNewbieEnd_Init() { NOT_BUILT(); }
