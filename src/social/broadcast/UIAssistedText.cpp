#include "social/broadcast/UIAssistedText.h"

DESCRIBE_ENUM(MsgType) { MEMBERS(Gm, Player); }

DESCRIBE(MsgConfig) { FIELDS(type, message, times); }

DESCRIBE(UIAssistedText, AUiPop) { PARTS(txtMsg, startPos, speed); }

Ref<UIAssistedText> UIAssistedText::Instance() { NOT_BUILT(); }

void UIAssistedText::onWake() { NOT_BUILT(); }

void UIAssistedText::onFrame() { NOT_BUILT(); }

void UIAssistedText::addGmText(const std::string& /*text*/, int /*times*/) { NOT_BUILT(); }

void UIAssistedText::addPlayerText(const std::string& /*text*/, int /*times*/) { NOT_BUILT(); }

DESCRIBE(UIMarqueeCreator, Component) { PARTS(rootUIMarquee); }

void UIMarqueeCreator::onStart() { NOT_BUILT(); }
