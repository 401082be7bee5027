/*
 * Describes the sweep component, with four parts and OnVipChanged as its handler.
 */
#include "modes/SweepUI.h"

DESCRIBE(SweepUI, Component) {
  PARTS(rootResultUI, txtTitle, rootContext, txtContext);
  HANDLERS(OnVipChanged);
}

// A raw pointer does not keep the component alive, so one that is stored dangles once the
// component is destroyed.
SweepUI* SweepUI::sInstance() { NOT_BUILT(); }

void SweepUI::Open() { NOT_BUILT(); }

void SweepUI::Close() { NOT_BUILT(); }

void SweepUI::DoSweep(VipAssets_PrivilegeType /*type*/, const std::string& /*dungeonID*/) {
  NOT_BUILT();
}

// Has the same parameter types as DoSweep, so the compiler will not catch a dungeonID passed here
// or a challenge_id passed there.
void SweepUI::DoSweepV2(VipAssets_PrivilegeType /*type*/, const std::string& /*challenge_id*/) {
  NOT_BUILT();
}

void SweepUI::ClearItems() { NOT_BUILT(); }

void SweepUI::OnVipChanged(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

void SweepUI::onWake() { NOT_BUILT(); }

void SweepUI::onStart() { NOT_BUILT(); }

void SweepUI::onDestroy() { NOT_BUILT(); }
