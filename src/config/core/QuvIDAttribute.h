#pragma once

namespace Conf {

struct QuvIDAttribute {
  DESCRIBED(QuvIDAttribute)
};

struct QuvSkillIDAttribute {
  DESCRIBED(QuvSkillIDAttribute)
};

}  // namespace Conf
