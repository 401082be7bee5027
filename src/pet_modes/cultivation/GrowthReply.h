// What came back from a request that lets a pet grow.
#pragma once

#include "pets/requests/PetCultivateData.h"

namespace QelPet {

// None when the request was refused; the pet manager has told why.
template <class Request>
std::shared_ptr<PetCultivateData> granted(const std::shared_ptr<ZVSnsEvent>& request) {
  const auto growth = std::dynamic_pointer_cast<Request>(request);
  const auto reply = growth ? growth->Data() : nullptr;
  return reply && reply->code == 0 && reply->pet ? reply : nullptr;
}

}  // namespace QelPet
