/*
 * Describes CustomLoginView on top of BaseEmail: the parts it is wired to, its two click handlers
 * and the fields of its RecvData record. The methods consist of NOT_BUILT() alone.
 */
#include "boot/CustomLoginView.h"

#include "engine/time/Routine.h"

namespace ZVTools {

// The description of BaseEmail lists nothing, so the parts and handlers named here are the whole
// set.
DESCRIBE(CustomLoginView, BaseEmail) {
  PARTS(rootView, txtEmail, txtPassword);
  HANDLERS(OnCloseClick, OnLoginClick);
}

Ref<CustomLoginView> CustomLoginView::Instance() { NOT_BUILT(); }

void CustomLoginView::Open() { NOT_BUILT(); }

void CustomLoginView::Close() { NOT_BUILT(); }

void CustomLoginView::OnCloseClick() { NOT_BUILT(); }

void CustomLoginView::OnLoginClick() { NOT_BUILT(); }

void CustomLoginView::SaveUserSettings(const std::string& /*email*/,
                                       const std::string& /*password*/) {
  NOT_BUILT();
}

void CustomLoginView::LoadSettings() { NOT_BUILT(); }

void CustomLoginView::onWake() { NOT_BUILT(); }

void CustomLoginView::onDestroy() { NOT_BUILT(); }

Routine CustomLoginView::Login() { NOT_BUILT(); }

DESCRIBE(CustomLoginView::RecvData) { FIELDS(code, device_id, error_desc); }

}  // namespace ZVTools
