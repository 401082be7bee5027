/*
 * Declares CloudFadeUI as a Component, with its description in the source file.
 */
#pragma once

#include "engine/object/Component.h"

class CloudFadeUI : public Component {
 public:
  DESCRIBED(CloudFadeUI)
};
