// The steps of a scene that explains pets: each waits for the player to do something.
#pragma once

#include "engine/object/Component.h"

namespace QelPet {

// Scoped, so a value needs an explicit cast before it can be passed to OnDispatch, which takes an
// int: PutMainPet goes in as 3.
enum class CinematicsEventSk : int {
  None = 0,
  Move = 1,
  ClickMainPet = 2,
  PutMainPet = 3,
  ClickGround = 4
};

struct ICinematicsObserver {
  // Allows deletion through the interface pointer.
  virtual ~ICinematicsObserver() = default;
  virtual void OnDispatch(int sk) = 0;
  DESCRIBED(ICinematicsObserver)
};

struct ICinematicsMaster {
  virtual ~ICinematicsMaster() = default;
  // A raw pointer keeps nothing alive, so an observer should be removed before it is destroyed.
  virtual void AddCinematicsObserver(ICinematicsObserver* observer) = 0;
  virtual void RemoveCinematicsObserver(ICinematicsObserver* observer) = 0;
  DESCRIBED(ICinematicsMaster)
};

// The base step is not an observer itself; each derived step adds that interface.
class UIPetCinematicsStep : public Component {
 public:
  // Not virtual, so the derived steps share this one way of being set up.
  void SetStepData(ICinematicsMaster* master, Node* ckBox, const Action& next);
  virtual void Play();
  virtual void Stop();

 protected:
  Ref<Node> goCkBox;
  Action mCkDlg;
  // Null until a master is assigned, so a step has to be given its data before it uses this.
  ICinematicsMaster* mMaster = nullptr;
  bool mPlaying = false;
  DESCRIBED(UIPetCinematicsStep)
};

// Being an observer as well as a step, it can be passed straight to AddCinematicsObserver.
class UIPetCinematicsClickGround : public UIPetCinematicsStep, public ICinematicsObserver {
 public:
  void Play() override;
  void Stop() override;
  void OnDispatch(int sk) override;
  DESCRIBED(UIPetCinematicsClickGround)
};

class UIPetCinematicsClickMainPet : public UIPetCinematicsStep, public ICinematicsObserver {
 public:
  Ref<Node> pfbArrow;

  void Play() override;
  void Stop() override;
  void OnDispatch(int sk) override;
  DESCRIBED(UIPetCinematicsClickMainPet)
};

class UIPetCinematicsPutMainPet : public UIPetCinematicsStep, public ICinematicsObserver {
 public:
  void Play() override;
  void Stop() override;
  void OnDispatch(int sk) override;
  DESCRIBED(UIPetCinematicsPutMainPet)
};

}  // namespace QelPet
