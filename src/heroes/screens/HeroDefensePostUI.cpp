#include "heroes/screens/HeroDefensePostUI.h"

DESCRIBE(HeroIconInDefensePost, Component) {
  PARTS(icon, bgLock, bgUnlock, level, lblLevel, hasDefencedObj, curRallyEffectObj, sprMasterIcon,
        sprFollowIcon);
  HANDLERS(Press);
}

void HeroIconInDefensePost::Init(HeroDefensePostUI* /*heroUI*/, int /*objectID*/,
                                 bool /*unlocked*/) {
  NOT_BUILT();
}

void HeroIconInDefensePost::Init(HeroDefensePostUI* /*heroUI*/, int /*objectID*/, bool /*unlocked*/,
                                 const std::shared_ptr<HeroState>& /*state*/) {
  NOT_BUILT();
}

void HeroIconInDefensePost::Init(HeroDefensePostUI* /*heroUI*/, int /*objectID*/, bool /*unlocked*/,
                                 bool /*isExist*/) {
  NOT_BUILT();
}

void HeroIconInDefensePost::SetMasterFollowFlags() { NOT_BUILT(); }

void HeroIconInDefensePost::Press() { NOT_BUILT(); }

void HeroIconInDefensePost::hasDefenced(bool /*defenced*/) { NOT_BUILT(); }

void HeroIconInDefensePost::isCurRally(bool /*current*/) { NOT_BUILT(); }

DESCRIBE(HeroDefensePostUI, QuvUIBase) {
  PARTS(heroRoot, pfbIcon);
  HANDLERS(OnCloseClick);
}

void HeroDefensePostUI::Init(Shrine* /*shrine*/, DefensePost* /*ft*/) { NOT_BUILT(); }

void HeroDefensePostUI::OnCloseClick() { NOT_BUILT(); }

void HeroDefensePostUI::ClickHeroIcon(HeroIconInDefensePost* /*heroIcon*/) { NOT_BUILT(); }

void HeroDefensePostUI::Fire(int /*hid*/) { NOT_BUILT(); }

Ref<RallyPoint> HeroDefensePostUI::GetRallyPointByHeroId(int /*heroId*/) const { NOT_BUILT(); }

void HeroDefensePostUI::initHeroList() { NOT_BUILT(); }

void HeroDefensePostUI::ClearHeroIcon() { NOT_BUILT(); }

void HeroDefensePostUI::Ask(
    const std::string& /*messageKey*/,
    const Delegate<void(const std::optional<std::string>& caption)>& /*onAnswer*/) {
  NOT_BUILT();
}

void HeroDefensePostUI::ComfirmSetHeroId() { NOT_BUILT(); }

void HeroDefensePostUI::ComfirmSlotHero(const std::optional<std::string>& /*result*/) {
  NOT_BUILT();
}

void HeroDefensePostUI::ComfirmFollowHero(const std::optional<std::string>& /*result*/) {
  NOT_BUILT();
}

void HeroDefensePostUI::OnFollowDataReceived(
    const std::shared_ptr<QuvData::ServerFollowData>& /*svDt*/) {
  NOT_BUILT();
}
