#include "engine/anim/SpriteAnimator.h"

DESCRIBE(SpriteClip) { FIELDS(name, frames, events, rate, wrap); }

DESCRIBE(SpriteClips, Asset) { FIELDS(clips); }

const SpriteClip* SpriteClips::find(std::string_view /*clip*/) const { NOT_BUILT(); }

DESCRIBE(SpriteAnimator, Component) {
  PARTS(clips, defaultClip, playsOnActivation, event, completed, rate, wrap);
}

bool SpriteAnimator::has(std::string_view /*clip*/) const { NOT_BUILT(); }

const SpriteClip* SpriteAnimator::current() const { NOT_BUILT(); }

int SpriteAnimator::frameCount() const { NOT_BUILT(); }

bool SpriteAnimator::play() { NOT_BUILT(); }

bool SpriteAnimator::play(const std::string& /*clip*/) { NOT_BUILT(); }

void SpriteAnimator::stop() { NOT_BUILT(); }

bool SpriteAnimator::playing() const { NOT_BUILT(); }

int SpriteAnimator::frame() const { NOT_BUILT(); }

void SpriteAnimator::frame(int /*place*/) { NOT_BUILT(); }

void SpriteAnimator::onEnable() { NOT_BUILT(); }

void SpriteAnimator::onStep() { NOT_BUILT(); }

void SpriteAnimator::onLateFrame() { NOT_BUILT(); }

void SpriteAnimator::advance(float /*seconds*/) { NOT_BUILT(); }

void SpriteAnimator::show() { NOT_BUILT(); }
