#include "ui/PopupTips.h"

DESCRIBE(PopupTips, Component) {
  PARTS(m_MaxTipCount, m_TipShowDuration, m_DefaultColor);
  HANDLERS(OnFinished);
}

void PopupTips::PushTip(const std::string& /*tip*/) { NOT_BUILT(); }

void PopupTips::PushTip(const std::string& /*tip*/, float /*dur*/) { NOT_BUILT(); }

void PopupTips::PushTip(const std::string& /*tip*/, Color /*color*/) { NOT_BUILT(); }

void PopupTips::PushTip(const std::string& /*tip*/, Color /*color*/, float /*dur*/) { NOT_BUILT(); }

void PopupTips::PushTipDefault(const std::string& /*tip*/) { NOT_BUILT(); }

void PopupTips::PushTipDefault(const std::string& /*tip*/, float /*dur*/) { NOT_BUILT(); }

void PopupTips::PushTipAlone(const std::string& /*tip*/) { NOT_BUILT(); }

void PopupTips::PushTipAlone(const std::string& /*tip*/, float /*dur*/) { NOT_BUILT(); }

void PopupTips::PushTipAlone(const std::string& /*tip*/, Color /*color*/) { NOT_BUILT(); }

void PopupTips::PushTipAlone(const std::string& /*tip*/, Color /*color*/, float /*dur*/) {
  NOT_BUILT();
}

void PopupTips::PushTipDefaultAlone(const std::string& /*tip*/) { NOT_BUILT(); }

void PopupTips::PushTipDefaultAlone(const std::string& /*tip*/, float /*dur*/) { NOT_BUILT(); }

void PopupTips::OnFinished(Tween* /*tween*/) { NOT_BUILT(); }

void PopupTips::onWake() { NOT_BUILT(); }

void PopupTips::InternalPushTip(const std::string& /*tip*/, bool /*alone*/, float /*duration*/) {
  NOT_BUILT();
}
