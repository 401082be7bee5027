/*
 * Bears, moves and draws short-lived particles. The late frame ages and moves the living ones,
 * drops those past their lifetime, and then lets emit() turn the time gone by into a number of
 * births. Particles are kept in world space with the node's scale at their birth, so they don't
 * follow the node afterwards. Size and colour aren't stored but worked out from the age when
 * drawing. Stopping ends only the births, while pausing also halts the living.
 */
#include "engine/anim/Particles.h"

#include "engine/camera/Camera.h"
#include "engine/draw/Atlas.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"

DESCRIBE(Particles, Drawable) {
  PARTS(picture, playsOnActivation, emission, delay, duration, rate, burst, playSpeed, lifetime,
        startSize, endSize, startColor, endColor, velocity, spread, radius, gravity);
  CLASS_MARK(StepOrder{StepOrder::animation});
}

namespace {

constexpr int mostParticles = 500;

// Chance of their own, shared by all: they must not draw from any that a battle repeats.
struct Chance {
  std::uint32_t state = 1;
  float operator()() {  // from -1 to 1
    // The unsigned state is meant to wrap around. Its upper 24 bits divided by 2^23 lie from 0 to
    // just under 2, so the result lies from -1 to just under 1.
    state = state * 1664525 + 1013904223;
    return static_cast<float>(state >> 8) / (1 << 23) - 1;
  }
  Vec3 direction() {  // anywhere in the ball of radius 1
    for (;;) {
      const Vec3 found((*this)(), (*this)(), (*this)());
      // Points in the corners of the cube are drawn again, which keeps the directions even; about
      // every second try succeeds.
      if (found.lengthSquared() <= 1) return found;
    }
  }
};
Static<Chance> chance_;

struct Dot {
  Ref<Texture> texture;
  Dot() {
    constexpr int size = 32;
    texture = Texture::create("dot", size, size);
    for (int i = 0; i < size * size; ++i) {
      const Vec2 away{static_cast<float>(i % size) - (size - 1) / 2.0f,
                      static_cast<float>(i / size) - (size - 1) / 2.0f};
      const float light = num::clamp(1 - away.length() / (size / 2), 0.0f, 1.0f);
      std::uint8_t* const pixel = &texture->pixels[static_cast<std::size_t>(i) * 4];
      std::fill_n(pixel, 3, std::uint8_t{255});
      // The square falloff keeps the middle full and the rim soft: light 0.5 gives 255 * 0.5 *
      // 1.5, an alpha of 191.
      pixel[3] = static_cast<std::uint8_t>(255 * light * (2 - light));
    }
    texture->changed();
  }
};
Static<Dot> dot_;

}  // namespace

void Particles::each(bool below, const std::function<void(Particles&)>& call) {
  if (!below) return call(*this);
  for (Particles* one : node().allBelow<Particles>(true)) call(*one);
}

void Particles::play(bool below) {
  each(below, [](Particles& one) {
    // Only a stopped cloud starts over. A paused one goes on with its time, its share of the next
    // birth and a burst still to come.
    if (one.phase_ == Phase::Stopped) {
      one.time_ = one.due_ = 0;
      one.burstToCome_ = true;
    }
    one.phase_ = Phase::Playing;
  });
}
void Particles::pause(bool below) {
  each(below, [](Particles& one) {
    if (one.phase_ == Phase::Playing) one.phase_ = Phase::Paused;
  });
}
void Particles::stop(bool below) {
  each(below, [](Particles& one) { one.phase_ = Phase::Stopped; });
}
void Particles::clear(bool below) {
  each(below, [](Particles& one) { one.particles_.clear(); });
}

bool Particles::playing() const { return phase_ == Phase::Playing; }
bool Particles::stopped() const { return phase_ == Phase::Stopped; }

bool Particles::toCome() const {
  return phase_ != Phase::Stopped && emission && (duration <= 0 || time_ < delay + duration);
}

bool Particles::alive(bool below) const {
  bool any = false;
  // each() isn't const because other calls change particles through it; this one only reads.
  const_cast<Particles*>(this)->each(
      below, [&](Particles& one) { any |= !one.particles_.empty() || one.toCome(); });
  return any;
}

void Particles::onEnable() {
  if (playsOnActivation) play(false);
}

void Particles::onDisable() {
  phase_ = Phase::Stopped;
  particles_.clear();
}

void Particles::onLateFrame() {
  if (phase_ == Phase::Paused) return;
  const float seconds = Clock::frameTime() * playSpeed;
  for (Particle& one : particles_) {
    one.age += seconds;
    // Gravity is in units of the node, so it takes the scale from birth, as the velocity did in
    // bear().
    one.velocity.y -= gravity * one.scale * seconds;
    one.position += one.velocity * seconds;
  }
  std::erase_if(particles_, [this](const Particle& one) { return one.age >= lifetime; });
  if (phase_ != Phase::Playing) return;
  emit(seconds);
  // It counts as playing until the last particle is gone, not just until the last birth.
  if (duration > 0 && time_ >= delay + duration && particles_.empty()) phase_ = Phase::Stopped;
}

void Particles::emit(float seconds) {
  // Time before the delay bears nothing: with a delay of 0.5, a step from 0.4 to 0.6 counts as 0.1
  // seconds.
  const float before = std::max(time_, delay);
  time_ += seconds;
  // The time has moved on already, so a spell without emission isn't made up for later. A burst
  // not yet given waits through it.
  if (!emission || time_ < delay || (duration > 0 && before >= delay + duration)) return;
  if (std::exchange(burstToCome_, false)) due_ += static_cast<float>(burst);
  due_ = std::min(due_ + rate * (time_ - before), static_cast<float>(mostParticles));
  // The fraction stays for the next frame: at rate 10 and 0.016 seconds a frame, 0.16 is added
  // each time and the seventh frame bears one.
  for (; due_ >= 1; --due_) {
    // When the cloud is full, due births are dropped rather than put off, since the count goes
    // down all the same.
    if (particles_.size() < mostParticles) bear();
  }
}

void Particles::bear() {
  // Without the sign, as a mirrored node would otherwise turn the flight around.
  const float scale = std::abs(node().worldScale().y);
  const Vec3 flight = node().directionToWorld(velocity) + chance_->direction() * spread;
  particles_.push_back({node().toWorld(chance_->direction() * radius), flight * scale, 0, scale});
}

void Particles::draw(Canvas& canvas, const Camera& camera) {
  const Atlas::Frame* frame = nullptr;
  if (!picture.empty()) {
    const Ref<Atlas> atlas = Atlas::holding(picture);
    frame = atlas ? atlas->frame(picture) : Atlas::standIn(picture);
  }
  const Ref<Texture> texture = frame ? frame->texture : dot_->texture;
  if (!texture) return;
  const Rect source =
      frame ? frame->outer
            : Rect{0, 0, static_cast<float>(texture->width), static_cast<float>(texture->height)};
  // A camera size is half the visible height: 1080 pixels at size 5 make 108 pixels a unit.
  const float pixels = camera.pixels().height / 2 / camera.size;  // of one unit of the world
  for (const Particle& one : particles_) {
    const float share = one.age / lifetime;
    const float half = num::lerp(startSize, endSize, share) * one.scale * pixels / 2;
    const Vec2 at = camera.toCanvas(one.position);
    // The tint goes from white to the end colour, so a particle begins in exactly the start
    // colour.
    canvas.quad(texture, source,
                {at + Vec2{-half, -half}, at + Vec2{half, -half}, at + Vec2{half, half},
                 at + Vec2{-half, half}},
                startColor * Color::lerp(Color::white(), endColor, share));
  }
}
