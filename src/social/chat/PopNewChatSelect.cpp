#include "social/chat/PopNewChatSelect.h"

#include "core/EnumExAttribute.h"

DESCRIBE_ENUM(PopNewChatSelect_SelectType) {
  MEMBERS(None, VisitGuild, VisitPlayer, Provoke, Shield, Invite, Join, Jmpeach, RedPacket);
  MARK(VisitGuild, EnumExAttribute{"IET_VIEW"});
  MARK(VisitPlayer, EnumExAttribute{"IET_VISIT"});
  MARK(Provoke, EnumExAttribute{"IET_PROVOKE_PALYER"});
  MARK(Shield, EnumExAttribute{"IET_SHIELD"});
  MARK(Invite, EnumExAttribute{"IET_INVITE"});
  MARK(Join, EnumExAttribute{"IET_TAB_JOINEMPIRE"});
  MARK(Jmpeach, EnumExAttribute{"IET_IMPEACH"});
  MARK(RedPacket, EnumExAttribute{"RP_RedPacket"});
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
