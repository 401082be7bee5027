#include "social/alliance_social/UIPopOpenRedPacket.h"

DESCRIBE(UIPopOpenRedPacket, Component) {
  PARTS(txtDesc, txtNickName, txtDiamond, sprDiamond, btnOpen, btnHistory, particle);
  HANDLERS(OnOpenClick, OnHistoryClick, OnCloseClick);
}

Ref<UIPopOpenRedPacket> UIPopOpenRedPacket::Open(Node* /*parent*/, const Reply& /*reply*/) {
  NOT_BUILT();
}

void UIPopOpenRedPacket::OnOpenClick() { NOT_BUILT(); }

void UIPopOpenRedPacket::OnHistoryClick() { NOT_BUILT(); }

void UIPopOpenRedPacket::OnCloseClick() { NOT_BUILT(); }

void UIPopOpenRedPacket::OnRedPacketReceived(const std::shared_ptr<ZVSnsEvent>& /*request*/) {
  NOT_BUILT();
}
