/*
 * Lists the reply's fields and the request's name, and turns the received data into a
 * NewbieUnionData when Data() is called.
 */
#include "alliance/guild/QelGetNewbieUnionEvent.h"

#include "net/requests/Reply.h"

DESCRIBE(NewbieUnionData) { FIELDS(auto_, union_id, flag, code, message); }

namespace QelTut {

DESCRIBE(QelGetNewbieUnionEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<NewbieUnionData> QelGetNewbieUnionEvent::Data() {
  return recordOf<NewbieUnionData>(RecvData());
}

}  // namespace QelTut
