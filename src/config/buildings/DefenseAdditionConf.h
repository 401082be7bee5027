#pragma once

namespace Conf {

struct AdditionAttackConf {
  DESCRIBED(AdditionAttackConf)
};

struct AdditionBuildConf {
  DESCRIBED(AdditionBuildConf)
};

struct DefenseAdditionConf {
  DESCRIBED(DefenseAdditionConf)
};

struct DefenseAdditionUpConf {
  DESCRIBED(DefenseAdditionUpConf)
};

}  // namespace Conf
