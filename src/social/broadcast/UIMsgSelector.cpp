/*
 * Stands for one kind of broadcast in the chooser. A click hands the selector itself to
 * evtOnMsgTypeChanged and changes nothing here; the mark is set from outside through setMark.
 */
#include "social/broadcast/UIMsgSelector.h"

#include "core/json/EnumExAttribute.h"
#include "engine/object/Node.h"
#include "ui/texts_and_pictures/UILabelEx.h"

DESCRIBE_ENUM(UIMsgSelector_GlobalMsgType) {
  MEMBERS(IBI_COMMON_MESSAGE, IBI_EMPIRE_MESSAGE, IBI_COLORFUL_MESSAGE, IBI_DYNAMIC_MESSAGE);
}

DESCRIBE(UIMsgSelector, Component) {
  PARTS(msgType, txtType, goMark);
  HANDLERS(OnClick);
}

void UIMsgSelector::onStart() { refresh(); }

void UIMsgSelector::OnClick() { evtOnMsgTypeChanged(this); }

void UIMsgSelector::refresh() { txtType->localizationId(TextKey()); }

// The key is the name EnumExAttribute holds for the value, so the label follows msgType.
std::string UIMsgSelector::TextKey() const { return EnumExAttribute::GetName(msgType); }

void UIMsgSelector::setMark(bool show) { goMark->active(show); }
