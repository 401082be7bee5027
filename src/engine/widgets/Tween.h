// Changes a node's place, size, colour or alpha over time, also while the game stands still. A
// tween runs while it is enabled and disables itself at its end. Beginning one on a node replaces
// the running one of its kind; it starts at the present value unless `from` is set afterwards.
#pragma once

#include "engine/object/Component.h"
#include "engine/widgets/Spring.h"

class Tween : public Component {
 public:
  enum class Play { Once, Loop, PingPong };
  float duration = 1, delay = 0;
  bool easeIn = false, easeOut = false;
  Play play = Play::Once;
  Delegate<void(Tween*)> finished;  // at each end of one that plays once

  void forward();  // both go on from where it stands
  void backward();
  void reset();  // back to the start, and its delay again
  float share() const { return share_; }
  void onEnable() override;
  void onLateFrame() override;

 protected:
  virtual void show(float share) = 0;
  // The node's tween of this class, ready to play anew.
  template <class T>
  static T& begin(Node& node, float seconds);

 private:
  void restart();
  float eased() const;

  RealTimer timer_;
  float share_ = 0, waited_ = 0;
  int direction_ = 1;
  DESCRIBED(Tween)
};

class TweenPosition : public Tween {
 public:
  Vec3 from, to;
  static TweenPosition& begin(Node& node, float seconds, Vec3 to);
  void show(float share) override;
  DESCRIBED(TweenPosition)
};

class TweenScale : public Tween {
 public:
  Vec3 from{1, 1, 1}, to{1, 1, 1};
  static TweenScale& begin(Node& node, float seconds, Vec3 to);
  void show(float share) override;
  DESCRIBED(TweenScale)
};

class TweenColor : public Tween {
 public:
  Color from, to;
  static TweenColor& begin(Node& node, float seconds, Color to);
  void show(float share) override;
  DESCRIBED(TweenColor)
};

class TweenAlpha : public Tween {
 public:
  float from = 1, to = 1;
  static TweenAlpha& begin(Node& node, float seconds, float to);
  void show(float share) override;
  DESCRIBED(TweenAlpha)
};
