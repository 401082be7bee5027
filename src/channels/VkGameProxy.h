#pragma once

#include "engine/object/Component.h"

class MaGameBaseAPI : public Component {
 public:
  DESCRIBED(MaGameBaseAPI)
};

class MaGameProxy : public MaGameBaseAPI {
 public:
  DESCRIBED(MaGameProxy)
};

class OdnoklassnikiWebplayerAPI : public Component {
 public:
  DESCRIBED(OdnoklassnikiWebplayerAPI)
};

class OkGameProxy : public OdnoklassnikiWebplayerAPI {
 public:
  DESCRIBED(OkGameProxy)
};

class VkGameBaseAPI : public Component {
 public:
  DESCRIBED(VkGameBaseAPI)
};

class VkGameProxy : public VkGameBaseAPI {
 public:
  DESCRIBED(VkGameProxy)
};
