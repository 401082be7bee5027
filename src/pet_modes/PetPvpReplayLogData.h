/*
 * Declares four separate replay records, none of which derives from another.
 */
#pragma once

namespace QelPet {

struct PetPvpReplayLogData {
  DESCRIBED(PetPvpReplayLogData)
};

struct ReplayCheckData {
  DESCRIBED(ReplayCheckData)
};

struct ReplayHurt {
  DESCRIBED(ReplayHurt)
};

struct ReplayUid {
  DESCRIBED(ReplayUid)
};

}  // namespace QelPet
