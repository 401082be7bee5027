#include "social/legacy_chat/ChatPopupUI.h"

#include "config/core/GameSettingsConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "scripting/Player2PlayerProxy.h"
#include "social/chat/NewChatManagerV2.h"
#include "social/legacy_chat/ChatManager.h"

DESCRIBE(ChatPopupUI, Component) {
  PARTS(m_TsfRoot, m_BackgroundRoot, m_BackgroundSprite, m_MainName);
  HANDLERS(OnVisitClick);
}

Vec3& ChatPopupUI::sClickPosition() {
  static Static<Vec3> place;
  return *place;
}

void ChatPopupUI::Init(const std::string& name, const std::string& playerId, Vec3 position,
                       const std::string& messageId, float screenHeight) {
  node().active(true);
  m_MainName->text(name);
  PlayerUID = playerId;
  MessageID = messageId;
  sClickPosition() = {node().position().x, position.y, position.z};
  const float y = m_TsfRoot->parent()->toLocal(sClickPosition()).y;
  const Vec3 place = m_TsfRoot->localPosition();
  m_TsfRoot->localPosition({place.x, y, place.z});
  // Its background must stay on the screen.
  const float half = m_BackgroundSprite->localScale().y / 2;
  float shift = 0;
  if (y + half > screenHeight) shift = screenHeight - y - half;
  if (y - half < -screenHeight) shift = half - y - screenHeight;
  m_BackgroundRoot->localPosition({0, half + shift, 0});
}

void ChatPopupUI::OnVisitClick() {
  Node& chat = Conf::GameSettingsConfManager::Instance()->NewChat()
                   ? NewChatManagerV2::instance()->node()
                   : ChatManager::instance()->node();
  chat.send("OnClickMove");
  QuvLua::Player2PlayerProxy::Instance()->BuildToFriend(PlayerUID, nullptr);
}
