// Shows the pictures of a clip on the sprite of its node, frame by frame. Frames can report: towers
// shoot and statues open on such reports, so whoever is listened to runs on the fixed steps, from
// the clip's data alone, whether or not there is a picture to show.
#pragma once

#include "engine/anim/Clip.h"
#include "engine/object/Component.h"

struct SpriteClip {
  std::string name;
  std::vector<std::string> frames;  // names of pictures
  std::vector<int> events;          // places of the frames that report, from 0
  float rate = 8;                   // frames a second
  Wrap wrap = Wrap::Loop;
  DESCRIBED(SpriteClip)
};

// The clips of one kind of unit or building.
class SpriteClips : public Asset {
 public:
  std::vector<SpriteClip> clips;
  const SpriteClip* find(std::string_view clip) const;
  DESCRIBED(SpriteClips)
};

class SpriteAnimator : public Component {
 public:
  Ref<SpriteClips> clips;
  std::string defaultClip;
  bool playsOnActivation = true;
  Action event;      // a frame that reports has been reached
  Action completed;  // a clip that plays once has come to its end
  // Of the present play, which takes them from its clip; both can be changed on the way.
  float rate = 0;
  Wrap wrap = Wrap::Loop;

  bool has(std::string_view clip) const;
  // The clip played last, before that the default one; none when it is missing.
  const SpriteClip* current() const;
  int frameCount() const;  // of the current clip

  // From the first frame. Without a name the default clip; false when it is missing.
  bool play();
  bool play(const std::string& clip);
  void stop();  // no report comes any more
  bool playing() const;
  int frame() const;
  void frame(int place);  // stops there; beyond the last frame it is the last

  void onEnable() override;
  void onStep() override;
  void onLateFrame() override;

 private:
  bool heard() const { return event || completed; }
  void begin();
  void advance(float seconds);
  bool report();
  void show();

  std::string clip_;
  mutable std::size_t place_ = 0;  // of the current clip
  float position_ = 0;             // in frames
  int reported_ = 0;               // frames of this pass that have been reached
  int plays_ = 0;                  // tells a new play from the one under way
  bool playing_ = false;
  bool activated_ = false;  // the automatic play is still to begin
  DESCRIBED(SpriteAnimator)
};
