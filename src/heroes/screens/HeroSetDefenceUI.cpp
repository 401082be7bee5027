#include "heroes/screens/HeroSetDefenceUI.h"

DESCRIBE(HeroIconInDefence, Component) {
  PARTS(icon, bgLock, bgUnlock, level, lblLevel, hasDefencedObj, curRallyEffectObj);
  HANDLERS(Press);
}

void HeroIconInDefence::Init(HeroSetDefenceUI* /*heroUI*/, int /*objectID*/, bool /*unlocked*/) {
  NOT_BUILT();
}

void HeroIconInDefence::Init(HeroSetDefenceUI* /*heroUI*/, int /*objectID*/, bool /*unlocked*/,
                             const std::shared_ptr<HeroState>& /*state*/) {
  NOT_BUILT();
}

void HeroIconInDefence::Init(HeroSetDefenceUI* /*heroUI*/, int /*objectID*/, bool /*unlocked*/,
                             bool /*isExist*/) {
  NOT_BUILT();
}

void HeroIconInDefence::Press() { NOT_BUILT(); }

void HeroIconInDefence::hasDefenced(bool /*defenced*/) { NOT_BUILT(); }

void HeroIconInDefence::isCurRally(bool /*current*/) { NOT_BUILT(); }

DESCRIBE(HeroSetDefenceUI, QuvUIBase) {
  PARTS(heroRoot, pfbIcon);
  HANDLERS(OnCloseClick);
}

void HeroSetDefenceUI::Init(Shrine* /*shrine*/, RallyPoint* /*rallyPoint*/) { NOT_BUILT(); }

void HeroSetDefenceUI::OnCloseClick() { NOT_BUILT(); }

void HeroSetDefenceUI::ClickHeroIcon(HeroIconInDefence* /*heroIcon*/) { NOT_BUILT(); }

void HeroSetDefenceUI::SetDefence(int /*heroId*/) { NOT_BUILT(); }

void HeroSetDefenceUI::CancelDefence(int /*heroId*/) { NOT_BUILT(); }

void HeroSetDefenceUI::SwitchDefence(int /*heroId*/) { NOT_BUILT(); }

Ref<RallyPoint> HeroSetDefenceUI::GetRallyPointByHeroId(int /*heroId*/) const { NOT_BUILT(); }

void HeroSetDefenceUI::initHeroList() { NOT_BUILT(); }

void HeroSetDefenceUI::ClearHeroIcon() { NOT_BUILT(); }

Ref<RallyPoint> HeroSetDefenceUI::SelectedRallyPoint() const { NOT_BUILT(); }

void HeroSetDefenceUI::Assign(int /*heroId*/, RallyPoint* /*post*/) { NOT_BUILT(); }

void HeroSetDefenceUI::SendToPost(int /*heroId*/, QELBuilding* /*post*/) { NOT_BUILT(); }
