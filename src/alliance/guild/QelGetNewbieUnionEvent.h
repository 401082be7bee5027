// Asks the server for an alliance that suits a new player.
#pragma once

#include "net/requests/ZVSnsEvent.h"

struct NewbieUnionData {
  int auto_ = 0;
  std::string union_id;
  int flag = 0;  // of its banner
  int code = 0;
  std::string message;
  DESCRIBED(NewbieUnionData)
};

namespace QelTut {

class QelGetNewbieUnionEvent : public ZVSnsEvent {
 public:
  std::shared_ptr<NewbieUnionData> Data();

 private:
  static constexpr const char* api_name = "union.getNewbieUnion";
  DESCRIBED(QelGetNewbieUnionEvent)
};

}  // namespace QelTut
