#include "social/chat/NewChatInfoPop.h"

#include "core/EnumExAttribute.h"

DESCRIBE_ENUM(NewChatInfoPop_SelectType) {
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

DESCRIBE(NewChatInfoPop, Component) {
  PARTS(pfbSelect, selectGrid, ClearRoot);
  HANDLERS(OnDialogRedPacketClick, OnVisitFriendFinished);
}

void NewChatInfoPop::init(const Message& /*message*/) { NOT_BUILT(); }

void NewChatInfoPop::Clear() { NOT_BUILT(); }

void NewChatInfoPop::CreateRedPacketButton() { NOT_BUILT(); }

void NewChatInfoPop::setSendSoliderType(const Message& /*message*/) { NOT_BUILT(); }

void NewChatInfoPop::OnDialogRedPacketClick(
    const std::shared_ptr<SendUnionRedPacketEvent_RedPacketSendData>& /*data*/) {
  NOT_BUILT();
}

void NewChatInfoPop::CloudFadeInEnd(const std::string& /*uid*/) { NOT_BUILT(); }

void NewChatInfoPop::OnVisitFriendFinished() { NOT_BUILT(); }

void NewChatInfoPop::onClickHandler(const std::shared_ptr<NewBaseEvent>& /*evt*/) { NOT_BUILT(); }
