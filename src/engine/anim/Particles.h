// A cloud of small pictures that are born, fly and fade: fire, sparks, smoke, loot. It only looks
// good: nothing in the game depends on where a particle is.
#pragma once

#include "engine/draw/Drawable.h"

class Particles : public Drawable {
 public:
  std::string picture;  // a soft dot when empty
  bool playsOnActivation = true;
  bool emission = true;

  float delay = 0;     // seconds before the first is born
  float duration = 0;  // how long they are born; 0 until it is stopped
  float rate = 10;     // born in a second
  int burst = 0;       // born at once at the start
  float playSpeed = 1;

  // Of each particle. Lengths are in units of the node, whose scale counts when it is born.
  float lifetime = 1;
  float startSize = 0.2f, endSize = 0;
  Color startColor, endColor{1, 1, 1, 0};  // the end colour is multiplied with the start colour
  Vec3 velocity{0, 1, 0};
  float spread = 0.3f;  // how much each velocity differs, in units a second
  float radius = 0;     // of the ball in which they are born
  float gravity = 0;    // units a second, each second, downwards

  // With `below` for all particles below this node too.
  void play(bool below = true);
  void pause(bool below = true);
  void stop(bool below = true);  // none is born any more; those that live go on
  void clear(bool below = true);

  bool playing() const;                 // begun, and neither paused, stopped nor over
  bool stopped() const;                 // never begun, stopped, or over
  bool alive(bool below = true) const;  // one lives or is still to be born

  void draw(Canvas& canvas, const Camera& camera) override;
  void onEnable() override;
  void onDisable() override;
  void onLateFrame() override;

 private:
  struct Particle {
    Vec3 position, velocity;
    float age = 0, scale = 1;
  };
  enum class Phase { Stopped, Playing, Paused };

  void each(bool below, const std::function<void(Particles&)>& call);
  bool toCome() const;  // some are still to be born
  void emit(float seconds);
  void bear();

  std::vector<Particle> particles_;
  Phase phase_ = Phase::Stopped;
  float time_ = 0;  // since play, at its own speed
  float due_ = 0;   // particles to be born, with the share of the next one
  bool burstToCome_ = false;
  DESCRIBED(Particles)
};
