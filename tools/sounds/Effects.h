#pragma once

#include "Sound.h"

struct Effect {
  // Begins chance anew before the sound beside it is made.
  struct Name {
    Name(const char* name) : text(name) { beginChance(text); }
    std::string text;
  };
  Name name;       // with its folder
  float loudness;  // of its loudest fifth of a second; what sounds often is quieter
  Sound sound;
};

std::vector<Effect> allEffects();
