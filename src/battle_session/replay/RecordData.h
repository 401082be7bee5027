// One unit that entered the battlefield, for the replay.
#pragma once

struct AvatarData;

struct RecordData {
  std::shared_ptr<AvatarData> data;  // of heroes a HeroData of its own
  int ReleaseTime = 0;               // the recorder's step
  DESCRIBED(RecordData)
};

// The player has told a hero where to cast his spell.
struct HeroOrder {
  int time = 0, hero = 0;  // the recorder's step; a unique id
  int position = 0;        // number of a unit cell
  DESCRIBED(HeroOrder)
};
