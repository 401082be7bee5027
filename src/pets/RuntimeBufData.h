#pragma once

namespace QelPet {

struct RuntimeBufData {
  DESCRIBED(RuntimeBufData)
};

}  // namespace QelPet
