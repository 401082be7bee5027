// Sends troops to a member of the alliance who asked for them.
#pragma once

#include "engine/object/Component.h"

class Grid;
class Label;
class SendSelectSoldier;
class UiRoot;

class SendSoldierPanel : public Component {
 public:
  // Half the height of the panel, in the units of its local position; init keeps this much room
  // above and below the centre.
  float halfPanelHight = 150;
  Ref<Label> lblNum;
  Ref<Grid> m_SendSoldierCardGrid;
  Ref<SendSelectSoldier> pfbCard;

  // Can be called again for another request; the cards are kept and filled anew.
  void init(const std::string& messageId, const std::string& playerId, float x, float y, float z);
  void SetSentNumbers(int count, const std::string& messageId);
  void UpdataSoliderCard();
  const std::string& MessageId() const { return msgID; }
  void OnClickClose();

 private:
  void ShowCards(const std::string& playerId);

  float hight = 0;
  Ref<UiRoot> mUIRoot;
  // One for each row that ShowCards accepts, in the order of the table.
  std::vector<Ref<SendSelectSoldier>> mSendSoldierCards;
  std::string msgID;
  DESCRIBED(SendSoldierPanel)
};
