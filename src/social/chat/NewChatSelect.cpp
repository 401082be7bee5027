#include "social/chat/NewChatSelect.h"

DESCRIBE(NewChatSelect, NewEventDispatcher) {
  PARTS(LabelEx);
  HANDLERS(OnClick);
}

void NewChatSelect::init(PopNewChatSelect_SelectType /*type*/) { NOT_BUILT(); }

void NewChatSelect::init(NewChatInfoPop_SelectType /*type*/) { NOT_BUILT(); }

void NewChatSelect::OnClick() { NOT_BUILT(); }
