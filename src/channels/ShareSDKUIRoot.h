/*
 * Declares the share button and the share panel as components.
 */
#pragma once

#include "engine/object/Component.h"

class ShareSDKShareBtn : public Component {
 public:
  DESCRIBED(ShareSDKShareBtn)
};

class ShareSDKUIRoot : public Component {
 public:
  DESCRIBED(ShareSDKUIRoot)
};
