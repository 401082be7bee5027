#include "tutorial/TutRoot.h"

#include "engine/object/Scene.h"
#include "engine/time/Routine.h"

DESCRIBE(TutRoot, Component, ITutMessageHandler) {
  PARTS(m_VillagerDialog, m_WarriorDialog, m_Arrow, m_OperateMask, m_PeopleMask, m_Tap2ContinueTip,
        m_TipLabel);
  PART(btnSkip, "SkipPanel/TR/btnSkip");
  HANDLERS(SkipTutorial);
}

TutRoot* TutRoot::sInstance() { return Scene::first<TutRoot>(); }

void TutRoot::LearnTutorialResult(bool /*learn*/) { NOT_BUILT(); }

void TutRoot::SkipTutorial() { NOT_BUILT(); }

void TutRoot::ResetNormal() { NOT_BUILT(); }

void TutRoot::StartUnlockWorldBattleEnd() { NOT_BUILT(); }

void TutRoot::StartUnlockArcEnd() { NOT_BUILT(); }

void TutRoot::StartNewbieEnd() { NOT_BUILT(); }

void TutRoot::ShowAvatarMsg(const std::string& /*key*/, const Action& /*callback*/) { NOT_BUILT(); }

void TutRoot::OnTargetTapped() { NOT_BUILT(); }

void TutRoot::onWake() { NOT_BUILT(); }

void TutRoot::onDestroy() { NOT_BUILT(); }

void TutRoot::StartNormal() { NOT_BUILT(); }

void TutRoot::GoNextNormal() { NOT_BUILT(); }

Routine TutRoot::WaitForPeopleHideAndGoNext() { NOT_BUILT(); }

void TutRoot::CompleteTutorial() { NOT_BUILT(); }

void TutRoot::OnBattleReturnHomeClick() { NOT_BUILT(); }

void TutRoot::OnReplayReturnHomeClick() { NOT_BUILT(); }

void TutRoot::SetSkipButton(bool /*show*/) { NOT_BUILT(); }

void TutRoot::ShowTextSimple(TutDialog* /*speaker*/, const std::string& /*key*/) { NOT_BUILT(); }

void TutRoot::ShowText(TutDialog* /*speaker*/, const std::string& /*key*/,
                       const Action& /*callback*/) {
  NOT_BUILT();
}

void TutRoot::ShowText(TutDialog* /*speaker*/, const std::string& /*key*/,
                       const std::string& /*target*/, const Action& /*callback*/) {
  NOT_BUILT();
}

void TutRoot::ApplyOperateMask(BoxCollider* /*target*/) { NOT_BUILT(); }

void TutRoot::ApplyOperateMask(const std::string& /*target*/) { NOT_BUILT(); }

void TutRoot::SetCameraPosition(Vec3 /*point*/) { NOT_BUILT(); }

Ref<QELObject> TutRoot::CreateEnemy(int /*objectID*/, int /*x*/, int /*y*/, int /*level*/) {
  NOT_BUILT();
}