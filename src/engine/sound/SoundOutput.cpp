#include "engine/sound/SoundOutput.h"

bool SoundOutput::open() { NOT_BUILT(); }

bool SoundOutput::audible() { NOT_BUILT(); }
