// Uploads what a battle has changed in the opponent's record.
#pragma once

#include "net/requests/ZVSnsEvent.h"

class SetRoleVatEvent : public ZVSnsEvent {
 public:
  // False while an upload is on its way; the battle's end waits for it.
  static inline Static<bool> sReceived;

  // False when there is nothing to send. What is written counts as uploaded, unless the request
  // with which it travels is refused.
  bool setData(bool isPlayer);
  static bool SetSetRoleVat(ZVSnsEvent& upload, JsonMap& map, bool isPlayer);
  static std::shared_ptr<JsonMap> NewSetRoleVat(ZVSnsEvent& upload, bool isPlayer);

  void encode() override;
  void decode() override;

 private:
  static constexpr const char* api_name = "api.setRoleVar";
  DESCRIBED(SetRoleVatEvent)
};
