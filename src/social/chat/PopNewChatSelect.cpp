#include "social/chat/PopNewChatSelect.h"

DESCRIBE_ENUM(PopNewChatSelect_SelectType) {
  MEMBERS(None, VisitGuild, VisitPlayer, Provoke, Shield, Invite, Join, Jmpeach, RedPacket);
}

DESCRIBE(PopNewChatSelect, Component) {
  PARTS(pfbSelect, selectGrid, ClearRoot, BackGroud, OverBackGroud);
}

void PopNewChatSelect::init(
    const std::shared_ptr<protocol::s2c::Scmd30010_NewGeneralMessage>& /*record*/, float /*x*/,
    float /*y*/, float /*z*/, float /*screenHeight*/) {
  NOT_BUILT();
}

void PopNewChatSelect::SetBackGroud() { NOT_BUILT(); }

void PopNewChatSelect::Clear() { NOT_BUILT(); }

void PopNewChatSelect::onClickHandler(const std::shared_ptr<NewBaseEvent>& /*evt*/) { NOT_BUILT(); }
