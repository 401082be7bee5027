#include "social/chat/NewChatSelect.h"

#include "core/EnumExAttribute.h"
#include "l10n/LangMappingKeys.h"
#include "social/chat/NewChatInfoPop.h"
#include "social/chat/PopNewChatSelect.h"
#include "ui/NewChatSelectEvent.h"
#include "ui/UILabelEx.h"

DESCRIBE(NewChatSelect, NewEventDispatcher) {
  PARTS(LabelEx);
  HANDLERS(OnClick);
}

void NewChatSelect::init(PopNewChatSelect_SelectType type) {
  currType = type;
  LabelEx->text(Conf::LangMappingKeys::GetString(EnumExAttribute::GetName(type)));
}

void NewChatSelect::init(NewChatInfoPop_SelectType type) {
  newCurrType = type;
  LabelEx->text(Conf::LangMappingKeys::GetString(EnumExAttribute::GetName(type)));
}

void NewChatSelect::OnClick() {
  DispatchEvent(std::make_shared<NewChatSelectEvent>(NewChatSelectEvent::CLICK));
}
