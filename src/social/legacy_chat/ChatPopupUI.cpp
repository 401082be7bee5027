/*
 * Places a popup beside a chat line, keeps the sender's id and the message id given to Init, and
 * on a click starts a visit to that sender.
 */
#include "social/legacy_chat/ChatPopupUI.h"

#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/UiRoot.h"
#include "scripting/Player2PlayerProxy.h"
#include "social/chat/Chat.h"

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
  // It stands above the line, but no part of it beyond the screen.
  const float height = Ref(m_BackgroundSprite->get<Image>())->size().y;
  const float line = Ref(node().nearestAbove<UiRoot>())->node().toLocal(position).y;
  const float most = screenHeight / 2;
  // With a screen of 1000, a line at 450 and a height of 100, the bounds are -950 and -50, so the
  // popup moves down by 50. std::clamp needs ordered bounds, which hold while height is at most
  // screenHeight.
  const float shift = std::clamp(0.0f, -most - line, most - line - height);
  m_BackgroundRoot->localPosition({0, height / 2 + shift, 0});
}

void ChatPopupUI::OnVisitClick() {
  inChat([](auto& chat) { chat.node().send("OnClickMove"); });
  QuvLua::Player2PlayerProxy::Instance()->BuildToFriend(PlayerUID, nullptr);
}
