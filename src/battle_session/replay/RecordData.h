// One unit that entered the battlefield, for the replay.
#pragma once

struct AvatarData;

struct RecordData {
  std::shared_ptr<AvatarData> data;  // of heroes a HeroData of its own
  int ReleaseTime = 0;               // the recorder's step
  DESCRIBED(RecordData)
};
