#pragma once

#include "engine/object/Component.h"

namespace QelPet {

enum class CinematicsEventSk : int {};

struct ICinematicsMaster {
  virtual ~ICinematicsMaster() = default;
  DESCRIBED(ICinematicsMaster)
};

struct ICinematicsObserver {
  virtual ~ICinematicsObserver() = default;
  DESCRIBED(ICinematicsObserver)
};

class UIPetCinematicsStep : public Component {
 public:
  DESCRIBED(UIPetCinematicsStep)
};

class UIPetCinematicsClickGround : public UIPetCinematicsStep, public ICinematicsObserver {
 public:
  DESCRIBED(UIPetCinematicsClickGround)
};

class UIPetCinematicsClickMainPet : public UIPetCinematicsStep, public ICinematicsObserver {
 public:
  DESCRIBED(UIPetCinematicsClickMainPet)
};

class UIPetCinematicsPutMainPet : public UIPetCinematicsStep, public ICinematicsObserver {
 public:
  DESCRIBED(UIPetCinematicsPutMainPet)
};

}  // namespace QelPet
