#pragma once

namespace VqJson {

struct RuntimeJSON {
  DESCRIBED(RuntimeJSON)
};

}  // namespace VqJson
