/*
 * Describes the research panel and its item card to the engine, with the parts and the click
 * handlers of each. The two are tied in both directions: the panel has a card prefab and a grid as
 * parts, and a card is given its ResearchUI when it is set up.
 */
#include "base_ui/ResearchUI.h"

DESCRIBE(ResearchItemCard, Component) {
  PARTS(icon, enableRoot, disableRoot, maxLevelRoot, spriteRes, disableTip, enableResNum,
        maxLevelTip, pfbStar);
  HANDLERS(OnClick);
}

void ResearchItemCard::Init(ResearchUI* /*root*/, int /*objID*/, int /*laboratoryLevel*/) {
  NOT_BUILT();
}

// Takes the same root and object id as Init, but no laboratory level.
void ResearchItemCard::InitDisabled(ResearchUI* /*root*/, int /*objectID*/) { NOT_BUILT(); }

void ResearchItemCard::HideCard() { NOT_BUILT(); }

void ResearchItemCard::OnClick() { NOT_BUILT(); }

DESCRIBE(ResearchUI, Component) {
  PARTS(contentRoot, isResearchRoot, infoRoot, magicInfoRoot, title, totalTimePrefix,
        totalTimeValue, genNeed, isResearchIcon, itemGrid, itemCardPrefab);
  HANDLERS(OnClickResearch, OnFinishNow, OnReturnClick, OnCloseClick);
}

void ResearchUI::Init(Laboratory* /*lab*/) { NOT_BUILT(); }

void ResearchUI::GoTOInfoMenu(int /*objectID*/, Resource /*upgradeResource*/, int /*upgradeCost*/) {
  NOT_BUILT();
}

void ResearchUI::OnClickResearch() { NOT_BUILT(); }

void ResearchUI::OnFinishNow() { NOT_BUILT(); }

void ResearchUI::OnReturnClick() { NOT_BUILT(); }

void ResearchUI::OnCloseClick() { NOT_BUILT(); }

void ResearchUI::onFrame() { NOT_BUILT(); }

void ResearchUI::ShowRunningResearch() { NOT_BUILT(); }

void ResearchUI::InitSoldierCards() { NOT_BUILT(); }

void ResearchUI::InitMagicCards() { NOT_BUILT(); }
