#include "social/legacy_chat/ChatPopupUI.h"

DESCRIBE(ChatPopupUI, Component) {
  PARTS(m_TsfRoot, m_BackgroundRoot, m_BackgroundSprite, m_MainName);
  HANDLERS(OnVisitClick);
}

void ChatPopupUI::Init(const std::string& /*name*/, const std::string& /*playerId*/,
                       Vec3 /*position*/, const std::string& /*messageId*/,
                       float /*screenHeight*/) {
  NOT_BUILT();
}

void ChatPopupUI::OnVisitClick() { NOT_BUILT(); }

Vec3& ChatPopupUI::sClickPosition() { NOT_BUILT(); }
