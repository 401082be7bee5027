// Visits the sender of a line.
#pragma once

#include "engine/object/Component.h"

class Label;

// Init fills in the ids that OnVisitClick and MessageId read, so it must come before either is
// used.
class ChatPopupUI : public Component {
 public:
  Ref<Node> m_TsfRoot, m_BackgroundRoot, m_BackgroundSprite;
  Ref<Label> m_MainName;

  void Init(const std::string& name, const std::string& playerId, Vec3 position,
            const std::string& messageId, float screenHeight);
  void OnVisitClick();
  const std::string& MessageId() const { return MessageID; }

 private:
  // One static value, so the latest Init of any popup overwrites it.
  static Vec3& sClickPosition();

  std::string PlayerUID, MessageID;
  DESCRIBED(ChatPopupUI)
};
