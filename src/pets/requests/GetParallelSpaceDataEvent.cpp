/*
 * Reads the replies to asking about the third map and to opening it into one status record,
 * through a shared helper.
 */
#include "pets/requests/GetParallelSpaceDataEvent.h"

#include "net/requests/Reply.h"
#include "pets/collection/PetDungeonData.h"

namespace QelPet {

// None in a reply without the record.
static std::shared_ptr<PetSingleMapOpenStatus> statusIn(const JsonValue& reply) {
  const auto told = recordOf<GetParallelSpaceDataEvent::ServerData>(reply);
  const auto& status = told->singleChallengeMapOpenStatus;
  // Without the record, the code and message of the reply are lost to the caller too.
  if (!status) return nullptr;
  // These two stand beside the record in the reply, and callers of Data() see only the record.
  status->code = told->code;
  status->msg = told->msg;
  return status;
}

DESCRIBE(GetParallelSpaceDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<PetSingleMapOpenStatus> GetParallelSpaceDataEvent::Data() {
  return statusIn(RecvData());
}

DESCRIBE(GetParallelSpaceDataEvent::ServerData) { FIELDS(code, msg, singleChallengeMapOpenStatus); }

DESCRIBE(UnlockParallelSpaceDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<PetSingleMapOpenStatus> UnlockParallelSpaceDataEvent::Data() {
  return statusIn(RecvData());
}

}  // namespace QelPet
