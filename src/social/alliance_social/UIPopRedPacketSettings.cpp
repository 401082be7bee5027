#include "social/alliance_social/UIPopRedPacketSettings.h"

DESCRIBE(UIPopRedPacketSettings::UINumberRef) { FIELDS(goRoot, txtLeft, btnLeft, btnRight); }

void UIPopRedPacketSettings_UINumberRef::Init(int /*min*/, int /*number*/, int /*total*/,
                                              const Delegate<void(int)>& /*changed*/) {
  NOT_BUILT();
}

void UIPopRedPacketSettings_UINumberRef::Refresh() { NOT_BUILT(); }

void UIPopRedPacketSettings_UINumberRef::OnLeftClick() { NOT_BUILT(); }

void UIPopRedPacketSettings_UINumberRef::OnRightClick() { NOT_BUILT(); }

DESCRIBE(UIPopRedPacketSettings::UIPeopleSettingRef, UIPopRedPacketSettings_UINumberRef) {
  FIELDS(mData);
}

DESCRIBE(UIPopRedPacketSettings::UIRedPacketRef, UIPopRedPacketSettings_UINumberRef) {
  FIELDS(icon, mData);
}

void UIPopRedPacketSettings_UIRedPacketRef::Refresh() { NOT_BUILT(); }

DESCRIBE(UIPopRedPacketSettings, Component) {
  PARTS(uiPeopleRef, uiRedPackets, txtDiamondNum, sprDiamond, txtDesc);
  HANDLERS(OnSendClick, OnCloseClick);
}

Ref<UIPopRedPacketSettings> UIPopRedPacketSettings::Open(Node* /*parent*/,
                                                         const SendDlg& /*callback*/) {
  NOT_BUILT();
}

Ref<UIPopRedPacketSettings> UIPopRedPacketSettings::OpenPersonal(Node* /*parent*/,
                                                                 const SendDlg& /*callback*/,
                                                                 const std::string& /*uid*/) {
  NOT_BUILT();
}

void UIPopRedPacketSettings::Init(const SendDlg& /*callback*/) { NOT_BUILT(); }

void UIPopRedPacketSettings::InitPersonal(const std::string& /*uid*/) { NOT_BUILT(); }

void UIPopRedPacketSettings::OnSendClick() { NOT_BUILT(); }

void UIPopRedPacketSettings::OnCloseClick() { NOT_BUILT(); }
