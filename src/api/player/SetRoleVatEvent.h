// Uploads what a battle has changed in the opponent's record.
#pragma once

#include "net/requests/ZVSnsEvent.h"

class SetRoleVatEvent : public ZVSnsEvent {
 public:
  // False while an upload is on its way; the battle's end waits for it.
  static inline Static<bool> sReceived;

  // False when there is nothing to send. What is written counts as uploaded.
  bool setData(bool isPlayer);
  static bool SetSetRoleVat(JsonMap& map, bool isPlayer);
  static std::shared_ptr<JsonMap> NewSetRoleVat(bool isPlayer);

  void encode() override;
  void decode() override;

 private:
  static constexpr const char* api_name = "api.setRoleVar";
  DESCRIBED(SetRoleVatEvent)
};
