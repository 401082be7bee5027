#pragma once

#include "engine/object/Component.h"

class MsgGlobal : public Component {
 public:
  DESCRIBED(MsgGlobal)
};

class MsgColorful : public MsgGlobal {
 public:
  DESCRIBED(MsgColorful)
};

class MsgCommon : public MsgGlobal {
 public:
  DESCRIBED(MsgCommon)
};

class MsgDynamic : public MsgGlobal {
 public:
  DESCRIBED(MsgDynamic)
};

class MsgEmpire : public MsgGlobal {
 public:
  DESCRIBED(MsgEmpire)
};
