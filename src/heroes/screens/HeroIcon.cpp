#include "heroes/screens/HeroIcon.h"

DESCRIBE_ENUM(HeroIcon_EmClickType) { MEMBERS(None, Main, Clear, Recovery, FollowInfo, Drag); }

DESCRIBE(HeroIcon::IFollowVerify) {}

DESCRIBE(HeroIcon, Component) {
  PARTS(bgLock, bgUnlock, icon, btnBag, lblTime, lblLevel, lblLevelRequire, lblRecoverNow, level,
        mask, sprIconBox, sprMasterIcon, sprFollowIcon, btnClearFollow, goFollowInfo,
        checkFollowState, showFollow, showMaster);
  HANDLERS(Press, GoToSub, OnClick, OnClearFollowClick, OnFollowInfoClick, OnDrag, OnRecoveryClick);
}

void HeroIcon::Init(HeroUI* /*heroUI*/, int /*objectID*/, bool /*unlocked*/) { NOT_BUILT(); }

void HeroIcon::Init(HeroUI* /*heroUI*/, int /*objectID*/, bool /*unlocked*/, bool /*isExist*/) {
  NOT_BUILT();
}

void HeroIcon::Init(HeroUI* /*heroUI*/, int /*objectID*/, bool /*unlocked*/,
                    const std::shared_ptr<HeroState>& /*state*/) {
  NOT_BUILT();
}

void HeroIcon::SetRecoverCdUis() { NOT_BUILT(); }

void HeroIcon::SetFollowIcons() { NOT_BUILT(); }

void HeroIcon::SetMasterFlag() { NOT_BUILT(); }

void HeroIcon::SetFollowFlag() { NOT_BUILT(); }

void HeroIcon::SetClearFollow() { NOT_BUILT(); }

void HeroIcon::SetShowInfo() { NOT_BUILT(); }

HeroIcon::FollowPtr HeroIcon::SetCustomMasterFlag(Image* /*sprite*/, int /*hid*/) { NOT_BUILT(); }

HeroIcon::FollowPtr HeroIcon::SetCustomFollowFlag(Image* /*sprite*/, int /*hid*/) { NOT_BUILT(); }

void HeroIcon::HideBag() { NOT_BUILT(); }

void HeroIcon::Press() { NOT_BUILT(); }

void HeroIcon::GoToSub() { NOT_BUILT(); }

void HeroIcon::OnClick() { NOT_BUILT(); }

void HeroIcon::OnClearFollowClick() { NOT_BUILT(); }

void HeroIcon::OnFollowInfoClick() { NOT_BUILT(); }

void HeroIcon::OnDrag() { NOT_BUILT(); }

void HeroIcon::OnRecoveryClick() { NOT_BUILT(); }

void HeroIcon::Report(EmClickType /*type*/) { NOT_BUILT(); }

void HeroIcon::ClearRecovery() { NOT_BUILT(); }

void HeroIcon::OnRecovered() { NOT_BUILT(); }

void HeroIcon::ConfirmHire(const std::optional<std::string>& /*caption*/) { NOT_BUILT(); }
