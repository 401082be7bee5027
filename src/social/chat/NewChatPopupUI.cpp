/*
 * Describes a popup component by listing its parts and the six handlers for its clicks: visiting a
 * player or a guild, shielding, inviting, provoking and joining. The method bodies consist of the
 * NOT_BUILT macro alone, so no state passes between them and the arguments of Init are left
 * unnamed.
 */
#include "social/chat/NewChatPopupUI.h"

DESCRIBE(NewChatPopupUI, Component) {
  PARTS(m_TsfRoot, m_BackgroundRoot, m_BackgroundSprite, m_BtnVisit, m_BtnSheidl, m_BtnInvite,
        m_BtnVisitGuild, m_BtnProvoke, m_BtnJoin, m_BtnBG, l_delayTime);
  HANDLERS(OnVisitClick, OnVisitGuildClick, OnShieldClick, OnInviteClick, OnProvokeClick,
           OnJoinClick);
}

void NewChatPopupUI::onStart() { NOT_BUILT(); }

void NewChatPopupUI::Init(const std::shared_ptr<ZVMessage>& /*record*/, Vec3 /*position*/,
                          float /*halfHeight*/) {
  NOT_BUILT();
}

void NewChatPopupUI::OnVisitClick() { NOT_BUILT(); }

void NewChatPopupUI::OnVisitGuildClick() { NOT_BUILT(); }

void NewChatPopupUI::OnShieldClick() { NOT_BUILT(); }

void NewChatPopupUI::OnInviteClick() { NOT_BUILT(); }

void NewChatPopupUI::OnProvokeClick() { NOT_BUILT(); }

void NewChatPopupUI::OnJoinClick() { NOT_BUILT(); }

void NewChatPopupUI::CloudFadeInEnd() { NOT_BUILT(); }

Vec3& NewChatPopupUI::sClickPosition() { NOT_BUILT(); }
