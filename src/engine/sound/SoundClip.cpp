#include "engine/sound/SoundClip.h"

DESCRIBE(SoundClip, Asset) { FIELDS(length); }

Ref<SoundClip> SoundClip::decode(std::string /*name*/, std::string_view /*bytes*/) { NOT_BUILT(); }

Ref<SoundClip> SoundClip::load(const std::string& /*file*/) { NOT_BUILT(); }

SoundClip::~SoundClip() { NOT_BUILT(); }
