/*
 * Declares the manager, its sound record and the enums that select sounds.
 */
#pragma once

#include "engine/object/Component.h"

/* The values are written out, so reordering the names does not renumber them. */
enum BGMIndex : int { BGM_BUILD = 0, BGM_WAR = 1 };

class QuvMusicManager : public Component {
 public:
  enum class SeType : int {};
  struct MusicConf {
    DESCRIBED(MusicConf)
  };
  DESCRIBED(QuvMusicManager)
};
