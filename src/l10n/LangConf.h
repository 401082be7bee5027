#pragma once

namespace Conf {

struct LOrderAttribute {
  DESCRIBED(LOrderAttribute)
};

struct LangConf {
  DESCRIBED(LangConf)
};

struct LangHelp {
  DESCRIBED(LangHelp)
};

struct UJsonLang {
  DESCRIBED(UJsonLang)
};

}  // namespace Conf
