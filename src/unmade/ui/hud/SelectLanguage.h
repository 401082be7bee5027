// Marks a button of the settings' language page.
#pragma once

#include "engine/object/Component.h"

class SelectLanguage : public Component {
 public:
  std::string m_Language = "EN";
  DESCRIBED(SelectLanguage)
};
