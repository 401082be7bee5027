#pragma once

namespace Conf {

struct NewTutorialsTemplateConf {
  DESCRIBED(NewTutorialsTemplateConf)
};

}  // namespace Conf
