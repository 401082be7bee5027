#include "devtools/self_checks/ActivityDemo.h"

namespace QuvLua {

DESCRIBE(ActivityDemo, Component) {
  HANDLERS(OnInvokeLoginClick, OnOpenActivityClick, OnShowNoticClick);
}

void ActivityDemo::onStart() { NOT_BUILT(); }

void ActivityDemo::OnInvokeLoginClick() { NOT_BUILT(); }

void ActivityDemo::OnOpenActivityClick() { NOT_BUILT(); }

void ActivityDemo::OnShowNoticClick() { NOT_BUILT(); }

void ActivityDemo::OnSnsLuaEventReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

DESCRIBE(ActivityDemo::ServerLoginData) { FIELDS(code, u, t); }

}  // namespace QuvLua
