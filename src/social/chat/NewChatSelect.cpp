/*
 * Labels a menu button after its type and tells listeners when it is clicked. init has to run
 * first, as it stores the type; the event is built with CLICK alone, so the choice itself is read
 * from CurrType.
 */
#include "social/chat/NewChatSelect.h"

#include "core/json/EnumExAttribute.h"
#include "l10n/LangMappingKeys.h"
#include "ui/events/NewChatSelectEvent.h"
#include "ui/texts_and_pictures/UILabelEx.h"

DESCRIBE_ENUM(NewChatSelect::SelectType) {
  // None has no mark below, so no text key is given for it.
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

DESCRIBE(NewChatSelect, NewEventDispatcher) {
  PARTS(LabelEx);
  HANDLERS(OnClick);
}

void NewChatSelect::init(SelectType type) {
  currType = type;
  // The mark serves as the text key: Invite gives "IET_INVITE", which is then looked up in the
  // language table.
  LabelEx->text(Conf::LangMappingKeys::GetString(EnumExAttribute::GetName(type)));
}

void NewChatSelect::OnClick() {
  DispatchEvent(std::make_shared<NewChatSelectEvent>(NewChatSelectEvent::CLICK));
}
