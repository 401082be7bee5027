#pragma once

namespace Conf {

struct LangMappingKeys {
  DESCRIBED(LangMappingKeys)
};

}  // namespace Conf
