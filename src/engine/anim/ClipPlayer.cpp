#include "engine/anim/ClipPlayer.h"

DESCRIBE(ClipState) { FIELDS(clip, time, speed, wrap); }

bool ClipState::atEnd() const { NOT_BUILT(); }

DESCRIBE(ClipPlayer, Component) { PARTS(clips, clip, playsOnActivation); }

bool ClipPlayer::play() { NOT_BUILT(); }

bool ClipPlayer::play(const std::string& /*name*/) { NOT_BUILT(); }

void ClipPlayer::stop() { NOT_BUILT(); }

void ClipPlayer::rewind() { NOT_BUILT(); }

bool ClipPlayer::playing() const { NOT_BUILT(); }

std::shared_ptr<ClipState> ClipPlayer::state(const std::string& /*name*/) { NOT_BUILT(); }

void ClipPlayer::onEnable() { NOT_BUILT(); }

void ClipPlayer::onStep() { NOT_BUILT(); }

void ClipPlayer::onLateFrame() { NOT_BUILT(); }

bool ClipPlayer::play(const Ref<Clip>& /*clip*/) { NOT_BUILT(); }

std::shared_ptr<ClipState> ClipPlayer::stateOf(const Ref<Clip>& /*clip*/) { NOT_BUILT(); }

void ClipPlayer::begin() { NOT_BUILT(); }

void ClipPlayer::advance(float /*seconds*/) { NOT_BUILT(); }
