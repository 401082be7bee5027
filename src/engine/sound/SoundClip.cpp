/*
 * Reads a sound file and decodes it; an unreadable one gives no clip.
 */
#include "engine/sound/SoundClip.h"

#include "engine/store/Files.h"

DESCRIBE(SoundClip, Asset) { FIELDS(length); }

Ref<SoundClip> SoundClip::load(const std::string& file) {
  const std::optional<std::string> bytes = Files::read(file);
  return bytes ? decode(file, *bytes) : nullptr;
}
