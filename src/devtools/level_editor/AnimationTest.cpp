#include "devtools/level_editor/AnimationTest.h"

DESCRIBE(AnimationTest, Component) {
  PARTS(UpgradeLevel, lblActName, lblActDuildName, charPrefab, buildPrefab, animControlScript,
        animControlBuildScript, npcDirect, ActionFlag, DirectFlag, CharFlag, BuildFlag, gb, gbBuild,
        wallDir);
  HANDLERS(OnBtnUClick, OnBtnRUClick, OnBtnRClick, OnBtnRDClick, OnBtnDClick, OnBtnLDClick,
           OnBtnLClick, OnBtnLUClick, OnBtnCClick, OnClickNext, OnClickNextBuild);
}

void AnimationTest::onStart() { NOT_BUILT(); }

void AnimationTest::onFrame() { NOT_BUILT(); }

void AnimationTest::OnBtnUClick() { NOT_BUILT(); }

void AnimationTest::OnBtnRUClick() { NOT_BUILT(); }

void AnimationTest::OnBtnRClick() { NOT_BUILT(); }

void AnimationTest::OnBtnRDClick() { NOT_BUILT(); }

void AnimationTest::OnBtnDClick() { NOT_BUILT(); }

void AnimationTest::OnBtnLDClick() { NOT_BUILT(); }

void AnimationTest::OnBtnLClick() { NOT_BUILT(); }

void AnimationTest::OnBtnLUClick() { NOT_BUILT(); }

void AnimationTest::OnBtnCClick() { NOT_BUILT(); }

void AnimationTest::OnClickNext() { NOT_BUILT(); }

void AnimationTest::OnClickNextBuild() { NOT_BUILT(); }
