// Plays clips on its node, one at a time. Playing goes on from where the clip's state stands, so a
// clip is played backwards by giving it a negative speed and its end as the time.
#pragma once

#include "engine/anim/Clip.h"
#include "engine/object/Component.h"

class ClipTargets;

// How one player stands with one clip. Everything can be written while it plays.
struct ClipState {
  Ref<Clip> clip;
  float time = 0;   // seconds from the start of the clip
  float speed = 1;  // below 0 backwards
  Wrap wrap = Wrap::Once;

  float length() const { return clip ? clip->length() : 0; }
  bool atEnd() const;  // nothing is left to play in its direction
  DESCRIBED(ClipState)
};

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
  bool play(const Ref<Clip>& clip);
  std::shared_ptr<ClipState> stateOf(const Ref<Clip>& clip);
  void begin();
  void advance(float seconds);

  std::vector<std::shared_ptr<ClipState>> states_;
  std::shared_ptr<ClipState> current_;
  std::shared_ptr<ClipTargets> targets_;  // of the current clip
  bool activated_ = false;                // the automatic play is still to begin
  double begun_ = -1;                     // the frame in which the current play began
  DESCRIBED(ClipPlayer)
};
