// Plays clips on its node, one at a time. Playing goes on from where the clip's state stands, so a
// clip is played backwards by giving it a negative speed and its end as the time.
#pragma once

#include "engine/anim/ClipState.h"
#include "engine/object/Component.h"

class ClipTargets;

class ClipPlayer : public Component {
 public:
  std::vector<Ref<Clip>> clips;
  Ref<Clip> clip;  // the default one; may be none
  bool playsOnActivation = true;

  // False when there is no such clip; nothing changes then.
  bool play();
  bool play(const std::string& name);
  void stop();    // and back to the start
  void rewind();  // all clips, without stopping
  // Still true in the frame step after a clip has come to its end, so that its state can be seen.
  bool playing() const;

  // None when it has no such clip. A state stays the same object as long as the player lives.
  std::shared_ptr<ClipState> state(const std::string& name);

  void onEnable() override;
  void onStep() override;
  void onLateFrame() override;

 private:
  Ref<Clip> find(const std::string& name) const;
  std::shared_ptr<ClipState> stateOf(const Ref<Clip>& clip);
  bool play(const Ref<Clip>& clip);
  void begin();
  void advance(float seconds);

  std::vector<std::shared_ptr<ClipState>> states_;
  std::shared_ptr<ClipState> current_;  // none while nothing plays
  std::shared_ptr<ClipTargets> targets_;
  bool activated_ = false;  // the automatic play is still to begin
  double begun_ = -1;       // the frame in which the present play began
  DESCRIBED(ClipPlayer)
};
