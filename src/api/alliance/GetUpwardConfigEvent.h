// The ladder: its configuration, the player's place on it, and whether something is new there.
#pragma once

#include "net/requests/ZVSnsEvent.h"

// Declarations are enough while this header names the types only inside shared_ptr; code that
// reads a record must include its full definition.
struct LadderConfgData;
struct LadderData;
struct UpwardsStateData;

class GetUpwardConfigEvent : public ZVSnsEvent {
 public:
  std::shared_ptr<LadderConfgData> Data();

 private:
  static constexpr const char* api_name = "Upward.getUpwardConfig";
  DESCRIBED(GetUpwardConfigEvent)
};

class GetUpwardDataEvent : public ZVSnsEvent {
 public:
  // Only stores the flag. encode() puts it into the request, so set it before that.
  void SetUpdateFlag(int flag) { need_update = flag; }
  std::shared_ptr<LadderData> GetData();

  void encode() override;

 private:
  static constexpr const char* api_name = "upward.getUpwardData";

  // Goes out as -1 if SetUpdateFlag() was not called, as encode() adds the key in any case.
  int need_update = -1;
  DESCRIBED(GetUpwardDataEvent)
};

class GetUpwardStateEvent : public ZVSnsEvent {
 public:
  std::shared_ptr<UpwardsStateData> Data();

 private:
  static constexpr const char* api_name = "upward.getUpwardUpdate";
  DESCRIBED(GetUpwardStateEvent)
};
