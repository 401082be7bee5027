#include "social/broadcast/UIMsgSelector.h"

DESCRIBE_ENUM(UIMsgSelector_GlobalMsgType) {
  MEMBERS(IBI_COMMON_MESSAGE, IBI_EMPIRE_MESSAGE, IBI_COLORFUL_MESSAGE, IBI_DYNAMIC_MESSAGE);
}

DESCRIBE(UIMsgSelector, Component) {
  PARTS(msgType, txtType, goMark);
  HANDLERS(OnClick);
}

void UIMsgSelector::OnClick() { NOT_BUILT(); }

void UIMsgSelector::refresh() { NOT_BUILT(); }

void UIMsgSelector::setMark(bool /*show*/) { NOT_BUILT(); }
