// The steps of a scene that explains pets: each waits for the player to do something.
#pragma once

#include "engine/object/Component.h"

namespace QelPet {

// Passes through OnDispatch as a plain int and is compared by value, so sender and step must use
// the same numbers.
enum class CinematicsEventSk : int {
  None = 0,
  Move = 1,
  ClickMainPet = 2,
  PutMainPet = 3,
  ClickGround = 4
};

struct ICinematicsObserver {
  virtual ~ICinematicsObserver() = default;
  // Events of other kinds can arrive too, so the receiver has to compare sk itself.
  virtual void OnDispatch(int sk) = 0;
  DESCRIBED(ICinematicsObserver)
};

// Takes bare pointers and so no ownership by type. Event steps add themselves in OnShow and remove
// themselves in OnHide.
struct ICinematicsMaster {
  virtual ~ICinematicsMaster() = default;
  virtual void AddCinematicsObserver(ICinematicsObserver* observer) = 0;
  virtual void RemoveCinematicsObserver(ICinematicsObserver* observer) = 0;
  DESCRIBED(ICinematicsMaster)
};

// Used in the order SetStepData, Play, Stop. In its plain form a step shows its box while it
// plays.
class UIPetCinematicsStep : public Component {
 public:
  void SetStepData(ICinematicsMaster* master, Node* ckBox, const Action& next);
  void Play();
  void Stop();

 protected:
  virtual void OnShow();
  virtual void OnHide();
  // Only runs the callback; the step keeps playing until someone calls Stop.
  void Next() { mCkDlg(); }

  Ref<Node> goCkBox;
  ICinematicsMaster* mMaster = nullptr;  // that it lies in

 private:
  Action mCkDlg;
  // Private even to the concrete steps; only the event step, as a friend, reads it to drop events
  // outside Play and Stop.
  bool mPlaying = false;
  friend class UIPetCinematicsEventStep;
  DESCRIBED(UIPetCinematicsStep)
};

// Waits for one kind of event instead of a tap.
class UIPetCinematicsEventStep : public UIPetCinematicsStep, public ICinematicsObserver {
 public:
  void OnDispatch(int sk) override;

 protected:
  explicit UIPetCinematicsEventStep(CinematicsEventSk awaited = CinematicsEventSk::None)
      : mAwaited(awaited) {}
  void OnShow() override;
  void OnHide() override;

 private:
  // Fixed when the step is constructed.
  CinematicsEventSk mAwaited;
  DESCRIBED(UIPetCinematicsEventStep)
};

class UIPetCinematicsClickGround : public UIPetCinematicsEventStep {
 public:
  UIPetCinematicsClickGround() : UIPetCinematicsEventStep(CinematicsEventSk::ClickGround) {}

 protected:
  void OnShow() override;
  void OnHide() override;
  DESCRIBED(UIPetCinematicsClickGround)
};

class UIPetCinematicsClickMainPet : public UIPetCinematicsEventStep {
 public:
  // Visible only while the step plays and the main pet's card was found.
  Ref<Node> pfbArrow;

  UIPetCinematicsClickMainPet() : UIPetCinematicsEventStep(CinematicsEventSk::ClickMainPet) {}

 protected:
  void OnShow() override;
  void OnHide() override;
  DESCRIBED(UIPetCinematicsClickMainPet)
};

// Adds nothing but the return to normal speed, so it needs no OnHide of its own.
class UIPetCinematicsPutMainPet : public UIPetCinematicsEventStep {
 public:
  UIPetCinematicsPutMainPet() : UIPetCinematicsEventStep(CinematicsEventSk::PutMainPet) {}

 protected:
  void OnShow() override;
  DESCRIBED(UIPetCinematicsPutMainPet)
};

}  // namespace QelPet
