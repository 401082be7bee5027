// Opens the first link of the labels below it in the browser.
#pragma once

#include "engine/object/Component.h"

class OpenURLOnClick : public Component {
 public:
  std::vector<std::string> ReadUrls() const;
  void OnClick();
  DESCRIBED(OpenURLOnClick)
};
