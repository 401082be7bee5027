// NewChatInfoPop does this now.
// The menu for the sender of an older line.
#pragma once

#include "engine/object/Component.h"

// Pointers and references to these types need no more than their names here.
class Image;
class Label;
struct ZVMessage;

namespace protocol::s2c {
struct Scmd31001;
}  // namespace protocol::s2c

class NewChatPopupUI : public Component {
 public:
  Ref<Node> m_TsfRoot, m_BackgroundRoot, m_BackgroundSprite;
  Ref<Node> m_BtnVisit, m_BtnSheidl, m_BtnInvite, m_BtnVisitGuild, m_BtnProvoke, m_BtnJoin;
  Ref<Image> m_BtnBG;
  Ref<Label> l_delayTime;

  void onStart() override;
  void Init(const std::shared_ptr<ZVMessage>& record, Vec3 position, float halfHeight);
  void OnVisitClick();
  void OnVisitGuildClick();
  void OnShieldClick();
  void OnInviteClick();
  void OnProvokeClick();
  void OnJoinClick();
  void CloudFadeInEnd();

 private:
  bool ReadSender(const ZVMessage& record, std::string& id);
  // Null for world means that the record is not a Scmd31001; height is both input and result.
  void ShowActions(const protocol::s2c::Scmd31001* world, float& height, float step);
  static Vec3& sClickPosition();

  // MessageID is set when the menu opens, so that a repeated call for the same line can be
  // recognised.
  std::string PlayerUID, Name, MessageID;
  // This and the two strings below are filled from Scmd31001 records alone; -1 stands for no
  // alliance.
  int BannerId = -1;
  std::string GuildID, GuildName;
  // 0 means not read yet; the first Init that opens the menu takes it from the background's scale.
  float defaultHeight = 0;
  bool isRecruit = false;
  DESCRIBED(NewChatPopupUI)
};
