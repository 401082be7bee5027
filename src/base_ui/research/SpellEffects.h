// What a spell does at a level, in the numbers that screens show: one entry for each row.
#pragma once

enum QELObjectID : int;

struct SpellEffect {
  const char* icon;
  const char* key;                    // of its text
  float now = 0, next = 0, most = 0;  // at the level, the next one and the highest one
  const char* unit = "";
  bool grows = true;  // the next level is worth mentioning
};

std::vector<SpellEffect> spellEffects(QELObjectID spell, int level);
