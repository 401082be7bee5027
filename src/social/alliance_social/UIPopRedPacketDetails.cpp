#include "social/alliance_social/UIPopRedPacketDetails.h"

DESCRIBE(UIPopRedPacketDetails, Component) {
  PARTS(txtNickname, txtSendDesc, txtSendTime, txtRecvNum, txtDiamonds, sprDiamond, pfbUIRecvPeople,
        peopleGrid);
  HANDLERS(OnCloseClick);
}

Ref<UIPopRedPacketDetails> UIPopRedPacketDetails::Open(Node* /*parent*/, const Reply& /*reply*/) {
  NOT_BUILT();
}

void UIPopRedPacketDetails::onStart() { NOT_BUILT(); }

void UIPopRedPacketDetails::OnCloseClick() { NOT_BUILT(); }
