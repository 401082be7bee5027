// Troops for the alliance castle: asking the members for some, and giving one.
#pragma once

#include "net/requests/ZVSnsEvent.h"

enum QELObjectID : int;

class SendSoliderRequestEvent : public ZVSnsEvent {
 public:
  void SetRequestData(int curr, int max);  // housing space

 private:
  static constexpr const char* api_name = "boardcast.broadcastSoliderRequest";
  DESCRIBED(SendSoliderRequestEvent)
};

class SendSoldierEvent : public ZVSnsEvent {
 public:
  QELObjectID SoldierID{};

  static inline Static<int> sOverHintCount;  // how often the player was told of no more awards

  void setData(const std::string& messageID, const std::string& targetID, QELObjectID soldierID);
  bool getData();  // gives the player the award; false when the castle is full
  std::string GetMessageID();

 private:
  static constexpr const char* api_name = "union.sendSoldierV2";
  DESCRIBED(SendSoldierEvent)
};
